/** Something to read on a poster, with what it is called and what it counts. */
export type PosterFigure = { label: string; value: string; unit: string };

/** Ranges that nobody knows come as 0. */
export function figure(label: string, text: string, unit = ''): PosterFigure {
  const value = text === '0' ? '' : text;
  return { label, value, unit: value && unit };
}

/** For texts that may end in their unit, like "3间" */
export function counted(label: string, text: string): PosterFigure {
  const [value] = /^[\d.-]+|^.*/.exec(text)!;
  return { label, value, unit: text.slice(value.length) };
}

/** All that a poster tells, whatever its design. What nobody knows is empty. */
export type PosterContent = {
  houseTitle: string;
  price: PosterFigure;
  area: PosterFigure;
  position: PosterFigure;
  /** The same in full, the place first, for designs that have more room. */
  details: PosterFigure[];
  /** The first picture's address. Designs say "待拍摄" in place of a missing one, or show a picture of their own. */
  houseImg: string;
  /** A shop's kind, which leads its features. */
  shopKind: string;
  features: string[];
  userName: string;
  /** The broker's photo, with "{size}" in its address. */
  userImg: string;
  /** The broker's hotline, written as it is read out. */
  onlineNumber: string;
  /** What the code leads to. */
  subject: '房源' | '大厦';
  /** "长按识别 可查看更多商铺信息". Without a code to press, the broker's hotline. */
  posterDesc: string;
  /** The code that opens the mini-program, as a picture's address. Nothing while it's underway, empty if there is none. */
  ewmImg: string | undefined;
};

/** What every design of a poster is given. */
export type PosterProps = { content: PosterContent };

/** What there is to tell, side by side. */
export const knownFigures = ({ price, area, position }: PosterContent) =>
  [price, area, position].filter(({ value }) => value);
