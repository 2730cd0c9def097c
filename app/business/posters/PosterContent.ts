export type PosterFigure = { label: string; value: string; unit: string };

/** 0 means that the range isn't known. */
export function figure(label: string, text: string, unit = ''): PosterFigure {
  const value = text === '0' ? '' : text;
  return { label, value, unit: value && unit };
}

/** For texts with their unit at the end, such as "3间". */
export function counted(label: string, text: string): PosterFigure {
  const [value] = /^[\d.-]+|^.*/.exec(text)!;
  return { label, value, unit: text.slice(value.length) };
}

/** The texts and pictures of a poster, whatever its design. Unknown ones are empty. */
export type PosterContent = {
  houseTitle: string;
  price: PosterFigure;
  area: PosterFigure;
  position: PosterFigure;
  /** Replaces the position in the first design, which has room for more. */
  place?: PosterFigure;
  /** The same facts in more detail, for designs with more room. The address comes first. */
  details: PosterFigure[];
  /** The address of the first picture. Without one, designs show "待拍摄" or a picture of their own. */
  houseImg: string;
  /** The kind of shop. Shown before its features. */
  shopKind: string;
  features: string[];
  /** Whether the first design shows the two. Others do so for every kind of house. */
  hasTags: boolean;
  userName: string;
  /** The broker's photo. The address contains "{size}". */
  userImg: string;
  /** The broker's hotline, grouped for reading. */
  onlineNumber: string;
  /** What the code on the poster opens. */
  subject: '房源' | '大厦';
  /** As in "长按识别 可查看更多商铺信息". Without a code it is the broker's hotline. */
  posterDesc: string;
  /** The address of the mini-program's code. `undefined` while it is loading, empty if there is none. */
  ewmImg: string | undefined;
};

export type PosterProps = { content: PosterContent };

/** Facts that are known, to be shown side by side. */
export const knownFigures = ({ price, area, position }: PosterContent) =>
  [price, area, position].filter(({ value }) => value);
