import { createApp } from '../../app.ts';
import { day } from '../../calendar.ts';
import { askAs } from '../../testing/askAs.ts';

it('counts a key once, even if the broker sends it again', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const period = { personId: '1001', startTime: day(), endTime: day() };
  const counted = async () =>
    (await broker.get('/security/quantitativeReport/queryQuantitativeReportInfo', period)).result.keyAdded;
  const bring = (keyRemark: string) =>
    broker.post('/security/room/room/uploadRoomKey', {
      roomId: '100010',
      keyTypeEnum: 'PASSWORD',
      keyRemark,
    });
  await bring('1234');
  expect((await bring('1234')).status).toBe('C0000');
  expect(await counted()).toBe(1);
  await bring('5678');
  expect(await counted()).toBe(2);
});
