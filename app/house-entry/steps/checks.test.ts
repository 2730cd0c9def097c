/*
 * Checks the fault that each step of the entry form reports for a house. Every case starts from
 * `completeHouse` and changes a few fields, so a fault comes from the change and not from the
 * rest. The table covers new houses; the tests after it vary the entry to see how locks affect the
 * checks. Steps count from 0, and undefined means that the step finds no fault.
 */
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { type EntryCase, newStage } from '../../domain/house-entry/locks';
import { completeHouse } from '../../domain/house-entry/testing/completeHouse';
import { faultIn, stepsOf } from './steps';

/**
 * Complete as a shop, so that a case can empty one field and expect the text for just that one.
 */
const shop: Partial<HouseForm> = {
  actualUseEnum: 'SHOP',
  shopTypeEnum: 'ROAD_SIDE',
  shopDetailTypeEnum: 'STREET_SHOP',
  transferShop: false,
  shopIndustryTypeEnum: ['RETAIL'],
  facadeWidth: '6',
  floorHeight: '4.5',
  shopDeep: '12',
};
/**
 * `division: false` is an answer. Only null counts as not chosen, and only for rent, as the last
 * two factory cases of step 1 show.
 */
const factory: Partial<HouseForm> = {
  actualUseEnum: 'FACTORY',
  factoryUseTypeEnum: 'PRODUCTION',
  factoryTypeEnum: 'STANDARD',
  floorStructureEnum: 'MULTI',
  factoryArea: '2000',
  division: false,
};
/**
 * Spread after `factory` or before single changes, since the later spread wins.
 */
const sale: Partial<HouseForm> = { leaseTypeEnum: 'SALE', roomStatusEnum: 'SALE' };

/**
 * Takes a new house unless an entry is given, and returns a single text even when several fields
 * are at fault.
 */
const fault = (
  step: number,
  changed: Partial<HouseForm>,
  entry: EntryCase = { pageType: 'add', ...newStage },
) => {
  const form = { ...completeHouse, ...changed };
  // The lease type is read from the merged form, so the parameters agree with a case that switches
  // to sale.
  const params = { pageType: entry.pageType, leaseType: form.leaseTypeEnum, title: '' };
  const offers = { mayAddCompany: false, features: [], wait: async () => {} };
  return faultIn(stepsOf({ ...entry, ...offers, params }, false), step, form)?.text;
};

// Cases with two faults fix the order of the checks: with a depth of "12米" and no facade width,
// the depth is named; a sale without a price type or a price is told about the type. Cases that
// expect undefined show which fields a house may lack, such as the floors when a whole building is
// let, or the seats of a factory.
it.each<[step: number, text: string | undefined, changed: Partial<HouseForm>]>([
  [0, undefined, {}],
  [0, '请选择产权类型！', { roomPropertyRightTypeEnum: null }],
  [0, '请选择包租公司！', { roomPropertyRightTypeEnum: 'SHAEWDOFFICE' }],
  [0, '请选择网点名称！', { roomPropertyRightTypeEnum: 'SHAEWDOFFICE', rentalCompanyId: '1', brandId: '2' }],
  // The field belongs to another type of owner and is hidden.
  [0, undefined, { developerId: '' }],

  [1, undefined, {}],
  [1, undefined, shop],
  [1, undefined, factory],
  [1, '请选择楼层！', { floors: [] }],
  [1, undefined, { floors: [], roomRentWayEnum: 'BUILDING' }],
  [1, '请输入大于0的面积！', { coveredArea: '0' }],
  [1, '面积请输入6位以内数字', { coveredArea: '1234567' }],
  [1, '面积请输入6位以内数字', { coveredArea: '12.' }],
  [1, '面积为两位以内的小数!', { coveredArea: '12.345' }],
  [1, '请在房源详情查看房号后再提交', { roomNumber: '**' }],
  [1, '请输入容纳工位!', { maxStation: '' }],
  [1, '容纳工位的最大值不能小于最小值', { minStation: '1203', maxStation: '30' }],
  [1, undefined, { ...factory, maxStation: '' }],
  [1, '请输入办公室开间格局！', { officePattern: '3' }],
  [1, '商铺进深请输入9位以内数字', { ...shop, shopDeep: '12米', facadeWidth: '' }],
  [1, '请输入门面宽度', { ...shop, facadeWidth: '' }],
  [1, '请输入净层高', { ...shop, floorHeight: null }],
  [1, '请选择是否转角铺！', { ...shop, transferShop: null }],
  [1, '请选择可分割！', { ...factory, division: null }],
  [1, undefined, { ...factory, ...sale, division: null }],

  [2, undefined, {}],
  [2, '请选择价格类型！', { ...sale, price: '' }],
  [2, undefined, { ...sale, saleRoomPriceTypeEnum: 'EACH_PAYS', propertyFee: '', roomPaymentWayEnum: null }],
  [2, '请选择付款方式押！', { roomPaymentWayEnum: null }],
  [2, '请选择物业费!', { propertyFee: '' }],
  [2, '免租期请输入3位以内整数', { freeDays: '1.5' }],
  [2, undefined, { actualUseEnum: 'SHOP', powerPrice: '12.345', waterPrice: '' }],
  [2, '电费最多只能输入5位数', { actualUseEnum: 'SHOP', powerPrice: '123456' }],
  [2, '水费请输入数字', { actualUseEnum: 'SHOP', powerPrice: '0.8', waterPrice: '面议' }],
])('step %i says %s', (step, text, changed) => {
  expect(fault(step, changed)).toBe(text);
});

// The same debt in words is judged twice, and only `isExpander` differs. Where the broker can't
// edit the field he couldn't correct it, so no fault may hold him up.
it('skips the checks of locked fields', () => {
  const debt: Partial<HouseForm> = { ...sale, mortgageArrears: '一百万' };
  const edit = { pageType: 'edit', ...newStage } as const;
  expect(fault(1, debt, { ...edit, isExpander: true })).toBe('按揭欠款请输入9位以内数字');
  expect(fault(1, debt, edit)).toBeUndefined();
});

// In the table a hidden number is reported on step 1, where a new house has its room number. Here
// the state decides: as 'RENTED' the closed house keeps the number locked, and the fault already
// shows on step 0.
it('says on the first step that a locked room number is hidden', () => {
  const hidden = { roomNumber: '**' };
  const closed = { pageType: 'edit', ...newStage, isInvalid: true } as const;
  expect(fault(0, { ...hidden, roomStatusEnum: 'RENTED' }, closed)).toBe('请在房源详情查看房号后再提交');
  // The broker can type it.
  expect(fault(0, hidden, closed)).toBeUndefined();
});
