import { test } from './test.ts';

test('keeps a poster in the album', async ({ broker }) => {
  const { photoUrl } = await broker.office.asks('/security/personal/pickPersonInfo');
  await broker.opens('PosterView', { score: { uri: photoUrl, id: '1' } });
  await broker.taps('分享');
  // A question of the phone covers the app, and leaves the sheet as it is.
  broker.handset.turnApp('inactive');
  broker.handset.turnApp('active');
  await broker.waits();
  await broker.taps('保存相册');
  await broker.sees('已保存到系统相册');
});
