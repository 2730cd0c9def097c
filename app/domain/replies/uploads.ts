/** The address of the stored file. Pictures have "{size}" in it. */
export type UploadReplies = {
  '/security/upload/file': string;
  '/security/upload/image': string;
  '/security/upload/imageSafe': string;
  '/security/upload/video': string;
  /** A mini program's code for a page, as a picture */
  '/business/public/queryAppletQRCode': string;
  '/security/person/faceVerify/uploadImage': string;
};
