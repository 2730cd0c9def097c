/*
 * Lists the faults that can hold the broker up in the house form, each with the message for it.
 * steps.ts matches basicChecks, listingChecks and priceChecks to the steps by position and hands
 * them to findFault with the rows that are shown and not locked, while lockedChecks goes with the
 * locked rows, on the first step only. Most tests therefore don't ask whether their field applies
 * to this kind of house: the condition on the row settles that.
 */
import type { HouseForm } from '../../domain/house-entry/houseForm';
import type { Check } from '../../widgets/forms/checks';
import { MASK } from '../../domain/houses/roomStates';
import { isMissing, notDecimals, notDigits, notWhole } from '../../widgets/forms/faults';
import { isRent, isShop } from './uses';

/**
 * An entry holds a field, a test that returns true when the value is at fault, and the message. A
 * test may take the whole form as its second argument.
 */
type Checks = readonly Check<HouseForm>[];

/**
 * An empty string becomes 0 and counts as nothing too, which is why isMissing stands ahead of this
 * test in the lists. Text that isn't a number becomes NaN and passes.
 */
const isNothing = (typed: string) => Number(typed) <= 0;

/** More than five digits, not counting the point. */
const isLong = (typed: string | null) => (typed ?? '').length > (typed?.includes('.') ? 6 : 5);

const isHidden = (number: unknown) => number === MASK;
export const lookFirst = '请在房源详情查看房号后再提交';

/** Checks a number that may stay empty. */
const measure = (field: keyof HouseForm & string, name: string, most = 9): Checks => [
  [field, notDigits(most), `${name}请输入${most}位以内数字`],
  [field, notDecimals(2), `${name}为两位以内的小数!`],
];

export const basicChecks: Checks = [
  ['leaseTypeEnum', isMissing, '请选择租售类型！'],
  ['roomStatusEnum', isMissing, '请选择房源状态！'],
  ['roomRentWayEnum', isMissing, '请选择出租方式！'],
  ['roomSourceEnum', isMissing, '请选择房屋来源！'],
  ['roomPropertyRightTypeEnum', isMissing, '请选择产权类型！'],
  ['rentalCompanyId', isMissing, '请选择包租公司！'],
  ['developerId', isMissing, '请选择开发商！'],
  ['brandId', isMissing, '请选择品牌名称！'],
  ['websiteId', isMissing, '请选择网点名称！'],
];

/** Faults of locked rows, which the broker can't correct here. */
export const lockedChecks: Checks = [['roomNumber', isHidden, lookFirst]];

/**
 * The tests that read the form tie fields together. Stations are compared as numbers, since as
 * text '10' would be less than '9'. The two office patterns must be both filled or both empty. The
 * floor height has a required row for shops and an optional one for other uses, so its missing
 * test has to ask for a shop itself.
 */
export const listingChecks: Checks = [
  ['cityId', isMissing, '请选择城市！'],
  ['gardenId', isMissing, '请选择楼盘！'],
  ['buildingId', isMissing, '请选择楼栋！'],
  [
    'floors',
    (floors, { roomRentWayEnum }) => roomRentWayEnum !== 'BUILDING' && isMissing(floors),
    '请选择楼层！',
  ],
  ['roomNumber', isMissing, '请输入房号！'],
  ['roomNumber', isHidden, lookFirst],
  ['coveredArea', isMissing, '请输入面积！'],
  ['coveredArea', isNothing, '请输入大于0的面积！'],
  ...measure('coveredArea', '面积', 6),
  ['minStation', isMissing, '请输入容纳工位!'],
  ['maxStation', isMissing, '请输入容纳工位!'],
  ['maxStation', notWhole(4), '容纳工位请输入4位以内数字'],
  ['minStation', notWhole(4), '容纳工位请输入4位以内数字'],
  [
    'maxStation',
    (most, { minStation }) => Number(most) < Number(minStation),
    '容纳工位的最大值不能小于最小值',
  ],
  ['roomStructureEnum', isMissing, '请选择结构！'],
  ['roomDecorationEnum', isMissing, '请选择装修！'],
  ['shopTypeEnum', isMissing, '请选择商铺类型！'],
  ['shopDetailTypeEnum', isMissing, '请选择商铺子类型！'],
  ['transferShop', isMissing, '请选择是否转角铺！'],
  ['shopIndustryTypeEnum', isMissing, '请选择适合行业！'],
  ['factoryUseTypeEnum', isMissing, '请选择厂房用途！'],
  ['factoryTypeEnum', isMissing, '请选择厂房类型！'],
  ['floorStructureEnum', isMissing, '请选择楼层结构！'],
  ['factoryArea', isMissing, '请输入厂房面积！'],
  ['factoryArea', isNothing, '请输入大于0的厂房面积！'],
  ...measure('factoryArea', '厂房面积'),
  ['division', isMissing, '请选择可分割！'],
  [
    'officePattern',
    (offices, { openPattern }) => isMissing(offices) && !isMissing(openPattern),
    '请输入办公室格局！',
  ],
  ['officePattern', notWhole(3), '办公室请输入3位以内数字'],
  [
    'openPattern',
    (open, { officePattern }) => isMissing(open) && !isMissing(officePattern),
    '请输入办公室开间格局！',
  ],
  ['openPattern', notWhole(3), '办公室开间请输入3位以内数字'],
  ...measure('usageRate', '使用率', 3),
  ...measure('insideArea', '套内面积'),
  ['floorHeight', notDecimals(5), '净层高为五位以内的小数!'],
  ...measure('mortgageArrears', '按揭欠款'),
  ...measure('entranceFees', '进场费/转让费'),
  ...measure('shopDeep', '商铺进深'),
  ['facadeWidth', isMissing, '请输入门面宽度'],
  ['floorHeight', (height, form) => isShop(form) && isMissing(height), '请输入净层高'],
  ['shopDeep', isMissing, '请输入店铺进深'],
  ...measure('facadeWidth', '门面宽度'),
  ...measure('officeArea', '办公室面积'),
  ...measure('dormitoryArea', '宿舍面积'),
  ...measure('openSpaceArea', '空地面积'),
  ...measure('supplyVoltage', '供电电压'),
];

/**
 * The fee row is shown for sales as well, so its missing test must ask for a rental. For power and
 * water, isLong counts characters: '12345' and '123.45' pass, '123456' fails, and so does
 * '1234.56', with seven characters against the six allowed with a point.
 */
export const priceChecks: Checks = [
  ['saleRoomPriceTypeEnum', isMissing, '请选择价格类型！'],
  ['price', isMissing, '请输入总价！'],
  ...measure('price', '总价'),
  ['unitPrice', isMissing, '请输入单价！'],
  ...measure('unitPrice', '单价', 7),
  ['roomPaymentWayEnum', (way, form) => isRent(form) && isMissing(way), '请选择付款方式押！'],
  ['roomPaymentMoneyEnum', (money, form) => isRent(form) && isMissing(money), '请选择付款方式付！'],
  ['propertyFee', (fee, form) => isRent(form) && isMissing(fee), '请选择物业费!'],
  ['propertyFee', notDigits(6), '物业费请输入1-6位数字!'],
  ['propertyFee', notDecimals(2), '物业费为两位以内的小数!'],
  ['freeDays', notWhole(3), '免租期请输入3位以内整数'],
  ['roomTenancyAmount', notWhole(2), '最短租期请输入2位以内数字'],
  ...measure('increasePoint', '递增点', 3),
  ['powerPrice', isLong, '电费最多只能输入5位数'],
  ['powerPrice', notDigits(5), '电费请输入数字'],
  ['waterPrice', isLong, '水费最多只能输入五位数'],
  ['waterPrice', notDigits(5), '水费请输入数字'],
];

/**
 * The second test calls some on the value directly, so it needs an array. An empty one has no main
 * contact and is at fault, while several main contacts pass.
 */
export const contactChecks: Checks = [
  ['roomContactSaveForms', isMissing, '请填写联系人信息'],
  [
    'roomContactSaveForms',
    (contacts: HouseForm['roomContactSaveForms']) => !contacts.some(({ major }) => major),
    '请设置一个主要联系人',
  ],
];
