import type { Takes } from './Takes.ts';

/** The address of the stored file. Pictures have "{size}" in it. */
type Upload = Takes<{ file: File }, string>;

export type UploadReplies = {
  '/security/upload/file': Upload;
  '/security/upload/image': Upload;
  '/security/upload/imageSafe': Upload;
  '/security/upload/video': Upload;
  /** A mini program's code for a page, as a picture */
  '/business/public/queryAppletQRCode': Takes<
    { detailSourceEnum: string; id: string | null | undefined; brokerId: string | undefined },
    string
  >;
  '/security/person/faceVerify/uploadImage': Upload;
};
