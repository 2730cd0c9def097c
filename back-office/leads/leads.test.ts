/*
 * Runs leads through the whole app: each test makes its own app, signs brokers in by phone number
 * with askAs, sends real requests and compares status codes and counts. The usual pattern is to
 * read a list, act on one of its leads, then read the list or the red points again. C0000 stands
 * for an accepted request, E0001 for one refused because of its content, and E0007 for a broker
 * who may not touch the lead. Later steps in a test rely on what earlier ones used up, so their
 * order matters.
 */
import type { VisitorRecord } from '../../app/domain/leads/visitors.ts';
import type { HomeRedPoints } from '../../app/domain/replies/brokers/workbench.ts';
import { createApp } from '../app.ts';
import { day } from '../calendar.ts';
import { askAs } from '../testing/askAs.ts';

const OWN = '/security/clue/clue/pageClue';
const STATUS = '/security/clue/clue/changeClueStatus';
const POOL = '/security/shareclue/shareclue/pageShareClue';
const TRANSFER = '/security/shareclue/shareclue/checkTransfer';
const PACKAGES = '/security/portproduct/clueManagement/selectPackageClueManagement';
/**
 * The path speaks of own leads, but the tests send the id of a pool lead as `clueId` here.
 */
const LOOK_UP = '/security/clue/clue/saveClueContactRecord';
const VISITORS = '/security/visitor/visitor/pageVisitor';
const SAVE = '/security/order/order/saveOrder';
const ALLOCATE = '/security/order/order/saveOrderForAutomaticAllocate';

type Broker = Awaited<ReturnType<typeof askAs>>;

/**
 * The form that the saves start from. A test spreads the id of the lead over it, or an empty
 * `customerName` when the form has to be refused.
 */
const customer = {
  customerName: '测试',
  gardens: [],
  orderContactSaveFormList: [{ orderContactEnum: 'CALLER', phone: '13900000001', major: true }],
};
/**
 * Takes `recordCount` and not the length of `items`, because `items` holds just one page.
 */
const countOf = async (broker: Broker, path: string, query = {}): Promise<number> =>
  (await broker.get(path, query)).result.recordCount;
const toDo = async (broker: Broker): Promise<HomeRedPoints> =>
  (await broker.get('/security/notify/notice/getHomeRedPoint')).result;

it('makes a customer of each kind of lead, and only once', async () => {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const first = async (path: string, query = {}) => (await broker.get(path, query)).result.items[0];
  const [{ clueManagementModelList }] = (await broker.get(PACKAGES)).result;
  // Unread, so that the red point can fall by one later; untagged, so that the tag expected below
  // cannot have been there before.
  const isNew = ({ read, visitorTagModels }: VisitorRecord) => !read && !visitorTagModels?.length;
  const { visitorId } = (await broker.get(VISITORS, { black: false })).result.items.find(isNew);
  const before = await toDo(broker);

  // The ids are gathered before anything is saved. That is why the first and the second entry of
  // the own list are two different leads here; after a save the list would have moved up.
  const sources: [path: string, source: object][] = [
    [STATUS, { clueId: (await first(OWN)).clueId, clueStatus: 'PERSONAL' }],
    [SAVE, { shareClueId: (await first(POOL)).id }],
    [SAVE, { clueManagementId: clueManagementModelList[0].id }],
    [SAVE, { visitorId }],
    [ALLOCATE, { clueId: (await broker.get(OWN)).result.items[1].clueId }],
  ];
  for (const [path, source] of sources) {
    expect((await broker.post(path, { ...customer, ...source })).status).toBe('C0000');
    // The same body once more: the lead was used up by the first request, so a second customer
    // from it is refused.
    expect((await broker.post(path, { ...customer, ...source })).status).toBe('E0001');
  }

  // Two of the five sources are own leads, sent to STATUS and to ALLOCATE, hence minus 2. One is a
  // package lead, hence minus 1.
  expect(await toDo(broker)).toMatchObject({
    clue: before.clue! - 2,
    notConnectClueManagements: before.notConnectClueManagements! - 1,
  });
  const { visitorTagModels } = (await broker.get('/security/visitor/visitor/getVisitorDetail', { visitorId }))
    .result;
  expect(visitorTagModels.map(({ name }: { name: string }) => name)).toContain('关联客户');
  expect((await toDo(broker)).visitor).toBe(before.visitor! - 1);

  // A refused customer leaves the lead as it is.
  const source = { clueId: (await first(OWN)).clueId };
  // `source` has no `clueStatus`. The answer branches off for INVALID alone, so this request still
  // goes on to saving a customer.
  expect((await broker.post(STATUS, { ...customer, ...source, customerName: '' })).status).toBe('E0001');
  // The same lead with a full form is accepted, which shows that the refusal before did not use it
  // up.
  expect((await broker.post(STATUS, { ...customer, ...source })).status).toBe('C0000');
});

it('moves a lead into the shared pool when its own broker has no use for it', async () => {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const [{ clueId }] = (await broker.get(OWN)).result.items;
  const counts = [await countOf(broker, OWN), await countOf(broker, POOL)];
  const invalid = { clueId, clueStatus: 'INVALID', orderInvalidReasonEnum: 'NO_NEED', remark: '已租' };
  // A remark of one blank counts as empty, because it is trimmed before the check.
  expect((await broker.post(STATUS, { ...invalid, remark: ' ' })).status).toBe('E0001');
  const other = await askAs(app, '13800000004');
  // The body is valid here, so the refusal can come only from the lead belonging to somebody else.
  expect((await other.post(STATUS, invalid)).status).toBe('E0007');
  expect((await broker.post(STATUS, invalid)).status).toBe('C0000');
  // The counts were taken before the two refused requests, so this also proves that those moved
  // nothing: exactly one lead left the own list and one entered the pool.
  expect([await countOf(broker, OWN), await countOf(broker, POOL)]).toEqual([counts[0] - 1, counts[1] + 1]);
});

it('shows ten numbers of the pool a day, and only to brokers with the right', async () => {
  const app = createApp();
  const [leader, other] = [await askAs(app, '13800000001'), await askAs(app, '13800000004')];
  const { items } = (await leader.get(POOL)).result;
  const lookUp = (broker: Broker, { id }: { id: string }) => broker.post(LOOK_UP, { clueId: id });
  expect((await lookUp(other, items[0])).status).toBe('E0007');
  expect((await other.get(TRANSFER, { id: items[0].id })).status).toBe('E0007');
  const statuses = [];
  // Waits for each answer before the next request, so that the eleventh is surely the one over the
  // limit.
  for (const lead of items.slice(0, 11)) statuses.push((await lookUp(leader, lead)).status);
  expect(statuses).toEqual([...Array(10).fill('C0000'), 'E0001']);
  // A number that he has seen today costs nothing more.
  expect((await lookUp(leader, items[3])).status).toBe('C0000');
  // The refused eleventh lead is not among those seen today, and the repeated look at `items[3]`
  // adds none.
  expect(await countOf(leader, POOL, { isViewToday: true })).toBe(10);
  await leader.post(SAVE, { ...customer, shareClueId: items[0].id });
  // A customer was just made of `items[0]`, one of the ten leads seen. That does not give its look
  // back: the day's ten stay used, and the eleventh number is still refused.
  expect((await lookUp(leader, items[10])).status).toBe('E0001');
  // Index 4 is the lead that openPool reserves. `items` was read before the save, so the positions
  // still fit.
  expect((await leader.get(TRANSFER, { id: items[4].id })).result).toBe(false);
});

it('has something for every filter and every state', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const { result: counts } = await broker.get('/security/shareclue/shareclue/getShareClueCount');
  // The answer has one group of counts for each filter; this flattens the groups into a single
  // list of numbers.
  const all = Object.values(counts as Record<string, Record<string, number>>).flatMap(Object.values);
  // The pool holds 301 leads. Shared out among seven values, that gives 43 for each, just above
  // this limit.
  expect(Math.min(...all)).toBeGreaterThan(40);
  const found = [
    await countOf(broker, OWN),
    await countOf(broker, VISITORS, { black: false }),
    await countOf(broker, POOL, { clueLevels: ['LEVEL_A_CLUE'], transferWays: ['OTHER', 'MANUAL_INVALID'] }),
  ];
  expect(Math.min(...found)).toBeGreaterThan(20);
  expect(await countOf(broker, OWN, { noAnswered: true })).toBeGreaterThan(5);
  expect(await countOf(broker, VISITORS, { black: true })).toBeGreaterThan(2);
});

it('counts as new only visitors whom their list shows at first', async () => {
  const broker = await askAs(createApp(), '13800000001');
  // The large page is there to get the visitors in one answer, since they are counted from `items`
  // below.
  const shown = { black: false, interactStartTime: `${day(-7)} 00:00:00`, pageSize: 99 };
  const visitors: VisitorRecord[] = (await broker.get(VISITORS, shown)).result.items;
  // The red point must agree with a count made by hand from the list, so a change to either rule
  // alone fails here.
  expect((await toDo(broker)).visitor).toBe(visitors.filter(({ read }) => !read).length);
});
