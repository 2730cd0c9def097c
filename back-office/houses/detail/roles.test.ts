/*
 * Checks through requests how bringing a key is counted and to whom the key belongs. Both tests
 * upload to the same house more than once, so each upload depends on what the one before it left
 * there.
 */
import { createApp } from '../../app.ts';
import { day } from '../../calendar.ts';
import { askAs } from '../../testing/askAs.ts';

const room = '/security/room/room/';

it('counts a key once, even if the broker sends it again or corrects it', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const period = { personId: '1001', startTime: day(), endTime: day() };
  const counted = async () =>
    (await broker.get('/security/quantitativeReport/queryQuantitativeReportInfo', period)).result.keyAdded;
  const bring = (keyRemark: string) =>
    broker.post(`${room}uploadRoomKey`, {
      roomId: '100004',
      keyTypeEnum: 'PASSWORD',
      keyRemark,
    });
  const before = await counted();
  await bring('1234');
  // Type and remark are unchanged, so the upload is accepted but changes nothing.
  expect((await bring('1234')).status).toBe('C0000');
  expect(await counted()).toBe(before + 1);
  // A new remark does change the house, yet the report counts no second key.
  await bring('5678');
  expect(await counted()).toBe(before + 1);
});

it('leaves a key to whoever brought it when his leader corrects it', async () => {
  const app = createApp();
  const leader = await askAs(app, '13800000001');
  const broker = await askAs(app, '13800000004');
  const bring = async (by: typeof broker, keyRemark: string) =>
    (await by.post(`${room}uploadRoomKey`, { roomId: '100001', keyTypeEnum: 'KEY', keyRemark })).status;
  // The array runs the uploads one after the other. The broker must come first, since the first to
  // bring a key keeps it.
  expect([await bring(broker, 'DCFB001'), await bring(leader, 'DCFB002')]).toEqual(['C0000', 'C0000']);
  const { result } = await leader.get(`${room}getRoomKivDetail`, { roomId: '100001' });
  // The maintainer comes from the house's `keyOperatorId`, which is still the broker's after the
  // leader's correction.
  expect(result.dutyMaintainerVOS).toEqual([{ maintainerId: '1004' }]);
});
