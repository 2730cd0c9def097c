import type { CardTexts, WechatCardRecord } from '../../domain/persons/wechatCard';
import type { Part } from '../../widgets/forms/saving/clashText';

export const areaFields = ['businessAreaName1', 'businessAreaName2', 'businessAreaName3'] as const;
export type CardForm = Record<(typeof areaFields)[number] | 'personalQuotations', string>;

export const cardParts: Part<CardForm>[] = [
  ...areaFields.map((field, index) => ({ label: `擅长商圈${index + 1}`, fields: [field] })),
  { label: '个人简介', fields: ['personalQuotations'] },
];

export const AREA_LENGTH = 6;
const SEPARATOR = '、';

/** Only the first three areas can be edited. Any others are lost with the next save. */
export function formOf({ businessAreaName, personalQuotations }: WechatCardRecord): CardForm {
  const [businessAreaName1 = '', businessAreaName2 = '', businessAreaName3 = ''] = (
    businessAreaName ?? ''
  ).split(SEPARATOR);
  return {
    businessAreaName1,
    businessAreaName2,
    businessAreaName3,
    personalQuotations: personalQuotations ?? '',
  };
}

/** Keeps letters, digits and Chinese characters. */
export const cleanArea = (typed: string) => typed.replace(/[^\u4e00-\u9fa5A-Za-z0-9\s]/g, '');

/** The server can't store emoji. Blanks are trimmed only on saving, so that words can be typed. */
export const cleanIntroduction = (typed: string) => typed.replace(/[\ud800-\udfff]/g, '');

export const textsOf = ({ personalQuotations, ...areas }: CardForm): CardTexts => ({
  businessAreaName: areaFields
    .map((field) => cleanArea(areas[field]).slice(0, AREA_LENGTH).trim())
    .filter(Boolean)
    .join(SEPARATOR),
  personalQuotations: personalQuotations.trim(),
});
