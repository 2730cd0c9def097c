/*
 * Describes an entrustment as rows of data: certificate, owner and terms, joined by
 * `entrustSections`. Two switches in the form, `isRealEstate` and `isCompany`, decide which number
 * is asked for, and each row reads them in its own `shown`. With `isReview` the year is locked and
 * the tip about the term is left out. The rows for the remark and the kind of entrustment are
 * exported apart, and `locked` closes whatever rows it is given.
 */
import { Text } from 'react-native';

import { cleanText } from '../../../core/tool/texts';
import type { FormRow } from '../../../widgets/forms/FormRow';
import { FormStyles } from '../../../widgets/forms/FormStyles';
import { priceRow, termRow } from '../contractRows';
import { type Ends, monthsAfter } from '../term';
import type { EntrustFields } from './entrustFields';
import { RealEstateNumber } from './RealEstateNumber';

type Row = FormRow<EntrustFields>;

/**
 * The radio row sets `isRealEstate`, and exactly one of the two rows after it is shown for either
 * answer.
 */
const certificateRows = (isReview: boolean): Row[] => [
  {
    label: '证件编号',
    required: true,
    kind: 'radio',
    field: 'isRealEstate',
    options: [
      { id: false, name: '房产证编号' },
      { id: true, name: '不动产证编号' },
    ],
  },
  {
    key: '房产证编号',
    kind: 'digits',
    field: 'roomPropertyNumber',
    placeholder: '请输入房产证编号',
    maxLength: 10,
    clean: cleanText,
    // `followEntrust` empties the numbers of both certificates when the switch changes, so the
    // hidden row keeps no old number.
    shown: ({ isRealEstate }) => !isRealEstate,
  },
  {
    key: '不动产证编号',
    said: ({ realEstateNumber }) => realEstateNumber ?? '',
    kind: 'custom',
    isHigh: true,
    field: 'realEstateNumber',
    shown: ({ isRealEstate }) => isRealEstate,
    // Province and year have no rows of their own and are drawn here beside the number.
    // `isYearLocked` comes after the spread tools, so the value from `isReview` holds.
    draw: ({ realEstateProvince, realEstateDate, realEstateNumber }, tools) => (
      <RealEstateNumber
        {...{ realEstateProvince, realEstateDate, realEstateNumber, ...tools }}
        isYearLocked={isReview}
      />
    ),
  },
];

/**
 * Works like the certificate rows: `isCompany` picks either the card or the licence, and
 * `followEntrust` empties both when it changes.
 */
const ownerRows: Row[] = [
  {
    label: '证件类型',
    required: true,
    kind: 'radio',
    field: 'isCompany',
    options: [
      { id: false, name: '业主身份证号' },
      { id: true, name: '营业执照' },
    ],
  },
  {
    key: '业主身份证号',
    kind: 'text',
    field: 'ownersCardId',
    placeholder: '请输入业主身份证号',
    maxLength: 19,
    clean: cleanText,
    shown: ({ isCompany }) => !isCompany,
  },
  {
    key: '营业执照',
    kind: 'text',
    field: 'businessLicense',
    placeholder: '请输入营业执照',
    maxLength: 18,
    clean: cleanText,
    shown: ({ isCompany }) => isCompany,
  },
];

/**
 * Serves as the tip below the term and as the text for an end outside the limits, so the months
 * named here must agree with the 3 and 12 in `entrustEnds`.
 */
const termTip = '签署期限不得低于三个月，不得超过一年';

/**
 * Needs a start like "2026-01-31", which `monthsAfter` splits at the hyphens. That day gives
 * "2026-05-01" as the first possible end, because April has no 31st, and "2027-01-31" as the last.
 * `withTerm` accepts both limits themselves.
 */
export const entrustEnds = (start: string): Ends => ({
  minDate: monthsAfter(start, 3),
  maxDate: monthsAfter(start, 12),
  outsideText: termTip,
});

const termsRows = (isReview: boolean): Row[] => [
  { ...priceRow, label: '委托价格', field: 'entrustPrice' },
  { ...priceRow, label: '房产证价', field: 'propertyPrice' },
  { ...priceRow, label: '评估价', field: 'evaluationPrice' },
  {
    ...termRow,
    label: '委托起止时间',
    // Without a start there is nothing to count the months from, so no limits are given.
    ends: ({ entrustStartime: start }) => (start ? entrustEnds(start) : {}),
  },
  {
    key: 'tip',
    shown: () => !isReview,
    kind: 'custom',
    isHigh: true,
    draw: () => <Text style={FormStyles.photoText}>{termTip}</Text>,
  },
];

/** The sections that the form and the review of an entrustment have in common. */
export const entrustSections = (isReview = false) => [
  { title: '房产证件', rows: certificateRows(isReview) },
  { title: '身份证件', rows: ownerRows },
  { title: '委托信息', rows: termsRows(isReview) },
];

/**
 * Kept out of the shared sections. The remark is also one of the few fields that `lockedShape`
 * leaves open in an accepted exclusive entrustment.
 */
export const remarkRow: Row = {
  key: '备注',
  kind: 'longText',
  field: 'remark',
  placeholder: '请输入',
  maxLength: 100,
  clean: cleanText,
};

/** An exclusive entrustment can't become an ordinary one. */
export const kindRow = (isSole: boolean): Row => ({
  label: '委托类型',
  kind: 'radio',
  field: 'exclusiveEntrust',
  options: [
    { id: false, name: '普通委托', disabled: isSole },
    { id: true, name: '独家委托' },
  ],
});

/**
 * Returns copies, because `ownerRows` and `remarkRow` are shared constants that must stay editable
 * elsewhere. `locked` comes last and so replaces a row's own rule.
 */
export const locked = (rows: readonly Row[]): Row[] => rows.map((row) => ({ ...row, locked: () => true }));
