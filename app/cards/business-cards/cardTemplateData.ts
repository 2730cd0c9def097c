import type { Paragraph, PosterDocument, PosterItem } from '../../business/posters/canvas/PosterDocument';
import { inTwoLines } from '../../business/posters/pieces/fitText';
import type { WechatCardRecord } from '../../domain/persons/wechatCard';
import { type CardDesign, upright } from './designs/CardDesign';

export const CARD_WIDTH = 290;
/** Height of a line of upright characters, relative to the font size. */
const LINE = 1.07;
/** A name that would have to shrink further than this is split into two columns. */
const SMALLEST = 0.7;

/** The text that the editing screen opens with. */
export type EditedText = 'businessArea' | 'personalQuotation';

export type CardContent = {
  card: WechatCardRecord;
  /** The address of the code of the broker's shop. */
  code: string | undefined;
  /** Leaves out the prompts for missing texts, which only the broker should see. */
  isForCustomers?: boolean;
  /** Turns the broker's own texts into buttons. */
  onEdit?: (text: EditedText) => void;
};

function nameOf({ userName }: CardDesign, name: string): PosterItem[] {
  if (!('isUpright' in userName)) {
    const { label = '', ...css } = userName;
    return [{ type: 'text', data: label + name, css }];
  }
  const { left, top, width, height, fontSize, color } = userName;
  const columns = name.length * fontSize * SMALLEST > height ? inTwoLines(name) : [name];
  const size = Math.min(fontSize, height / LINE / Math.max(...columns.map(({ length }) => length)));
  // Columns are read from right to left.
  return columns.map((column, index) => {
    const place = { left: left + (columns.length - 1 - index) * width, top, width };
    return upright([column], place, { fontSize: size, lineHeight: size * LINE, color });
  });
}

function ownTexts({ own }: CardDesign, { card, isForCustomers, onEdit }: CardContent): PosterItem[] {
  const { prompt: css } = own;
  const { businessAreaName: areas, personalQuotations: introduction } = card;
  const missing = (data: string, look: Paragraph['css'], prompt: string): Paragraph[] =>
    isForCustomers
      ? []
      : [
          {
            data,
            css: { ...look, textAlign: look.textAlign === 'center' ? 'center' : undefined },
            prompt: { data: prompt, css },
          },
        ];

  const label = own.areaLabel ? '   ' : '擅长商圈：';
  const areaRows = areas
    ? [{ data: label + areas, label: own.areaLabel, css: own.areas }]
    : missing('擅长商圈：', own.areas, '请填写');
  const introductionRows = introduction
    ? [{ data: introduction, css: own.introduction, quotes: own.quotes }]
    : missing('个人简介：', own.introduction, '请描述');

  const tappable = (rows: Paragraph[], text: EditedText) =>
    rows.map((row) => ({ ...row, onPress: onEdit && (() => onEdit(text)) }));
  const first = tappable(areaRows, 'businessArea');
  const second = tappable(introductionRows, 'personalQuotation');
  const { introductionPlace, lonePlace = own.place } = own;
  const place = first.length ? own.place : lonePlace;
  return introductionPlace
    ? [
        { type: 'paragraphs', data: first, css: place },
        { type: 'paragraphs', data: second, css: introductionPlace },
      ]
    : [{ type: 'paragraphs', data: [...first, ...second], css: place }];
}

/** The elements of a business card in a design. */
export function cardTemplateData(design: CardDesign, content: CardContent): PosterDocument {
  const { card, code } = content;
  const { height, ground, cover, photo, words } = design;
  const whole = { left: 0, top: 0, width: CARD_WIDTH, height };
  const picture = (data?: number): PosterItem[] => (data ? [{ type: 'picture', data, css: whole }] : []);
  return {
    posterWidth: CARD_WIDTH,
    posterHeight: height,
    children: [
      ...picture(ground),
      { type: 'framedImg', data: card.squarePhotoUrl || card.photoUrl || '', css: photo },
      ...picture(cover),
      ...nameOf(design, card.personName ?? ''),
      ...ownTexts(design, content),
      ...words,
      // Only a shop that is bound has a code.
      {
        type: 'ewmImg',
        data: card.bindingNumber ? code : '',
        css: { ...design.code, size: design.code.size - 4, margin: 2 },
      },
    ],
  };
}
