import type { Takes } from './Takes.ts';

/** Answers the address of the stored file. Addresses of pictures contain "{size}". */
type Upload = Takes<{ file: File }, string>;

export type UploadReplies = {
  '/security/upload/file': Upload;
  '/security/upload/image': Upload;
  '/security/upload/imageSafe': Upload;
  '/security/upload/video': Upload;
  /** A picture with the code that opens this page in the mini-program. */
  '/business/public/queryAppletQRCode': Takes<
    { detailSourceEnum: string; id: string | null | undefined; brokerId: string | undefined },
    string
  >;
  '/security/person/faceVerify/uploadImage': Upload;
};
