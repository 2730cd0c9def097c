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

const addressOf = (file: UploadedFile) => (isVideo(file) ? file.videoUrl : file.imgUrl);
export const isSameFile = (one: UploadedFile, other: UploadedFile) => addressOf(one) === addressOf(other);

const units = { 图片: '张图片', 文件: '个文件', 视频: '个视频' };
/** The word for a file in texts that the broker reads. */
export type FileName = keyof typeof units;

export const nameOf = (file: UploadedFile): FileName =>
  isVideo(file) ? '视频' : isPdf(file) ? '文件' : '图片';

/** How many there are of each kind, such as "2张图片". */
export const countsOf = (names: readonly FileName[]) =>
  Object.entries(units)
    .map(([name, unit]) => [names.filter((one) => one === name).length, unit] as const)
    .filter(([count]) => count)
    .map(([count, unit]) => count + unit);
