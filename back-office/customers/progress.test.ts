/*
 * Sends requests to an app made by `createApp`, as the user with one fixed phone number, and
 * judges by the answers alone. `openOffice` gives each test an app of its own and a helper that
 * lists one class of customers. The first test is a chain: every request builds on what the one
 * before it changed, so its steps can't be reordered. The second only reads, and therefore sends
 * its requests in parallel.
 */
import type { ContractRecord } from '../../app/domain/contracts/dealContracts.ts';
import type { CustomerListRecord } from '../../app/domain/customers/customerOrder.ts';
import { createApp } from '../app.ts';
import type { House } from '../houses/stock/house.ts';
import { askAs } from '../testing/askAs.ts';

const ORDER = '/security/order/order';

/**
 * A page of 100 lets the tests look at a class in one request. Customers after the hundredth would
 * go unnoticed.
 */
async function openOffice() {
  const broker = await askAs(createApp(), '13800000001');
  const customers = async (orderFollowTypeEnum: string): Promise<CustomerListRecord[]> =>
    (await broker.get(`${ORDER}/pageOrderKiv`, { orderFollowTypeEnum, pageSize: 100 })).result.items;
  return { broker, customers };
}

it('moves a customer to another class, back when a leader refuses, and out when he is rejected', async () => {
  const { broker, customers } = await openOffice();
  // He must have a follow-up status, because the test later checks that the status comes back.
  // With null there would be nothing to lose.
  const [{ orderId, orderFollowStatusEnum }] = (await customers('FOLLOWING')).filter(
    (one) => one.orderPersonId === '1001' && one.orderFollowStatusEnum,
  );
  // Asks for the list again on each call, so it sees what the last request did. It gives undefined
  // if he isn't in that class.
  const found = async (type: string) => (await customers(type)).find((one) => one.orderId === orderId);
  const image = { accessoryUrl: 'a{size}', accessoryEnum: 'IMAGE', sequence: 0 };

  const body = { orderId, orderFollowTypeEnum: 'NO_NEED', followInfo: '已续租', accessoryList: [image] };
  expect((await broker.post(`${ORDER}/changeOrderFollowType`, body)).result).toBe(true);
  expect(await found('FOLLOWING')).toBeUndefined();
  // The row carries `followUps[0]`, so this holds only if the newest entry stands first.
  expect((await found('NO_NEED'))?.orderFollowInfoModel).toMatchObject({
    followInfo: '跟进中转无需求：已续租',
    accessoryList: [image],
  });

  // Ids are 970001 plus the number of changes recorded before. 970002 is therefore the second
  // change, which needs exactly one to exist when the app starts.
  const refusal = { auditEnum: 'AUDIT_REJECT', orderFollowId: '970002', auditRejectReason: '请再联系' };
  expect((await broker.post(`${ORDER}/auditOrderFollowType`, refusal)).result).toBe(true);
  // `moveTo` leaves the status alone, so he returns with the one that he had at the start.
  expect(await found('FOLLOWING')).toMatchObject({ orderFollowStatusEnum });

  // `reject` doesn't touch the class. He would still count as FOLLOWING, and it is `rejectStatus`
  // that has to keep him out of the list.
  expect((await broker.post(`${ORDER}/rejectOrder`, { orderId, remark: '空号' })).result).toBe(true);
  expect(await found('FOLLOWING')).toBeUndefined();
});

it('recommends houses to most customers, and has every kind of contract', async () => {
  const { broker, customers } = await openOffice();
  const amounts = await Promise.all(
    (await customers('FOLLOWING')).map(async (order) => {
      const isShare = order.intentionType === 'SHARE';
      const path = isShare
        ? '/security/website/shareOffice/pageKivWebsite'
        : '/security/room/room/pageRoomKivForRecommend';
      const { intentionRegionIds: regions } = order;
      const { maxTotalRent: maxPrice, roomDecorationEnum: wanted } = order;
      // Sent as it is, 不限 would be taken by `idsIn` for the id of a region, and no house would lie
      // there.
      const query = { ...order, maxPrice, intentionRegionIds: regions === '不限' ? null : regions };
      const { items, recordCount } = (await broker.get(path, { ...query, pageSize: 99 })).result;
      if (isShare) return recordCount as number;
      const suits = items.map((house: House) => house.roomDecorationEnum === wanted);
      // The last match stands at the number of matches less one only if all matches come first.
      // [true, true, false] gives 1 and 1, but [true, false, true] gives 2 and 1. Without a match
      // both sides are -1.
      expect(suits.lastIndexOf(true)).toBe(suits.filter(Boolean).length - 1);
      // A limit of 0, -1 or null means none, so there is nothing to compare. An empty list counts
      // as 0 and passes.
      if (order.businessSegmentsEnum === 'TRANSACTION' && Number(maxPrice) > 0)
        expect(Math.max(0, ...items.map(({ price }: House) => price))).toBeLessThanOrEqual(Number(maxPrice));
      return recordCount as number;
    }),
  );
  expect(amounts.filter((amount) => amount > 3).length).toBeGreaterThan(amounts.length / 3);
  // Somebody has to see the empty list, too. Customers for whom `wantsNew` holds get one.
  expect(amounts).toContain(0);

  const ids: string[][] = await Promise.all(
    (await customers('DEAL'))
      .filter(({ myEnabledOrder }) => myEnabledOrder)
      .map(
        async ({ orderId }) =>
          (await broker.get('/security/contract/contract/queryContractDetail', { id: orderId })).result,
      ),
  );
  // Comparing sets checks two things at once: no customer has another number of contracts, and
  // both numbers occur.
  expect(new Set(ids.map(({ length }) => length))).toEqual(new Set([1, 3]));
  const contracts: ContractRecord[] = await Promise.all(
    ids
      .flat()
      .map(async (id) => (await broker.get('/security/contract/contract/getContractDetail', { id })).result),
  );
  expect(new Set(contracts.map(({ clinchType }) => clinchType))).toEqual(new Set(['NORMAL', 'SHARE']));
  expect(new Set(contracts.map(({ contractTypeEnum }) => contractTypeEnum))).toEqual(new Set(['NEW', 'OLD']));
});
