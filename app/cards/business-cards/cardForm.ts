import type { CardTexts, WechatCardRecord } from '../../domain/persons/wechatCard';

export const areaFields = ['businessAreaName1', 'businessAreaName2', 'businessAreaName3'] as const;
export type CardForm = Record<(typeof areaFields)[number] | 'personalQuotations', string>;

export const AREA_LENGTH = 6;
const SEPARATOR = '、';

/** Of the stored areas the first three can be changed, and any others are gone with the next save. */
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

/** Only letters, digits and Chinese characters stay. An apostrophe may stand between two that are still being spelt. */
export const typedArea = (typed: string) => typed.replace(/[^\u4e00-\u9fa5A-Za-z0-9\s']/g, '');

export const cleanArea = (typed: string) => typed.replaceAll("'", '').slice(0, AREA_LENGTH);

/** The server stores no emoji. Blanks between words stay until the text is saved. */
export const typedIntroduction = (typed: string) => typed.replace(/[\ud800-\udfff]/g, '');

export const textsOf = ({ personalQuotations, ...areas }: CardForm): CardTexts => ({
  businessAreaName: areaFields
    .map((field) => cleanArea(areas[field]).trim())
    .filter(Boolean)
    .join(SEPARATOR),
  personalQuotations: personalQuotations.trim(),
});
