/** A picture or PDF that a form holds. Forms and the server add fields of their own. */
export type UploadedImage = {
  imgUrl: string;
  /** The kind of picture, one of those that the form offers. */
  entrustImageTypeEnum?: string | null;
  entrustImageTypeEnumDesc?: string | null;
  /** Missing on PDF files. */
  directionEnum?: 'HORIZONTAL' | 'VERTICAL';
};

export type UploadedVideo = { videoUrl: string };

export type UploadedFile = UploadedImage | UploadedVideo;

export const isPdf = ({ imgUrl }: Pick<UploadedImage, 'imgUrl'>) => /\.(pdf|PDF)/.test(imgUrl);
export const isVideo = (file: UploadedFile): file is UploadedVideo => 'videoUrl' in file;

/** The word for the file in texts that the broker reads. */
export const nameOf = (file: UploadedFile) => (isVideo(file) ? '视频' : isPdf(file) ? '文件' : '图片');
