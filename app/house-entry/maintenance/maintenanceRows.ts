/*
 * Describes the fields of the maintenance form as two lists of rows, one for the house and one for
 * the rent. Two small builders make the choice rows: one for lists that are fetched from a url,
 * one for fixed options. The seats are worked out from the form as it stands, so they follow the
 * area and the usage rate without being stored by their row. The marks for required fields agree
 * with the missing and null checks in `maintenanceChecks`, so the two change together.
 */
import { APIS } from '../../core/http/apis';
import { stationsIn } from '../../domain/house-entry/arithmetic';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { elevatorList } from '../../domain/houses/houseFormLists';
import { tenancyUnit } from '../../domain/houses/roomFacts';
import type { ChoicePath } from '../../domain/replies/replies';
import type { FormRow } from '../../widgets/forms/FormRow';
import { spreadLabels } from '../../widgets/forms/rows/spreadLabels';
import { feeRow } from '../steps/feeRow';

type Row = FormRow<HouseForm>;

const seats = ({ coveredArea, usageRate }: HouseForm) => {
  const { minStation, maxStation } = stationsIn(coveredArea, usageRate);
  // Without a lower bound the text is empty, instead of a range without numbers.
  return minStation ? `${minStation} 至 ${maxStation} 位` : '';
};

/**
 * Fields that hold an id and have a twin for its name, with `Desc` added to the field's own name.
 */
type Listed =
  | 'roomDecorationEnum'
  | 'roomStructureEnum'
  | 'roomDirectionEnum'
  | 'roomLeaseTaxEnum'
  | 'keyTypeEnum'
  | 'roomPaymentWayEnum'
  | 'roomPaymentMoneyEnum';

/**
 * One pick concerns two fields: for `roomDecorationEnum` the name belongs in
 * `roomDecorationEnumDesc`. A field without such a twin can't use this builder.
 */
const listed = (label: string, field: Listed, url: ChoicePath, required = true): Row => ({
  label,
  title: `选择${label}`,
  kind: 'select',
  onScreen: true,
  field,
  nameField: `${field}Desc`,
  url,
  required,
});

/**
 * `as const` keeps `kind` as the literal 'select'. Widened to a string, the result would no longer
 * fit a row, neither directly nor when spread with a placeholder.
 */
const yesNo = (label: string, field: 'record' | 'elevator' | 'water', required = true) =>
  ({
    label,
    title: `选择${label}`,
    kind: 'select',
    onScreen: true,
    field,
    options: elevatorList,
    required,
  }) as const;

/**
 * The lengths leave room for the point and the decimals: an area of 123456.78 takes nine
 * characters. As 1234567 fits too, the length doesn't replace the digit check. The pattern row
 * edits two fields at once, `officePattern` and `openPattern`.
 */
export const houseRows = spreadLabels<HouseForm>([
  { label: '面积', kind: 'number', field: 'coveredArea', maxLength: 9, unit: '平米', required: true },
  { label: '容纳工位', kind: 'fact', text: seats, shown: ({ coveredArea }) => !!coveredArea },
  listed('装修', 'roomDecorationEnum', APIS.queryRoomDecorationEnum),
  listed('结构', 'roomStructureEnum', APIS.queryRoomStructureEnum),
  listed('朝向', 'roomDirectionEnum', APIS.queryRoomDirectionEnum),
  yesNo('租赁备案', 'record'),
  yesNo('电梯口', 'elevator'),
  listed('租赁税', 'roomLeaseTaxEnum', APIS.queryRoomLeaseTaxEnum),
  { label: '使用率', kind: 'number', field: 'usageRate', maxLength: 6, unit: '%', required: true },
  feeRow(true),
  { ...yesNo('上下水', 'water', false), placeholder: '选择上下水' },
  { label: '净层高', kind: 'number', field: 'floorHeight', maxLength: 9, unit: '米' },
  {
    label: '格局',
    kind: 'range',
    field: 'officePattern',
    upTo: 'openPattern',
    keys: 'digits',
    placeholders: ['办公室', '开放办公室'],
    maxLength: 3,
  },
  { ...listed('钥匙类型', 'keyTypeEnum', APIS.queryKeyTypeEnum, false), placeholder: '选择钥匙类型' },
  { label: '钥匙备注', kind: 'text', field: 'keyRemark', maxLength: 20 },
]);

/**
 * The lengths follow the same sum: nine digits, a point and two decimals make 12 for the total
 * price, and seven digits make 10 for the unit price. The last row has a `key` instead of a label,
 * and its placeholder tells what to enter.
 */
export const rentRows = spreadLabels<HouseForm>([
  { label: '总价', kind: 'number', field: 'price', maxLength: 12, unit: '元/月', required: true },
  { label: '单价', kind: 'number', field: 'unitPrice', maxLength: 10, unit: '元/平米/月', required: true },
  listed('付押方式', 'roomPaymentWayEnum', APIS.queryRoomPaymentWayEnum),
  listed('付租方式', 'roomPaymentMoneyEnum', APIS.queryRoomPaymentMoneyEnum),
  { label: '免租期', kind: 'digits', field: 'freeDays', maxLength: 3, unit: '天' },
  {
    label: '最短租期',
    kind: 'digits',
    field: 'roomTenancyAmount',
    maxLength: 2,
    unit: tenancyUnit,
    required: true,
  },
  { label: '递增点', kind: 'number', field: 'increasePoint', maxLength: 6, unit: '%' },
  {
    key: '递增点备注',
    kind: 'longText',
    field: 'increasePointRemark',
    placeholder: '递增点备注',
    maxLength: 20,
  },
]);
