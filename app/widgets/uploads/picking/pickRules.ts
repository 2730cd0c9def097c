const MB = 1024 * 1024;

/** What a form demands of the files that are chosen. A missing rule allows everything. */
export type PickRules = {
  /** How many files the form may hold; 0 for any number. */
  maximum?: number;
  /** How many it already holds. */
  held?: number;
  maxMegabytes?: number;
  /** The least width and height in pixels. */
  minPixels?: readonly [width: number, height: number];
  isWide?: boolean;
};

type Measures = { size: number; width: number; height: number };
type Kind = 'photo' | 'video';

const unit = { photo: '张图片', video: '个视频' };
const names = { photo: '图片', video: '视频' };

/** The reason why no more files may be added, if there is one. */
export const countFault = ({ maximum, held = 0 }: PickRules, kind: Kind, adding = 1) =>
  maximum && held + adding > maximum ? `最多上传${maximum}${unit[kind]}` : undefined;

/** The reason why the chosen files can't be taken, as a text for the broker. */
export function pickFault(files: Measures[], rules: PickRules, kind: Kind = 'photo') {
  const { maxMegabytes = Infinity, minPixels: [minWidth, minHeight] = [0, 0], isWide } = rules;
  const tooMany = countFault(rules, kind, files.length);
  if (tooMany) return tooMany;
  if (files.some(({ size }) => size > maxMegabytes * MB))
    return `单${unit[kind]}不能超过${maxMegabytes}M，请重新上传`;
  if (files.some(({ width, height }) => width < minWidth || height < minHeight))
    return `${names[kind]}宽要大于等于${minWidth}px，高要大于等于${minHeight}px`;
  if (isWide && files.some(({ width, height }) => width <= height))
    return `${names[kind]}宽必须大于${names[kind]}高，请重新选择${names[kind]}`;
}
