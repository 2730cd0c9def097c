import { createApp } from '../app.ts';
import { askAs } from '../testing/askAs.ts';

const PATH = '/security/followinfo/followinfo/';

it('keeps a recorded call to its maker until he shares it', async () => {
  const app = createApp();
  const [maker, other] = [await askAs(app, '13800000001'), await askAs(app, '13800000004')];
  const callsHeardBy = async (broker: typeof maker) => {
    const query = { roomId: '100009', followInfoEnum: 'FOLLOW_AUDIO' };
    const { result } = await broker.get(PATH + 'pageRoomFollowInfo', query);
    return result.items.map(({ id }: { id: string }) => id);
  };
  const share = (broker: typeof maker, id: string, shareAudio: boolean) =>
    broker.post(PATH + 'changeShareAudio', { id, shareAudio });

  const [call] = await callsHeardBy(maker);
  await share(maker, call, false);
  expect(await callsHeardBy(other)).not.toContain(call);
  expect((await share(other, call, true)).status).toBe('E0007');
  await share(maker, call, true);
  expect(await callsHeardBy(other)).toContain(call);
});
