import type { ColorValue, TextStyle } from 'react-native';

import type { TagsLook } from '../pieces/Tags';
import type { Typeface } from './typefaces';

/** All measures are relative to `posterWidth`, so that the poster looks the same on every phone. */
export type PosterDocument = {
  posterBg?: string | number;
  posterWidth: number;
  posterHeight: number;
  /** Darkens the background, so that texts can be read on any photo. */
  isDimmed?: boolean;
  /** Later items cover earlier ones. */
  children: PosterItem[];
};

export type PosterItem =
  | { type: 'text'; data: string; /** Shown after the text in small letters */ unit?: string; css: TextPlace }
  | { type: 'paragraphs'; data: Paragraph[]; css: ColumnPlace }
  | { type: 'textList'; data: string[]; /** Shown first, in another style */ lead?: string; css: TagsPlace }
  | { type: 'picture'; data: number; css: Box }
  | { type: 'houseImg'; data: string | number; css: Box & { borderRadius?: number } }
  | { type: 'userImg'; data: string; css: Disc & { borderColor?: ColorValue } }
  | { type: 'framedImg'; data: string; css: FramePlace }
  | {
      type: 'ewmImg';
      data: string | undefined;
      css: Disc & { /** Width of the white ring around it */ margin?: number };
    };

export type Box = { left: number; top: number; width: number; height: number };
/** `size` is the width. */
export type Disc = { left: number; top: number; size: number };

/** A frame that shows a part of a square photo. */
export type FramePlace = Box & { borderRadius?: number; photo: Disc };

type Letters = {
  fontSize: number;
  fontWeight?: TextStyle['fontWeight'];
  fontFamily?: Typeface;
  color: ColorValue;
};

/** Texts that are too wide are drawn smaller. */
export type TextPlace = Letters & {
  left: number;
  width: number;
  textAlign?: 'center' | 'right';
  /** Turns the text into a badge. */
  backgroundColor?: ColorValue;
} & (
    | { /** The baseline of the letters, so that texts of different sizes line up */ baseline: number }
    | { top: number; /** Room for two lines. Fewer are centred in it. */ height?: number }
  );

export type TagsPlace = { left: number; top: number; width: number; alignItems?: 'center'; look: TagsLook };

/** A column of paragraphs. Each begins below the one before. */
export type ColumnPlace = {
  left: number;
  width: number;
  /** Texts that would be higher get smaller letters and less space between the lines. */
  height?: number;
  gap?: number;
} & ({ top: number } | { /** Distance from the bottom of the poster */ bottom: number });

/** A text that may have several lines. */
export type Paragraph = {
  data: string;
  /** Shown before the text, in its own style. */
  label?: { data: string; css: Partial<Letters> & { backgroundColor?: ColorValue } };
  css: Letters & {
    lineHeight: number;
    textAlign?: 'center' | 'right' | 'justify';
    /** Distance from the left edge of the column */
    indent?: number;
    width?: number;
    minHeight?: number;
  };
  /** The colour of quotation marks around the text, if it has any. */
  quotes?: ColorValue;
  /** A button after the label, shown while the text is missing. */
  prompt?: { data: string; css: PromptLook };
  onPress?: () => void;
};

export type PromptLook = { color: ColorValue; borderColor: ColorValue; backgroundColor: ColorValue };
