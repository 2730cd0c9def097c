import type { ColorValue } from 'react-native';

/** Measures are parts of a poster as wide as `posterWidth`: it looks the same on every phone. */
export type PosterDocument = {
  posterBg: string | number;
  posterWidth: number;
  posterHeight: number;
  /** Darkens the background, so that one can read on any photo. */
  isDimmed?: boolean;
  /** Later ones lie over earlier ones. */
  children: PosterItem[];
};

export type PosterItem =
  | { type: 'text'; data: string; /** Printed small after it */ unit?: string; css: TextPlace }
  | { type: 'textList'; data: string[]; /** Comes first and stands out. */ lead?: string; css: TagsPlace }
  | { type: 'houseImg'; data: string; css: Box & { borderRadius?: number } }
  | { type: 'userImg'; data: string; css: Disc & { borderColor?: ColorValue } }
  | { type: 'ewmImg'; data: string; css: Disc };

export type Box = { left: number; top: number; width: number; height: number };
/** `size` is its width */
export type Disc = { left: number; top: number; size: number };

export type TextPlace = {
  left: number;
  /** A text that is too wide gets smaller first, then takes its second line. */
  width: number;
  /** Where the last line stands. Others push up from it. */
  baseline: number;
  lines?: number;
  fontSize: number;
  fontWeight?: 'bold' | '600';
  color: ColorValue;
  textAlign?: 'center';
  /** Makes a badge of it. */
  backgroundColor?: ColorValue;
};

export type TagsPlace = {
  left: number;
  top: number;
  /** All get smaller when they are too many. */
  width: number;
  fontSize: number;
  color: ColorValue;
  backgroundColor?: ColorValue;
  borderColor?: ColorValue;
  borderRadius: number;
  /** The one that comes first is filled with this. */
  leadColor: ColorValue;
  leadTextColor: ColorValue;
};
