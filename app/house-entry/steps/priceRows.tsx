/*
 * Describes the rows of the last step: prices, terms of payment, fees and the terms of a lease,
 * followed by remarks. Sales and rentals share the price fields, but the units change with the
 * lease type, and the rows for lease terms are hidden for a sale. The power and water prices go by
 * use instead and appear for shops.
 */
import { APIS } from '../../core/http/apis';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { tenancyUnit } from '../../domain/houses/roomFacts';
import type { FormRow } from '../../widgets/forms/FormRow';
import { feeRow } from './feeRow';
import { PaymentTerms } from './PaymentTerms';
import type { RowsCase } from './RowsCase';
import { isRent, isSale, isShop } from './uses';

type Rows = FormRow<HouseForm>[];

export const priceRows = ({ pageType, isExpander }: RowsCase): Rows => [
  {
    label: '价格类型',
    kind: 'select',
    field: 'saleRoomPriceTypeEnum',
    nameField: 'saleRoomPriceTypeEnumDesc',
    url: APIS.querySaleRoomPriceTypeEnum,
    required: true,
    shown: isSale,
  },
  {
    label: '总价',
    kind: 'number',
    field: 'price',
    maxLength: 12,
    // The same number means different sums: 500 is five million yuan for a sale and 500 yuan a
    // month for a rental.
    unit: (form) => (isSale(form) ? '万元' : '元/月'),
    required: true,
  },
  {
    label: '单价',
    kind: 'number',
    field: 'unitPrice',
    maxLength: 10,
    unit: (form) => (isSale(form) ? '元/平米' : '元/平米/月'),
    required: true,
  },
  {
    label: '付款方式',
    kind: 'custom',
    field: 'roomPaymentWayEnum',
    also: ['roomPaymentMoneyEnum'],
    // One row holds two fields, so their names are joined into one text. A part not yet chosen
    // adds nothing, which avoids printing "undefined".
    said: ({ roomPaymentWayEnumDesc, roomPaymentMoneyEnumDesc }) =>
      `${roomPaymentWayEnumDesc ?? ''}${roomPaymentMoneyEnumDesc ?? ''}`,
    required: true,
    shown: isRent,
    // PaymentTerms gets the row's change function itself, so it can write either field.
    draw: (form, { change }) => (
      <PaymentTerms
        way={form.roomPaymentWayEnum}
        wayName={form.roomPaymentWayEnumDesc}
        money={form.roomPaymentMoneyEnum}
        moneyName={form.roomPaymentMoneyEnumDesc}
        change={change}
      />
    ),
  },
  feeRow(isRent),
  { label: '电费', kind: 'number', field: 'powerPrice', maxLength: 12, unit: '元/度', shown: isShop },
  { label: '水费', kind: 'number', field: 'waterPrice', maxLength: 12, unit: '元/吨', shown: isShop },
  { label: '免租期', kind: 'digits', field: 'freeDays', maxLength: 3, unit: '天', shown: isRent },
  {
    label: '最短租期',
    kind: 'digits',
    field: 'roomTenancyAmount',
    maxLength: 2,
    unit: tenancyUnit,
    shown: isRent,
    // Open for every new house. While editing, only an expander may change it.
    locked: () => pageType === 'edit' && !isExpander,
  },
  { label: '递增点', kind: 'number', field: 'increasePoint', maxLength: 6, unit: '%', shown: isRent },
  {
    label: '递增点备注',
    kind: 'longText',
    field: 'increasePointRemark',
    placeholder: '递增点备注',
    maxLength: 20,
    shown: isRent,
  },
];

export const remarkRows: Rows = [
  {
    label: '佣金方案',
    kind: 'longText',
    field: 'commissionContent',
    placeholder: '请输入佣金方案',
    maxLength: 300,
  },
  { label: '备注信息', kind: 'longText', field: 'remark', placeholder: '请输入备注信息', maxLength: 300 },
];
