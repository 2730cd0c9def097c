import type { ColorValue, TextStyle } from 'react-native';

import type { TagsLook } from '../pieces/Tags';
import type { Typeface } from './typefaces';

/** Measures are parts of a poster as wide as `posterWidth`: it looks the same on every phone. */
export type PosterDocument = {
  posterBg?: string | number;
  posterWidth: number;
  posterHeight: number;
  /** Darkens the background, so that one can read on any photo. */
  isDimmed?: boolean;
  /** Later ones lie over earlier ones. */
  children: PosterItem[];
};

export type PosterItem =
  | { type: 'text'; data: string; /** Printed small after it */ unit?: string; css: TextPlace }
  | { type: 'paragraphs'; data: Paragraph[]; css: ColumnPlace }
  | { type: 'textList'; data: string[]; /** Comes first and stands out. */ lead?: string; css: TagsPlace }
  | { type: 'picture'; data: number; css: Box }
  | { type: 'houseImg'; data: string | number; css: Box & { borderRadius?: number } }
  | { type: 'userImg'; data: string; css: Disc & { borderColor?: ColorValue } }
  | { type: 'framedImg'; data: string; css: FramePlace }
  | {
      type: 'ewmImg';
      data: string | undefined;
      css: Disc & { /** Of the white around it */ margin?: number };
    };

export type Box = { left: number; top: number; width: number; height: number };
/** `size` is its width */
export type Disc = { left: number; top: number; size: number };

/** A window on a square photo, which may be larger than it. */
export type FramePlace = Box & { borderRadius?: number; photo: Disc };

type Letters = {
  fontSize: number;
  fontWeight?: TextStyle['fontWeight'];
  fontFamily?: Typeface;
  color: ColorValue;
};

/** Texts that are too wide get smaller. */
export type TextPlace = Letters & {
  left: number;
  width: number;
  textAlign?: 'center' | 'right';
  /** Makes a badge of it. */
  backgroundColor?: ColorValue;
} & (
    | { /** Where its letters stand, so that large and small ones line up */ baseline: number }
    | { top: number; /** Room for two lines; fewer stand in its middle. */ height?: number }
  );

export type TagsPlace = { left: number; top: number; width: number; alignItems?: 'center'; look: TagsLook };

/** Paragraphs stand one below the other, each where the one before has ended. */
export type ColumnPlace = {
  left: number;
  width: number;
  /** Texts that would be higher are set closer and smaller. */
  height?: number;
  gap?: number;
} & ({ top: number } | { /** From the foot of the poster */ bottom: number });

/** A text of several lines */
export type Paragraph = {
  data: string;
  /** Leads it, in a look of its own. */
  label?: { data: string; css: Partial<Letters> & { backgroundColor?: ColorValue } };
  css: Letters & {
    lineHeight: number;
    textAlign?: 'center' | 'right' | 'justify';
    /** From the left of its column, and less wide than it */
    indent?: number;
    width?: number;
    minHeight?: number;
  };
  /** Marks before and after it, in this colour */
  quotes?: ColorValue;
  /** A button behind a label whose text is still missing */
  prompt?: { data: string; css: PromptLook };
  onPress?: () => void;
};

export type PromptLook = { color: ColorValue; borderColor: ColorValue; backgroundColor: ColorValue };
