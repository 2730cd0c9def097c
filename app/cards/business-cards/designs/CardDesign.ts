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

/** Nobody knows how much a broker writes, so his name and his texts have a height that they never leave. */
type TextBox = ColumnPlace & { height: number };

/** How the broker's own texts look: the areas that he knows best, and his introduction under them. */
type OwnTexts = {
  place: TextBox;
  areas: Paragraph['css'];
  introduction: Paragraph['css'];
  /** For an introduction that doesn't stand right under the areas */
  introductionPlace?: TextBox;
  /** For one that has no areas above it */
  lonePlace?: TextBox;
  /** What leads the areas, if not "擅长商圈：" */
  areaLabel?: Paragraph['label'];
  quotes?: string;
  prompt: PromptLook;
};

type NameBox = Extract<TextPlace, { top: number }> & {
  height: number;
  /** Comes before it */ label?: string;
};

/** One character below the other, as large as there is room */
type UprightName = Box & { isUpright: true; fontSize: number; color: string };

/** One design of the business card. Measures are parts of a card that is 290 wide. */
export type CardDesign = {
  name: string;
  height: 464 | 516;
  /** Pictures that lie under the photo and over it */
  ground?: number;
  cover?: number;
  photo: FramePlace;
  userName: NameBox | UprightName;
  own: OwnTexts;
  words: PosterItem[];
  code: Disc;
};

/** Words that every card of this design has */
export const line = (data: string, css: TextPlace): PosterItem => ({ type: 'text', data, css });

/** The same, one character below the other */
export const upright = (texts: string[], place: ColumnPlace, css: Paragraph['css']): PosterItem => ({
  type: 'paragraphs',
  data: texts.map((text) => ({ data: [...text].join('\n'), css })),
  css: place,
});
