/** The address of the stored file. Pictures have "{size}" in it. */
export type UploadReplies = {
  '/security/upload/file': string;
  '/security/upload/image': string;
  '/security/upload/imageSafe': string;
  '/security/upload/video': string;
  '/security/person/faceVerify/uploadImage': string;
};
