import type { ColorValue } from 'react-native';

import type { TagsLook } from '../pieces/Tags';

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
  | { type: 'houseImg'; data: string | number; css: Box & { borderRadius?: number } }
  | { type: 'userImg'; data: string; css: Disc & { borderColor?: ColorValue } }
  | { type: 'ewmImg'; data: string | undefined; css: Disc };

export type Box = { left: number; top: number; width: number; height: number };
/** `size` is its width */
export type Disc = { left: number; top: number; size: number };

/** Texts that are too wide get smaller. */
export type TextPlace = {
  left: number;
  width: number;
  fontSize: number;
  fontWeight?: 'bold' | '600';
  color: ColorValue;
  textAlign?: 'center' | 'right';
  /** Makes a badge of it. */
  backgroundColor?: ColorValue;
} & (
  | { /** Where its letters stand, so that large and small ones line up */ baseline: number }
  | { /** Room for two lines; fewer stand in its middle. */ top: number; height: number }
);

export type TagsPlace = { left: number; top: number; width: number; alignItems?: 'center'; look: TagsLook };
