/** A picture or PDF that a form holds. Forms and the server add fields of their own. */
export type UploadedImage = {
  imgUrl: string;
  /** What it shows, by the kinds that the form knows. */
  entrustImageTypeEnum?: string | null;
  entrustImageTypeEnumDesc?: string | null;
  /** Missing on PDF files. */
  directionEnum?: 'HORIZONTAL' | 'VERTICAL';
};

export type UploadedVideo = { videoUrl: string };

export type UploadedFile = UploadedImage | UploadedVideo;

export const isPdf = ({ imgUrl }: Pick<UploadedImage, 'imgUrl'>) => /\.(pdf|PDF)/.test(imgUrl);
export const isVideo = (file: UploadedFile): file is UploadedVideo => 'videoUrl' in file;

/** What the broker calls it. */
export const nameOf = (file: UploadedFile) => (isVideo(file) ? '视频' : isPdf(file) ? '文件' : '图片');
