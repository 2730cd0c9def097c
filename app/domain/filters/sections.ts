/*
 * Makes the sections from which `forms.ts` builds its filters. A choice section either has one
 * field that takes the chosen value, or, if made by `flagsOf`, one field for each choice.
 * Requested sections carry the name of a request instead of a list of choices. Sections that don't
 * vary with the kind of house are constants, and the rest are functions that take the choices.
 */
import {
  type ChoiceSection,
  type DateRangeSection,
  type FilterChoices,
  type FilterField,
  flatChoices,
  type RangeSection,
  type RequestSection,
} from './FilterForm.ts';
import {
  cqztEnum,
  cshouEnum,
  entrust,
  fyAttrEnum,
  shopTypeEnum,
  towardsEnum,
  txytEnum,
  zuYueEnum,
} from './optionLists.ts';

export const oneOf = (title: string, fields: FilterField, dataSource: FilterChoices): ChoiceSection => ({
  title,
  type: 'select',
  multiple: false,
  fields,
  dataSource,
});
/**
 * `multiple` has to follow the spread, or the `false` from `oneOf` would win.
 */
const someOf = (title: string, fields: FilterField, dataSource: FilterChoices): ChoiceSection => ({
  ...oneOf(title, fields, dataSource),
  multiple: true,
});
/**
 * The values double as field names, so `flags('metro')` gives the fields `['metro']`. `String` is
 * needed because a choice may also have a boolean value, as in `lease`.
 */
const flagsOf = (title: string, dataSource: FilterChoices): ChoiceSection => ({
  title,
  type: 'select',
  multiple: true,
  fields: flatChoices(dataSource).map(({ value }) => String(value)),
  dataSource,
});
const asked = (title: string, fields: FilterField, request: RequestSection['request']): RequestSection => ({
  title,
  type: 'request',
  multiple: true,
  fields,
  request,
});

export const screening = (choices: FilterChoices) => flagsOf('筛选', choices);
export const features = (choices: FilterChoices) => flagsOf('特色', choices);
export const roles = (choices: FilterChoices): ChoiceSection => ({
  ...flagsOf('角色房源', choices),
  type: 'selectRole',
});
/**
 * Has two fields when given `shareSource`, but only one can be chosen at a time.
 */
export const source = (choices: FilterChoices): ChoiceSection => ({
  ...flagsOf('来源', choices),
  multiple: false,
});

export const propertyRightTypes = (choices: FilterChoices) =>
  someOf('产权类型', 'roomPropertyRightTypeEnums', choices);

export const actualUse = oneOf('房产用途', 'actualUseEnum', txytEnum);
export const direction = someOf('朝向', 'roomDirectionEnums', towardsEnum);
export const roomProperty = oneOf('房源属性', 'roomPropertyEnum', fyAttrEnum);
export const entrustment = oneOf('委卖(委托)', 'entrustQueryEnum', entrust);
export const propertyRightStatus = oneOf('产权状态', 'propertyRightStatusEnum', cqztEnum);
/**
 * Shares the field `roomRentWayEnums` with `rentWay`. No form has both, and one that did would
 * have two sections writing to the same field.
 */
export const saleWay = someOf('出售方式', 'roomRentWayEnums', cshouEnum);
export const shopType = oneOf('商铺类型', 'shopTypeEnum', shopTypeEnum);
/**
 * Only "是" opens a further section, which has its own field `leaseEnum`. The values here are
 * booleans, not strings.
 */
export const lease = oneOf('是否有租约', 'leaseAll', [
  { value: true, label: '是', children: oneOf('租约情况', 'leaseEnum', zuYueEnum) },
  { value: false, label: '否' },
]);

export const decoration = asked('装修情况', 'roomDecorationEnums', 'queryRoomDecorationEnum');
export const rentWay = asked('出租方式', 'roomRentWayEnums', 'queryRoomRentWayEnum');
export const shopDetailType = asked('商铺子类型', 'shopDetailTypeEnums', 'queryShopDetailTypeEnum');
export const shopIndustry = asked('适合行业', 'shopIndustryTypeEnum', 'queryShopIndustryTypeEnum');
/**
 * Replaces the `multiple: true` that `asked` sets.
 */
export const factoryUse = {
  ...asked('厂房用途', 'factoryUseTypeEnum', 'getFactoryUseTypeEnum'),
  multiple: false,
};
export const factoryType = asked('厂房类型', 'factoryTypeEnums', 'queryFactoryTypeEnum');

export const floor: RangeSection = {
  title: '楼层',
  type: 'range',
  fields: ['minFloor', 'maxFloor'],
  placeholders: ['最低', '最高'],
  integer: true,
  renderBefore: '层',
};
/**
 * The boxes hold two separate counts, not the ends of one range, so the second may well be
 * smaller. That is why `compare` is off.
 */
export const officePattern: RangeSection = {
  title: '格局',
  type: 'range',
  fields: ['officePattern', 'openPattern'],
  placeholders: ['办公室', '办公室开间'],
  integer: true,
  compare: false,
  rangeSeparator: '-',
  renderBefore: '',
};
/**
 * Differs from `officePattern` in its field names and in its order: offices come second here.
 */
export const sharePattern: RangeSection = {
  title: '格局',
  type: 'range',
  fields: ['patternOpen', 'patternOffice'],
  placeholders: ['工位', '办公室'],
  integer: true,
  compare: false,
  rangeSeparator: '-',
};
export const expandTime: DateRangeSection = {
  title: '拓房时间',
  type: 'daterange',
  fields: ['expandStartTime', 'expandEndTime'],
  placeholders: ['开始时间', '结束时间'],
  required: false,
};
