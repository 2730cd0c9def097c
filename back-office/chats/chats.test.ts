/*
 * Plays brokers and their customers against the whole app: messages and phrases, new chats, links
 * to customers, and the houses that a chat can show. Most checks read the state back through
 * `/chat/exchange` with an empty list of changes, which alters nothing. The last test looks at the
 * lists of favourites instead.
 */
import { createApp } from '../app.ts';
import { askAs, practice } from '../testing/askAs.ts';

const EXCHANGE = '/chat/exchange';
const SUMMARY = '/security/im/getRoomDetailByRoomId';

it('adds a message once though it arrives twice, and keeps the chats of brokers apart', async () => {
  const app = createApp();
  // The first and the fourth broker, who both have chats from the start; empty books would prove
  // little.
  const [broker, other] = [await askAs(app, '13800000001'), await askAs(app, '13800000004')];
  const say = { kind: 'say', imUserId: 'S-U-1001', message: { id: 'm1', time: 1, text: '在的' } };
  const keep = { kind: 'keep', phrase: { id: 'p1', content: '稍等' } };
  await broker.post(EXCHANGE, { changes: [say, keep] });
  // Sends the same two changes again, as a phone may that got no answer, and a third one that
  // marks the chat as read.
  const { result } = await broker.post(EXCHANGE, {
    changes: [say, keep, { kind: 'read', imUserId: 'S-U-1001', last: 'm1' }],
  });

  const [first] = result.conversations;
  expect(first).toMatchObject({ imUserId: 'S-U-1001', unreadCount: 0 });
  // The change doesn't say whose message it is: `isOwn` is added when it is applied.
  expect(first.messages.filter(({ id }: { id: string }) => id === 'm1')).toEqual([
    { ...say.message, isOwn: true },
  ]);
  expect(result.phrases.filter(({ id }: { id: string }) => id === 'p1')).toHaveLength(1);
  const others = (await other.post(EXCHANGE, { changes: [] })).result;
  // Searches the other broker's whole state as text, so the message would be found wherever it had
  // ended up.
  expect(JSON.stringify(others)).not.toContain('m1');
});

it('lets customers write, also new ones', async () => {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  // Neither `phone` nor `imUserId` is given: the message reaches the broker of this test, from
  // somebody new.
  const { imUserId, title } = await practice(app, 'POST', 'act', { what: 'writeInChat', text: '有人吗' });
  await practice(app, 'POST', 'act', { what: 'writeInChat', text: '在吗', imUserId });
  const { conversations } = (await broker.post(EXCHANGE, { changes: [] })).result;
  // The new chat comes first, and both messages are unread. The title is the nickname because a
  // stranger has no remark.
  expect(conversations[0]).toMatchObject({ imUserId, nickname: title, unreadCount: 2 });
});

it('keeps the customer to whom a chat belongs, also if a newer one has the same number', async () => {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const enter = async () => {
    // Every customer entered here has this same number, so only the order of entry tells them
    // apart.
    const contact = { orderContactEnum: 'CALLER', phone: '13900000002', major: true };
    const customer = { customerName: '测试', gardens: [], orderContactSaveFormList: [contact] };
    return (await broker.post('/security/order/order/saveOrder', customer)).result;
  };
  // Asks for the link and then reads which customer the chat has, since the first request returns
  // nothing itself.
  const link = async (phones: string) => {
    await broker.post('/security/im/updateImByAgentAndUserId', { userId: 'S-U-1001', phones });
    const { conversations } = (await broker.post(EXCHANGE, { changes: [] })).result;
    return conversations.find(({ imUserId }: { imUserId: string }) => imUserId === 'S-U-1001').orderId;
  };
  const first = await enter();
  expect(await link('13900000002')).toBe(first);
  // A second customer with the number is now the newest match, yet the chat must stay with the
  // first.
  await enter();
  expect(await link('13900000002')).toBe(first);
  // Customer 600002 has another number. The linked customer is then not among the matches, so the
  // chat moves.
  const { result: other } = await broker.get('/security/order/order/getOrderDetail', { orderId: '600002' });
  expect(await link(other.customerNumber)).toBe('600002');
});

it('finds all houses that are asked for, in their order, by either id', async () => {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const idsOf = async (query: object) =>
    (await broker.get(SUMMARY, query)).result.map(({ extranetId }: { extranetId: string }) => extranetId);
  const rent = { gardenLeaseTypeEnum: 'RENT' };
  // `100001` is a house's inner id and `9100003` an outer one. Both are found, the answer names
  // the outer ones, and `nobody` is left out without an error.
  expect(await idsOf({ ...rent, roomIds: ['9100003', '100001', 'nobody', '9100002'] })).toEqual([
    '9100003',
    '9100001',
    '9100002',
  ]);
  expect(await idsOf({ gardenLeaseTypeEnum: 'SHARE', roomIds: ['8011'] })).toEqual(['88011']);
  expect(await idsOf({ websiteSearchTypeEnum: 'WEBSITE', roomIds: ['9801'] })).toEqual(['9801']);
  expect(await idsOf({ websiteSearchTypeEnum: 'GARDEN', roomIds: ['71001'] })).toEqual(['71001']);
  // The other way round: an outer id is turned into the inner one.
  const { result } = await broker.post('/security/im/IdTransForm', { ...rent, roomIds: ['9100003'] });
  expect(result).toEqual([{ id: '100003' }]);
});

it('has favourites of every kind, on the market and off it', async () => {
  const broker = await askAs(createApp(), '13800000001');
  // The shared offices are asked for without a land type; rents and sales are checked for offices
  // and for shops.
  const lists = [
    ['/security/collect/collect/pageRoomCollectForRoom', 'BUILDING'],
    ['/security/collect/sale/pageSaleRoomCollect', 'BUILDING'],
    ['/security/shareRoom/shareOffice/pageShareRoomCollect', undefined],
    ['/security/collect/collect/pageRoomCollectForRoom', 'SHOP'],
    ['/security/collect/sale/pageSaleRoomCollect', 'SHOP'],
  ] as const;
  for (const [path, landTypeEnum] of lists) {
    const { items } = (await broker.get(path, { landTypeEnum, pageSize: 100 })).result;
    // Only one page is read, hence the size of 100: houses of both states have to be on it.
    const states = items.map((row: any) => row.extranetRoomStatus);
    expect(states).toContain('DISABLED');
    expect(states).toContain('ENABLED');
  }
});
