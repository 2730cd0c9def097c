/*
 * Checks who can hear a recorded call, and that claiming a house neither loses nor doubles its
 * follow-ups. Requests go through the app as signed-in brokers, while an office opened directly
 * serves to look into the books. The first test takes a call's id from that office and uses it in
 * the app, so both must invent the same rows.
 */
import type { RoomFollowRecord } from '../../app/domain/houses/roomFollows.ts';
import { createApp } from '../app.ts';
import { openOffice } from '../office.ts';
import { askAs } from '../testing/askAs.ts';
import { followUpsOf } from './books.ts';

const PATH = '/security/followinfo/followinfo/';

it('keeps a recorded call to its maker until he shares it', async () => {
  const app = createApp();
  const [maker, other] = [await askAs(app, '13800000001'), await askAs(app, '13800000004')];
  const office = openOffice();
  // `1001` has to be the id of the broker signed in as `maker`, or his own change would be
  // refused.
  const isHisCall = ({ audioFileUrl, createOperatorId }: RoomFollowRecord) =>
    !!audioFileUrl && createOperatorId === '1001';
  const { roomId } = office.houses.list.find((house) => followUpsOf(office, house.roomId).some(isHisCall))!;
  const call = followUpsOf(office, roomId).find(isHisCall)!.id;
  const callsHeardBy = async (broker: typeof maker) => {
    const query = { roomId, followInfoEnum: 'FOLLOW_AUDIO' };
    const { result } = await broker.get(PATH + 'pageRoomFollowInfo', query);
    return result.items.map(({ id }: { id: string }) => id);
  };
  const share = (broker: typeof maker, id: string, shareAudio: boolean) =>
    broker.post(PATH + 'changeShareAudio', { id, shareAudio });

  // Besides checking the start, this request fills `written` in the app. Without it
  // `changeShareAudio` would not find the row.
  expect(await callsHeardBy(maker)).toContain(call);
  await share(maker, call, false);
  expect(await callsHeardBy(other)).not.toContain(call);
  // `E0007` shows that the row was found and belongs to somebody else; an unknown id gives
  // `E0001`.
  expect((await share(other, call, true)).status).toBe('E0007');
  await share(maker, call, true);
  expect(await callsHeardBy(other)).toContain(call);
});

it('tells nothing from before a house came in, and keeps the rest when it is claimed', async () => {
  const office = openOffice();
  const tooOld = office.houses.list.flatMap(({ roomId, expandTime }) =>
    followUpsOf(office, roomId).filter(({ createTime }) => createTime! < expandTime),
  );
  // Compares with an empty list, not a count, so a failure prints the rows that are too old.
  expect(tooOld).toEqual([]);

  const broker = await askAs(createApp(), '13800000001');
  const longUntouched = { claimRoomTypeEnum: 'RENT', pageSize: 5 };
  const { items } = (await broker.get('/security/room/claimRoom/pageClaimRoom', longUntouched)).result;
  const ids: string[] = [];
  for (const { roomId } of items) {
    await broker.post('/security/room/claimRoom/claimRoom', { claimRoomTypeEnum: 'RENT', id: roomId });
    await broker.post(PATH + 'saveRoomFollowInfo', { roomId, followInfo: '已联系业主' });
    const { result } = await broker.get(PATH + 'pageRoomFollowInfo', { roomId, pageSize: 99 });
    ids.push(...result.items.map(({ id }: { id: string }) => id));
  }
  // For 5 houses this asks for at least 11 rows. The loop itself writes only 5, so invented ones
  // must have outlived the claim.
  expect(ids.length).toBeGreaterThan(items.length * 2);
  // No id may appear twice, neither within a house nor between two.
  expect(new Set(ids).size).toBe(ids.length);
});
