/*
 * Checks what `planEntranceSetData` makes of a customer's wishes: the line of demands, the room
 * filter and the tab texts. Leases, shares and purchases are covered apart, since each takes its
 * own way through the filter code.
 */
import type { CustomerDemand } from '../customers/customerOrder.ts';
import { planEntranceSetData } from './planEntrance.ts';

const lease = { intentionType: 'NORMAL' } as const;
const share = { intentionType: 'SHARE' } as const;

// Limits of 0 or -1 count as missing, a region without a business area is left out, and a total
// rent displaces the unit rent.
it.each<[CustomerDemand, string]>([
  [{ ...lease, minArea: 100, maxArea: 100 }, '100平米'],
  [{ ...lease, minArea: 200, maxArea: 0 }, '200平米以上'],
  [{ ...lease, minArea: 1200, maxArea: -1 }, '1200平米以上'],
  [{ ...lease, maxArea: 300 }, '0~300平米'],
  [{ ...lease, intentionRegionNames: '不限', intentionBusinessAreaNames: '不限' }, '区域不限/商圈不限'],
  [{ ...lease, intentionRegionNames: '福田区' }, ''],
  [{ ...lease, maxTotalRent: 20000 }, '0~20000元/月'],
  [{ ...lease, minUnitRent: 80 }, '80元/平·月以上'],
  [{ ...lease, minUnitRent: 80, minTotalRent: 9000 }, '9000元/月以上'],
  [{ intentionType: 'SALE', minPrice: 300, maxPrice: 500 }, '300~500万元'],
  [{ businessSegmentsEnum: 'TRANSACTION', maxUnitRent: 5 }, '0~5万元/平'],
  [{ ...share, businessSegmentsEnum: 'LEASE', maxTotalRent: 9000 }, '0~9000元/月'],
  [
    { ...share, intentionWebsiteNames: '云谷', maxUnitRent: 900, roomDecorationEnumDesc: '精装修' },
    '云谷/0~900元/位·月/精装修',
  ],
])('tells that %o asks for "%s"', (order, text) => {
  expect(planEntranceSetData('update', order).customerDemand).toBe(text);
});

// The lower price is the number 0, as only a maximum is given, while other limits arrive as text.
// Tab 4 is absent because no decoration is wished for.
it('opens the lists of an ordinary lease with the wishes as filter and tab texts', () => {
  const { data, navActionText } = planEntranceSetData('add', {
    ...lease,
    intentionRegionNames: '福田区,南山区',
    intentionRegionIds: '3,4',
    intentionBusinessAreaIds: '不限',
    maxTotalRent: 20000,
    minArea: 100,
  });
  expect(data).toMatchObject({ regionIds: ['3', '4'], businessAreaIds: [], gardenIds: [] });
  expect(data).toMatchObject({ unitType: 'total', minPrice: 0, maxPrice: '20000', minUnitPrice: '' });
  expect(data).toMatchObject({ minCoveredArea: '100', maxCoveredArea: '' });
  expect(navActionText).toEqual({ 1: '福田区,南山区', 2: '0~20000', 3: '100', 5: '' });
});

// Five workstations without a maximum show as "5". Once outlets are chosen, the region gives way
// in both the filter and its tab.
it('asks for the chosen outlets alone', () => {
  const order = { ...share, intentionRegionNames: '福田区', intentionRegionIds: '3', minWorkStation: 5 };
  expect(planEntranceSetData('add', order)).toMatchObject({
    data: { regionIds: ['3'], websiteIds: [], type: 'sum', shareRoomTypeEnum: 'OPEN_STATION' },
    navActionText: { 1: '福田区', 2: '5', 5: '' },
  });
  expect(planEntranceSetData('add', { ...order, intentionWebsiteIds: '8,9' })).toMatchObject({
    data: { regionIds: [''], businessAreaIds: [''], websiteIds: ['8', '9'] },
    navActionText: { 1: '', 2: '5', 5: '' },
  });
});

// The area is set to show that a purchase ignores it in the filter. Passing `undefined` as the
// type also covers the default, "update".
it('sets no filter for a purchase', () => {
  const plan = planEntranceSetData(undefined, {
    intentionType: 'SALE',
    customerName: '李女士',
    minArea: 100,
  });
  expect(plan).toMatchObject({ type: 'update', title: '编辑看房方案', planTitle: '李女士的看房方案' });
  expect([plan.data, plan.navActionText]).toEqual([{}, { 5: '' }]);
});
