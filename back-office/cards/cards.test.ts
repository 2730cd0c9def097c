/*
 * Goes through the app as a signed-in broker to check who may write on a card and who has one.
 * Each test creates its own app.
 */
import { createApp } from '../app.ts';
import { askAs, practice, signIn } from '../testing/askAs.ts';

const CARD = '/security/personal/selectWechatCard';

it('lets a broker write on his own card only, and shows it from then on', async () => {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const texts = { businessAreaName: '前海', personalQuotations: '随时带看' };
  const write = (personId: string) =>
    broker.post('/security/personal/editWechatCard', { personId, ...texts });

  expect((await write('1004')).status).not.toBe('C0000');
  // Reads the card of the broker whom the refused write named. His texts are empty from the start,
  // so any trace of it would show.
  expect((await broker.get(CARD, { id: '50104' })).result.businessAreaName).toBe('');
  expect((await write('1001')).result).toBe(true);
  expect((await broker.get(CARD, { id: '50101' })).result).toMatchObject({
    ...texts,
    personAlias: '商办知行',
  });
});

it('gives a broker whose account was just approved a card, too', async () => {
  const app = createApp();
  await signIn(app, '13911112222');
  await practice(app, 'POST', 'act', { what: 'approveApplication', phone: '13911112222' });
  const { get } = await askAs(app, '13911112222');
  // The short id of a new account isn't known beforehand, so it is read from his own data.
  const { result: person } = await get('/security/personal/pickPersonInfo');
  expect((await get(CARD, { id: person.shortId })).result).toMatchObject({ phone: '13911112222' });
});
