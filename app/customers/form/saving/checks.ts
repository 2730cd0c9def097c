/*
 * Lists what must hold before a customer can be saved, as a field, a test and the text to show.
 * Tests get the field's value and the whole form, so they can depend on the variant, the locks or
 * the loaded order. `range` makes three checks out of a pair of bounds, and `phoneFault` goes
 * through the further numbers and gives the text itself, since several things can be wrong with
 * them.
 */
import type { CustomerOrder } from '../../../domain/customers/customerOrder';
import { isSamePhone, LONGEST_PHONE } from '../../../domain/persons/phoneNumbers';
import type { Check } from '../../../widgets/forms/checks';
import { isMissing } from '../../../widgets/forms/faults';
import { callerOf, type CustomerForm, PHONE } from '../customerForm';

/**
 * Only fields that the form and the loaded order share, so that a bound can be compared with its
 * saved value.
 */
type Field = keyof CustomerForm & keyof CustomerOrder;
type Bounds = [least: Field, most: Field];

/**
 * '123456.78' passes; '1234567' has too many whole digits and '1.234' too many decimals.
 */
const AMOUNT = /^\d{1,6}(\.\d{1,2})?$/;
/**
 * Takes any number of decimals, so '12.345' passes here but not as an amount.
 */
const STATIONS = /^\d{1,6}(\.\d+)?$/;

/**
 * Checks each bound, then their order. Bounds that came from the server pass, because the broker
 * didn't type them.
 */
const range = (
  [least, most]: Bounds,
  pattern: RegExp,
  texts: [least: string, most: string, order: string],
): Check<CustomerForm>[] => {
  // An empty bound passes. The saved value is made a string before comparing, so a saved 1234567
  // lets '1234567' through, while '1234568' is held to the pattern. A new customer has no order,
  // and the '' used instead never equals a filled bound.
  const isWrong =
    (field: Field) =>
    (value: string, { order }: CustomerForm) =>
      !!value && !pattern.test(value) && value !== String(order?.[field] ?? '');
  // The order is checked last and only if both bounds are filled. They are compared as numbers,
  // because as strings '200' would be greater than '1000'. Equal bounds pass.
  return [
    [least, isWrong(least), texts[0]],
    [most, isWrong(most), texts[1]],
    [least, (value, form) => !!value && !!form[most] && Number(value) > Number(form[most]), texts[2]],
  ];
};

const TOO_LONG = `电话号码最多${LONGEST_PHONE}个字符`;
const STATIONS_TEXT = '需求工位请输入6位以内数字';

/** The broker is shown only the first fault, so the order counts. */
export const customerChecks: Check<CustomerForm>[] = [
  ['customerName', isMissing, '请输入客户姓名'],
  ['businessSegmentsEnum', isMissing, '请选择业务板块'],
  ['orderChannelEnum', isMissing, '请选择渠道'],
  ['orderSourceEnum', (source, { mayChangeType }) => mayChangeType && !source, '请选择客户来源'],
  [
    'orderLineTypeEnum',
    (line, { customerTypeEnum, variant }) =>
      customerTypeEnum === 'PLATFORM' && variant !== 'SHARE_CLUE' && !line,
    '请选择进线方式',
  ],
  ['callerNumber', (number, { variant }) => variant !== 'edit' && !number, '请输入电话号码'],
  [
    'callerNumber',
    (number, { locked }) => !!number && !locked.includes('callerNumber') && !PHONE.test(number),
    '电话号码输入有误',
  ],
  [
    'callerNumber',
    (number, { locked }) => !locked.includes('callerNumber') && number.length > LONGEST_PHONE,
    TOO_LONG,
  ],
  ['phones', phoneFault],
  ['orderCompanyIndustryEnum', isMissing, '请选择公司行业'],
  ['intentionType', isMissing, '请选择意向类型'],
  ['intentionRegionIds', isMissing, '请选择区域'],
  ['intentionBusinessAreaIds', isMissing, '请选择商圈'],
  ...range(['minWorkStation', 'maxWorkStation'], STATIONS, [
    STATIONS_TEXT,
    STATIONS_TEXT,
    '请输入最小需求工位不能大于最大需求工位',
  ]),
  ...range(['minArea', 'maxArea'], AMOUNT, [
    '最小面积请输入7位以内数字',
    '最大面积请输入7位以内数字',
    '最小面积大于最大面积',
  ]),
  ...range(['minTotalRent', 'maxTotalRent'], AMOUNT, [
    '最小总价请输入7位以内数字',
    '最大总价请输入7位以内数字',
    '最小总价大于最大总价',
  ]),
  ...range(['minUnitRent', 'maxUnitRent'], AMOUNT, [
    '最小单价请输入7位以内数字',
    '最大单价请输入7位以内数字',
    '最小单价大于最大单价',
  ]),
];

/** The first fault among the further numbers. */
function phoneFault(phones: CustomerForm['phones'], form: CustomerForm) {
  for (const { phone, stored } of phones) {
    // An empty further number is no fault, and one that is still as stored isn't checked again,
    // not even for duplicates.
    if (!phone || phone === stored) continue;
    if (!PHONE.test(phone)) return '请输入电话号码或电话号码输入有误';
    // Needed beside the pattern, which lets some longer foreign numbers through.
    if (phone.length > LONGEST_PHONE) return TOO_LONG;
    // The count includes the number itself, so only more than one match means that it is there
    // twice.
    const isTwice = phones.filter((other) => isSamePhone(other.phone, phone)).length > 1;
    if (isTwice || isSamePhone(phone, callerOf(form))) return '该号码已存在';
  }
}
