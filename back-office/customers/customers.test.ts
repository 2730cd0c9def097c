/*
 * Checks the customer lists, counts, details and choices by sending requests to an app as a broker
 * who is named by his phone number. Much of it tests the invented customers themselves: there must
 * be enough of them, and varied enough, that each filter and class has something to show. The rest
 * guards rules that several answers must keep together, such as counts that agree with the list
 * and phone numbers that stay hidden from strangers. Each test creates its own app.
 */
import type { CustomerListRecord, CustomerOrder } from '../../app/domain/customers/customerOrder.ts';
import { orderFollowTypes } from '../../app/domain/customers/customers.ts';
import { createApp } from '../app.ts';
import { day } from '../calendar.ts';
import { askAs } from '../testing/askAs.ts';

const LIST = '/security/order/order/pageOrderKiv';
const COUNTS = '/security/order/order/getOrderRequirementStatistics';
const DETAIL = '/security/order/order/getOrderDetail';

/**
 * Makes one filter for each value: 'LEASE TRANSACTION' gives two objects, each with the same
 * field.
 */
const one = (field: string, values: string) => values.split(' ').map((value) => ({ [field]: value }));

it('has more than two pages of customers, and some for each filter', async () => {
  const broker = await askAs(createApp(), '13800000001');
  // Reads the total and not the rows of one page. The class stays FOLLOWING unless the filter
  // names another.
  const count = async (filter: object) =>
    (await broker.get(LIST, { orderFollowTypeEnum: 'FOLLOWING', ...filter })).result.recordCount;
  const all = await count({});
  expect(all).toBeGreaterThan(40);

  const filters = [
    ...one('customerTypeEnum', 'PLATFORM ONESELF COOPERATION'),
    ...one('intoLineTypeEnum', 'PAY_BOOTH EXTENSION_ROOM CUSTOMER_BAG'),
    ...one('orderFollowStatusEnum', 'RECOMMENDED HAD_TAKE_SEE TALKING'),
    ...one('businessSegmentsEnum', 'LEASE TRANSACTION SALE_NEW_HOUSE RENT_NEW_HOUSE'),
    ...one('orderChannelEnum', 'MARKETING REGULAR_CUSTOMER OTHERS_INTRODUCTION OTHER'),
    ...one('orderRequirementTypeEnum', 'URGENCY PRIORITY NORMAL'),
    { cooperation: true },
    { orderRequirementTypeEnums: ['URGENCY', 'PRIORITY'] },
    { regionId: '102' },
    { regionId: '102', businessAreaId: '10201' },
    { minArea: 0, maxArea: 50 },
    { minArea: 1000 },
    // Small numbers are 元/㎡ a month, large ones the total in 元.
    { maxPrice: 10_000 },
    { minPrice: 1_000_000 },
    { minPrice: 50, maxPrice: 80 },
    { minCallTime: day(-9), maxCallTime: day(-3) },
    { isRoomPlan: true, businessSegmentsEnum: 'LEASE', requirementTypeEnum: 'OTHER' },
    { keyword: '南山' },
  ];
  // Collected instead of checked one by one, so that a failure shows all the useless filters with
  // their counts.
  const useless = [];
  for (const filter of filters) {
    const left = await count(filter);
    // A filter must leave some customers but not all: out of 46, both 0 and 46 count as useless,
    // and 45 is enough.
    if (!left || left === all) useless.push({ filter, left });
  }
  expect(useless).toEqual([]);
});

it('has customers of every class, and orders them by what they ask for', async () => {
  const broker = await askAs(createApp(), '13800000001');
  // A large page, so that the order is checked across many rows at once.
  const rows = async (query: object): Promise<CustomerListRecord[]> =>
    (await broker.get(LIST, { pageSize: 200, ...query })).result.items;

  // At least six in each class. The smallest amount that books.ts gives its first broker is 7, so
  // there is little room to lower it.
  for (const orderFollowTypeEnum of Object.keys(orderFollowTypes))
    expect((await rows({ orderFollowTypeEnum })).length).toBeGreaterThan(5);

  const largest = await rows({
    orderSortEnum: 'MAX_TO_MIN_COVERED_AREA',
    businessSegmentsEnum: 'TRANSACTION',
  });
  // A maxArea of -1 means no upper limit, and then the smallest size counts: 100 to 200 is taken
  // as 200, but 50 to -1 as 50.
  const areas = largest.map(({ minArea, maxArea }) => Number(maxArea === -1 ? minArea : maxArea));
  // toSorted makes a copy. Sorting in place would compare the array with itself and pass whatever
  // the order was.
  expect(areas).toEqual(areas.toSorted((a, b) => b - a));
});

it('counts urgent customers as the list does, whichever kind is chosen', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const filters = { orderFollowTypeEnum: 'FOLLOWING', businessSegmentsEnum: 'LEASE' };
  // Only PRIORITY is chosen, to see whether the choice spoils the count of the other kind.
  const chosen = { ...filters, orderRequirementTypeEnums: ['PRIORITY'] };
  const { priorityAmount, urgencyAmount } = (await broker.get(COUNTS, chosen)).result;
  expect((await broker.get(LIST, chosen)).result.recordCount).toBe(priorityAmount);
  // The choice must not narrow this count: with PRIORITY applied to it, no urgent customer would
  // be left.
  expect(urgencyAmount).toBeGreaterThan(0);
});

it('marks as shared or own only the customers with whom the leader works himself', async () => {
  const leader = await askAs(createApp(), '13800000001');
  const { items } = (await leader.get(LIST, { pageSize: 300 })).result;
  const offered = items.filter(
    ({ cooperation, myEnabledOrder }: CustomerListRecord) => cooperation || myEnabledOrder,
  );
  // Some rows must carry neither mark, or marking everybody would pass as well.
  expect(offered.length).toBeLessThan(items.length);
  // A phone number in the row is the sign that he works with the customer. Comparing with an empty
  // list shows the offending rows on failure.
  expect(offered.filter(({ linkManTelephone }: CustomerListRecord) => !linkManTelephone)).toEqual([]);
});

it('tells numbers only to those who work with the customer', async () => {
  const app = createApp();
  // Both ask the same app, so the order id means the same customer to each of them.
  const [owner, stranger] = [await askAs(app, '13800000001'), await askAs(app, '13800000004')];
  // Without cooperation, so that no colleague has a right to the number.
  const alone = (await owner.get(LIST, { pageSize: 100 })).result.items.find(
    ({ cooperation, myEnabledOrder }: CustomerListRecord) => myEnabledOrder && !cooperation,
  );
  const { orderId, linkManTelephone } = alone as CustomerListRecord;
  const detail: CustomerOrder = (await owner.get(DETAIL, { orderId })).result;
  expect(detail.showOrderContactModels!.map(({ phone }) => phone)).toContain(linkManTelephone);
  expect((await stranger.get(DETAIL, { orderId })).status).toBe('E0007');
  // The search mustn't find him either: a hit would confirm the number even if the row hid it.
  expect((await stranger.get(LIST, { keyword: linkManTelephone })).result.recordCount).toBe(0);
});

it.each(['Channel', 'Source', 'LineType'])(
  'offers each label once for the %s of a customer',
  async (kind) => {
    const broker = await askAs(createApp(), '13800000001');
    const { result } = await broker.get(`/openapi/combo/order/queryOrder${kind}Enum`);
    // Compared in capitals, so that two labels which differ only in case count as the same.
    const labels = result.map(({ name }: { name: string }) => name.toUpperCase());
    expect(new Set(labels).size).toBe(labels.length);
  },
);

it('makes up no time for a call whose time was left empty', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const contact = { orderContactEnum: 'CALLER', phone: '13900000001', major: true };
  // The empty callTime is the point of this test; the other fields only make up a customer to
  // save.
  const customer = { customerName: '测试', gardens: [], orderContactSaveFormList: [contact], callTime: '' };
  const orderId = (await broker.post('/security/order/order/saveOrder', customer)).result;
  expect((await broker.get(DETAIL, { orderId })).result.callTimeDesc).toBe('');
  const found = async (query: object) =>
    (await broker.get(LIST, { keyword: contact.phone, ...query })).result.recordCount;
  // Had the empty time been replaced by the present, both ranges would find him. With no time he
  // fits neither, and only the search without a range counts him.
  expect([
    await found({}),
    await found({ minCallTime: day(-1) }),
    await found({ maxCallTime: day(1) }),
  ]).toEqual([1, 0, 0]);
});
