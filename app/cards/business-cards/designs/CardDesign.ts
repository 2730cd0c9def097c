import type {
  Box,
  ColumnPlace,
  Disc,
  FramePlace,
  Paragraph,
  PosterItem,
  PromptLook,
  TextPlace,
} from '../../../business/posters/canvas/PosterDocument';

/** Names and texts can have any length, so their boxes have a fixed height. */
type TextBox = ColumnPlace & { height: number };

/** The styles of the broker's texts: the areas that he knows best, and his introduction below them. */
type OwnTexts = {
  place: TextBox;
  areas: Paragraph['css'];
  introduction: Paragraph['css'];
  /** For an introduction that isn't directly below the areas. */
  introductionPlace?: TextBox;
  /** For an introduction without areas above it. */
  lonePlace?: TextBox;
  /** Replaces the label "擅长商圈：". */
  areaLabel?: Paragraph['label'];
  quotes?: string;
  prompt: PromptLook;
};

type NameBox = Extract<TextPlace, { top: number }> & {
  height: number;
  /** Written before the name. */
  label?: string;
};

/** One character below the other, as large as fits. */
type UprightName = Box & { isUpright: true; fontSize: number; color: string };

/** A design of the business card. All measures refer to a card with a width of 290. */
export type CardDesign = {
  name: string;
  height: 464 | 516;
  /** Pictures below and above the photo. */
  ground?: number;
  cover?: number;
  photo: FramePlace;
  userName: NameBox | UprightName;
  own: OwnTexts;
  words: PosterItem[];
  code: Disc;
};

/** A fixed text of a design. */
export const line = (data: string, css: TextPlace): PosterItem => ({ type: 'text', data, css });

/** A fixed text, one character below the other. */
export const upright = (texts: string[], place: ColumnPlace, css: Paragraph['css']): PosterItem => ({
  type: 'paragraphs',
  data: texts.map((text) => ({ data: [...text].join('\n'), css })),
  css: place,
});
