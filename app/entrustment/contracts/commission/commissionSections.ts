/*
 * Describes the commission form as data: cards with their input rows, and beside them the list of
 * checks with the text for each fault. The cards come from a function, because the allowed end
 * dates depend on the start date that is in the form at that moment, and the caller supplies that
 * rule. Rows and checks are tied together by field names alone, so a field that is added, renamed
 * or given another limit has to be followed up in both lists.
 */
import { APIS } from '../../../core/http/apis';
import { cleanText } from '../../../core/tool/texts';
import { type CommitteeAuditReason, committeeKinds } from '../../../domain/contracts/saleContracts';
import { items } from '../../../domain/enumItems';
import type { Check } from '../../../widgets/forms/checks';
import { isMissing, notDecimals, notWhole } from '../../../widgets/forms/faults';
import type { FormRow } from '../../../widgets/forms/FormRow';
import { priceRow, termChecks, termRow } from '../contractRows';
import type { Ends } from '../term';
import { type CommissionFields, fileKinds } from './commissionFields';

type Section = {
  /** A heading above the card, which also covers the cards below. */
  lead?: string;
  title: string;
  note?: string;
  isRequired?: boolean;
  rows: FormRow<CommissionFields>[];
  /** The reasons for which the office has sent this part back. */
  reasons?: CommitteeAuditReason[];
};

/**
 * Both upload rows spread this first and then add their own field, limit and picture type. Without
 * `as const`, kind would widen to string and no longer select the picture row among the kinds of
 * FormRow.
 */
const files = {
  kind: 'images',
  url: APIS.imageSafe,
  kindField: 'committeeImageTypeEnum',
  showSelect: true,
} as const;

/**
 * While no start date is chosen, endsOf receives an empty string, so it has to cope with that.
 * PROPERTY_NUMBER_ERROR stands at two cards, the number itself and the contract pictures, since
 * either may need correcting.
 */
export const commissionSections = (endsOf: (start: string) => Ends): Section[] => [
  {
    title: '委卖类型',
    isRequired: true,
    rows: [
      { key: '委卖类型', kind: 'radio', field: 'saleCommitteeTypeEnum', options: items(committeeKinds) },
    ],
  },
  {
    title: '房产证件',
    rows: [
      {
        label: '房产编号',
        required: true,
        kind: 'digits',
        field: 'propertyNumber',
        maxLength: 11,
        clean: cleanText,
      },
    ],
    reasons: ['PROPERTY_NUMBER_ERROR'],
  },
  {
    title: '委卖信息',
    rows: [
      { ...priceRow, label: '委卖价格', field: 'committeePrice' },
      { ...termRow, label: '委卖起止时间', ends: ({ entrustStartime: start }) => endsOf(start ?? '') },
    ],
    reasons: ['TIME_LIMIT_ERROR'],
  },
  {
    title: '认证编码',
    rows: [
      {
        label: '认证编码',
        required: true,
        kind: 'text',
        field: 'certificationNumber',
        maxLength: 20,
        clean: cleanText,
      },
    ],
  },
  {
    lead: '上传照片 (支持pdf,jpg,png,bmp,格式; 小于5MB)',
    title: fileKinds.CONTRACT,
    note: '(至少一张委卖出售合同)',
    isRequired: true,
    rows: [
      {
        ...files,
        key: fileKinds.CONTRACT,
        field: 'propertyData',
        maximum: 20,
        imgType: 'CONTRACT',
        typeList: items(fileKinds, 'CONTRACT'),
      },
    ],
    reasons: ['DATA_ERROR', 'PROPERTY_NUMBER_ERROR'],
  },
  {
    title: fileKinds.QR_CODE,
    note: '(至少1张二维码照片)',
    isRequired: true,
    rows: [
      {
        ...files,
        key: fileKinds.QR_CODE,
        field: 'qrCodeData',
        maximum: 10,
        imgType: 'QR_CODE',
        typeList: items(fileKinds, 'QR_CODE'),
      },
    ],
    reasons: ['QR_CODE_BLUR'],
  },
];

/**
 * A field can occur more than once: propertyNumber is tested for a missing value and then for up
 * to 11 digits. That 11 also stands in the maxLength of its row and in the text, so the three must
 * change together.
 */
export const commissionChecks: Check<CommissionFields>[] = [
  ['saleCommitteeTypeEnum', isMissing, '请选择委卖类型'],
  ['propertyNumber', isMissing, '请输入房产编号'],
  ['propertyNumber', notWhole(11), '房产编号请输入11位以内数字'],
  ['committeePrice', isMissing, '请输入委卖价格'],
  ...termChecks<CommissionFields>('委卖'),
  ['certificationNumber', isMissing, '请输入认证编码'],
  ['committeePrice', notDecimals(2), '委卖价格为两位以内的小数!'],
  ['propertyData', isMissing, '请上传委卖出售合同照片'],
  ['qrCodeData', isMissing, '请上传房协二维码照片'],
];
