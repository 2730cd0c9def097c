/*
 * Checks that lists keep still, scroll and take taps as a broker expects while what they hold
 * changes under him. The tests that change a list replace `office.fetch`, keep the old function
 * for other paths, and answer with their own items; the change shows when he leaves a tab and
 * comes back. Two more hold back an answer to see when the wheel for reloading stops. Places are
 * compared by the top of a box, read anew from the screen.
 */
import { expect } from '@playwright/test';

import type { Broker } from './broker.ts';
import { wordsOf } from './eyes.ts';
import { test } from './test.ts';

/** Opens his customers. They have got numbers for names, and the office lists whoever is in `list`. */
async function openCustomers(broker: Broker) {
  const { office, eyes } = broker;
  await broker.taps('客户');
  const path = '/security/order/order/pageOrderKiv';
  // Takes over the app's own query, with a page large enough for 100 customers in one answer.
  const { query } = (await office.lastAsked(path))!;
  const { items } = (await office.asks(path, { ...query, pageSize: 100 }))!;
  const customers = { list: items.map((customer, place) => ({ ...customer, linkManName: `客户${place}` })) };

  const { fetch } = office;
  // `office.asks` doesn't come through here, as it keeps to the function that `openOffice` made.
  office.fetch = async (request) => {
    const { pathname, searchParams } = new URL(request.url);
    if (!pathname.endsWith(path)) return fetch(request);
    const { list } = customers;
    // Pages count from 1 and hold 20: page 2 ends at 40 and gives places 20 to 39. A list of 45
    // has 3 pages.
    const end = Number(searchParams.get('currentPage')) * 20;
    const pageCount = Math.ceil(list.length / 20);
    const result = { items: list.slice(end - 20, end), recordCount: list.length, pageCount };
    return Response.json({ status: 'C0000', message: '', result });
  };
  /** Loads them again. */
  const glances = async () => {
    await broker.taps('消息');
    await broker.taps('客户');
  };
  /** Where he sees the names. */
  const sees = () => {
    const seen = eyes.front().filter(eyes.isVisible);
    const named = seen.flatMap(({ view, box }) => wordsOf(view).map((word) => [word, box.top] as const));
    return new Map(named.filter(([word]) => /^(客户|新人)\d/.test(word)));
  };
  await glances();
  return { customers, glances, sees };
}

test('customers who come or go further up never move the list under his finger', async ({ broker }) => {
  const { customers, glances, sees } = await openCustomers(broker);
  for (let times = 0; times < 14; times++) await broker.scrolls(400);
  const before = sees();
  const newcomer = { ...customers.list[0], orderId: 'new', linkManName: '新人1' };
  // One comes at the top and three go, and the places of the rows in sight may not change at all.
  customers.list = [newcomer, ...customers.list.filter((_, place) => ![2, 3, 14].includes(place))];
  await glances();
  expect(sees()).toEqual(before);

  for (let times = 0, last = sees(); times < 8; times++) {
    await broker.scrolls(-150);
    const now = sees();
    // Rows that have just come into sight have no earlier place to compare with. The others go
    // down by 150 when he scrolls back by as much.
    const still = [...now].filter(([name]) => last.has(name));
    expect(still.map(([name, top]) => Math.round(top - last.get(name)!))).toEqual(still.map(() => 150));
    last = now;
  }
});

test('scrolls on at once, and opens a customer as soon as he has stopped the list', async ({ broker }) => {
  const { sees } = await openCustomers(broker);
  const placeOf = (name: string) => sees().get(name)!;
  const before = placeOf('客户1');
  await broker.swipes('客户1', 0, -100);
  await broker.swipesOn(0, -100);
  await broker.swipesOn(0, 150);
  // 100 and 100 up, then 150 down, leave the row 50 higher.
  expect(placeOf('客户1')).toBeCloseTo(before - 50);
  await broker.stopsAndTaps('客户1');
  await broker.sees('客户详情');
  // The finger is still where it has opened this page.
  const topOf = () => broker.finds('客户意向:')!.box.top;
  const top = topOf();
  await broker.swipesOn(0, -100);
  expect(topOf()).toBeCloseTo(top - 100);
});

for (const gone of [0, 1])
  test(`takes no tap where a reload has just put another customer, as number ${gone + 1} has gone`, async ({
    broker,
  }) => {
    const { customers } = await openCustomers(broker);
    await broker.taps('消息');
    // Either way 客户2 goes up from the third row to the second.
    customers.list = customers.list.filter((_, place) => place !== gone);
    await broker.tapsAhead('客户', '客户2', `客户${gone}`);
    await broker.taps('客户2');
    await broker.taps('返回');
    // Of the first two customers this is the one that is left: 客户1 if 客户0 has gone, and 客户0 if 客户1
    // has.
    await broker.sees(`客户${1 - gone}`);
  });

test('accepts no offer that has just moved up to where another one was', async ({ broker }) => {
  const { office } = broker;
  const { fetch } = office;
  const path = '/security/order/order/pageTodoForCooperation';
  const [gone, ...others] = (await office.asks(path, {}))!;
  await broker.scrolls(250);
  await broker.taps('消息');
  office.fetch = async (request) =>
    new URL(request.url).pathname.endsWith(path)
      ? Response.json({ status: 'C0000', message: '', result: others })
      : fetch(request);
  await broker.tapsAhead('首页', '接受', new RegExp(`^${gone.jsonStr.customerName}`));
  // Shows that the early tap sent nothing to the office. The tap after it may accept.
  expect(await office.lastAsked('/security/order/order/cooperationAcceptOrReject')).toBeUndefined();
  await broker.taps('接受');
  await broker.sees('接受成功');
});

test('accepts an offer while other to-dos still come below it', async ({ broker }) => {
  const { office } = broker;
  const { fetch } = office;
  const path = '/security/order/order/pageTodoForAppBandLook';
  const [first] = (await office.asks(path, {}))!;
  const another = { ...first, todoId: 'new', jsonStr: { ...first.jsonStr, customerName: '新人1' } };
  await broker.scrolls(250);
  await broker.taps('消息');
  office.fetch = async (request) =>
    new URL(request.url).pathname.endsWith(path)
      ? Response.json({ status: 'C0000', message: '', result: [another, first] })
      : fetch(request);
  await broker.tapsAhead('首页', '接受', /^新人1/);
  await broker.sees('接受成功');
});

test('a list that has become much shorter still shows what it holds', async ({ broker }) => {
  const { customers, glances, sees } = await openCustomers(broker);
  for (let times = 0; times < 14; times++) await broker.scrolls(400);
  customers.list = customers.list.slice(0, 6);
  await glances();
  // Just 客户0 to 客户5 are left, so the last one in sight means that the list has come back from
  // where he had scrolled to.
  expect([...sees().keys()]).toContain('客户5');
});

const wheelOf = ({ eyes }: Broker) => eyes.front().find(({ view }) => view.name === 'PullToRefreshView')!;

test("ends an iPhone's wheel as soon as he leaves a list that still loads", async ({ broker }) => {
  test.skip(broker.handset.system === 'android');
  const { handset, office } = broker;
  await broker.opens('ComplainList');
  const { view } = wheelOf(broker);
  // `view` is the copy from when it was found, so each poll asks for the latest one.
  const turns = expect.poll(() => handset.screen.now(view).props.refreshing);
  await office.practice('answers', { path: '/security/business/complaint/pageComplaintList', isHeld: true });
  handset.screen.tell(view, 'topRefresh');
  await turns.toBe(true);
  handset.open('Setting');
  // The answer is still held here, so it is his leaving that stops the wheel and not the end of
  // loading.
  await turns.toBe(false);
  await office.practice('release');
});

test('finds no wheel that still turns when he comes back to a tab whose list he had pulled', async ({
  broker,
}) => {
  test.skip(broker.handset.system === 'android');
  const { handset, office } = broker;
  await broker.taps('客户');
  await office.practice('answers', { path: '/security/order/order/pageOrderKiv', isHeld: true });
  const { view } = wheelOf(broker);
  handset.screen.tell(view, 'topRefresh');
  await expect.poll(() => handset.screen.now(view).props.refreshing).toBe(true);
  // Not awaited yet, so that the answer can be released while the tap is still under way.
  const leaving = broker.taps('消息');
  await broker.sees(/^聊天/);
  await office.practice('release');
  await leaving;
  await broker.taps('客户');
  // A wheel that turns for ever would be a fault.
  expect(handset.screen.now(wheelOf(broker).view).props.refreshing).toBe(false);
});
