import { test } from './test.ts';

test('turns the pictures of a house, and the page around them stays', async ({ broker }) => {
  await broker.opens('HouseDetails', { roomId: '100002', pageType: 'house' });
  await broker.sees(/^1\/\d+$/);
  // A thumb moves down a little, too.
  await broker.swipes('查看第1张', -200, 20);
  await broker.sees(/^2\/\d+$/);
});
