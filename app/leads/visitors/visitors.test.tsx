/*
 * Runs the visitor screens through real navigation and checks what the broker sees, which route is
 * on top and what was asked of the server. The object returned by showScreen controls the answers:
 * they can be forced, held back until release, or lost. That makes the states between a tap and
 * its answer visible to the tests.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { navigate, navigationRef, push } from '../../core/navigation/navigation';
import { showScreen } from '../../testing/showScreen';
import { lastWeek, periodQuery } from './lists/visitorPeriod';

const user = userEvent.setup();
/**
 * Reads the route anew on each call, so that waitFor can poll it.
 */
const top = () => navigationRef.getCurrentRoute();
/**
 * Asks for the same default period as the list, so the results can be compared with what is on
 * screen.
 */
const visitorsIn = async (black: boolean) => {
  const { items } = await get(APIS.pageVisitor, { black, ...periodQuery(lastWeek(Date.now())) });
  return items;
};

it('hands a visitor over in the words of the customer form', async () => {
  await showScreen('VisitorList');
  // A visitor with neither businessSegments nor tags, so the order data expected below cannot have
  // come from those fields.
  const [visitor] = (await visitorsIn(false)).filter(
    ({ businessSegments, visitorTagModels }) => !businessSegments && !visitorTagModels?.length,
  );
  // Several rows may carry the same name, so the first match is taken.
  await user.press((await screen.findAllByRole('button', { name: visitor.visitorName }))[0]);
  await waitFor(() => expect(top()?.name).toBe('VisitorDetail'));
  expect(top()?.params).toMatchObject({
    orderData: {
      visitorId: visitor.visitorId,
      businessSegmentsEnum: 'LEASE',
      businessSegmentsEnumDesc: '租赁',
      requirementTypeEnum: 'GARDEN',
      requirementTypeEnumDesc: '写字楼',
    },
  });
});

it('blocks several visitors at once, after a question, and then closes', async () => {
  const office = await showScreen('VisitorList');
  await screen.findAllByText(/次互动$/);
  const blackBefore = (await visitorsIn(true)).length;
  await user.press(screen.getByText('批量操作'));
  // The title of BatchList while nothing is ticked, so finding it means that the page has opened.
  await screen.findByText('请选择访客');
  const rows = await screen.findAllByRole('checkbox');
  await user.press(rows[0]);
  await user.press(rows[1]);
  await screen.findByText('已选择2个');

  const refusal = { path: APIS.addBlackList, result: false, message: '今日已达上限' };
  await office.force(refusal);
  // The first round meets the forced refusal and the second goes through. The two ticks must
  // survive both: after the refusal for another try, and after the success until the page closes.
  for (const outcome of ['今日已达上限', '加入黑名单成功']) {
    await user.press(await screen.findByText('加入黑名单'));
    await user.press(await screen.findByText('确认'));
    await screen.findByText(outcome);
    await screen.findByText('已选择2个');
  }
  await waitFor(() => expect(top()?.name).toBe('VisitorList'));
  // Compared with the count from before, so the test does not depend on how many visitors were
  // blocked already.
  expect(await visitorsIn(true)).toHaveLength(blackBefore + 2);
});

it('turns a refused tag back, and keeps the name typed for a new one', async () => {
  const office = await showScreen('SettingTag', { params: { visitorId: ['700002'], single: true } });
  const tag = await screen.findByRole('button', { name: '待联系' });
  // The name of an existing tag, so saving it is refused and the text stays in the field for the
  // last check.
  await user.type(screen.getByPlaceholderText('请输入标签内容'), '待联系');
  await user.press(screen.getByRole('button', { name: '保存' }));
  await screen.findByText('已有相同的标签');

  const refusal = { status: 'E0001', message: '稍后再试' };
  // Holding the answer back gives time to see the tag selected before the server has replied.
  await office.force({ path: APIS.bindVisitorTag, ...refusal, isHeld: true });
  await user.press(tag);
  expect(tag).toBeSelected();
  await office.release();
  await screen.findByText('稍后再试');
  // The refusal has to undo the early selection.
  expect(tag).not.toBeSelected();
  expect(screen.getByDisplayValue('待联系')).toBeOnTheScreen();
});

it('finds out whether a tag was set when the answer is lost, so that no second tap removes it', async () => {
  // Starting from another screen gives the tag screen somewhere to return to, and the return shows
  // that the tag counts as set.
  const office = await showScreen('Setting');
  await act(async () => push('SettingTag', { visitorId: ['700002'], single: true }));
  await office.force({ path: APIS.bindVisitorTag, isLost: true });
  await user.press(await screen.findByRole('button', { name: '待联系' }));
  await waitFor(() => expect(top()?.name).toBe('Setting'));
  // The lost answer must not surface as a network error either.
  expect(screen.queryByText(/网络/)).toBeNull();
});

it('asks before a typed tag is lost, but not when another one is set instead', async () => {
  await showScreen('Setting');
  await act(async () => push('SettingTag', { visitorId: ['700002'], single: true }));
  await user.type(screen.getByPlaceholderText('请输入标签内容'), '周末看房');
  // Leaving with typed text brings up a question, and cancelling it keeps both the screen and the
  // text.
  await act(async () => navigate('Setting'));
  await user.press(await screen.findByText('取消'));
  expect(screen.getByDisplayValue('周末看房')).toBeOnTheScreen();

  // Setting an existing tag closes the screen although the field still holds text.
  await user.press(await screen.findByRole('button', { name: '待联系' }));
  await waitFor(() => expect(top()?.name).toBe('Setting'));
});

it('never shows a tag that was just set as one to set', async () => {
  const office = await showScreen('Setting');
  const open = () => act(async () => push('SettingTag', { visitorId: ['700002'], single: true }));
  await open();
  await user.press(await screen.findByRole('button', { name: '待联系' }));
  await waitFor(() => expect(top()?.name).toBe('Setting'));
  // With the tag list held back on the second visit, the screen has to manage without a fresh
  // answer. It may leave the tag out or show it selected, but not offer it as unselected.
  await office.force({ path: APIS.selectPersonVisitorTagList, isHeld: true });
  await open();
  expect(screen.queryByRole('button', { name: '待联系', selected: false })).toBeNull();
  await office.release();
  expect(await screen.findByRole('button', { name: '待联系' })).toBeSelected();
});

it('asks for no name when "save" is tapped after a tag that is being set', async () => {
  const office = await showScreen('SettingTag', { params: { visitorId: ['700002'], single: true } });
  // Keeps the tag request pending, so "save" is tapped while it is still under way and the field
  // is empty.
  await office.force({ path: APIS.bindVisitorTag, isHeld: true });
  await user.press(await screen.findByRole('button', { name: '待联系' }));
  await user.press(screen.getByRole('button', { name: '保存' }));
  expect(screen.queryByText('请输入标签')).toBeNull();
});

it('loads the tab that opens, and not the one that is left', async () => {
  const office = await showScreen('VisitorDetail', {
    params: { visitorId: '700002', orderData: { visitorId: '700002' } },
  });
  // Counts the requests so far, the interactions first and the follow-ups second.
  const asked = async () =>
    Promise.all(
      [APIS.interactionVisitorPage, APIS.selectVisitorFollowList].map(
        async (path) => (await office.asked(path)).length,
      ),
    );
  await user.press(await screen.findByRole('tab', { name: '跟进记录' }));
  // Both lists were loaded once with the page, so opening the second tab makes it 1 and 2. Going
  // back then raises only the first.
  await waitFor(async () => expect(await asked()).toEqual([1, 2]));
  await user.press(screen.getByRole('tab', { name: '互动历史' }));
  await waitFor(async () => expect(await asked()).toEqual([2, 2]));
});
