import { test } from './test.ts';

test('confirms a typed price above the keyboard, with the first tap', async ({ broker }) => {
  await broker.taps('房源');
  await broker.taps('价格');
  await broker.types('最低', '100');
  await broker.taps('确定');
  await broker.seesNoMore('确定');
  await broker.sees('100元以上');
});

test('reads what he types, however long it gets, and sends it with one tap', async ({ broker }) => {
  // Android's own lists follow the text, and nobody plays them here.
  test.skip(broker.handset.system === 'android');
  await broker.opens('FeedbackForm');
  await broker.taps('功能缺陷');
  for (const length of [20, 100, 200, 280]) {
    await broker.types('留言', '字'.repeat(length));
    await broker.sees(`${length}/300`);
  }
  await broker.taps('提交');
  await broker.sees('提交成功，谢谢反馈~');
});
