/*
 * Drives the customer list, the customer search and the customer tab through their visible texts
 * and checks them by the requests they cause. Each test opens a screen with `showScreen`, whose
 * `office` can force or hold an answer and lists what was asked. Another screen's change is played
 * by emitting `customerListRefresh`: without a page it refreshes in place, with `currentPage: 1`
 * it starts the list again.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { emit } from '../core/events';
import { APIS } from '../core/http/apis';
import { colors } from '../core/theme/theme';
import { showScreen } from '../testing/showScreen';

const user = userEvent.setup();
/**
 * Takes the last match, because a text such as a class name can stand on the page and again in a
 * sheet opened over it.
 */
const tap = async (text: string) => user.press((await screen.findAllByText(text)).at(-1)!);
const need = (name: string) => screen.findByRole('checkbox', { name });
/**
 * Each customer row has a button whose name begins with 拨打, so these buttons stand for the rows.
 */
const rows = () => screen.findAllByRole('button', { name: /^拨打/ });

it('keeps its filters when it is loaded again, and drops them with its class', async () => {
  const office = await showScreen('CustomerList');
  const lastQuery = () => office.lastQuery(APIS.pageOrderKiv);
  await user.press(await need('紧急需求'));
  await waitFor(async () => expect(await lastQuery()).toMatchObject({ orderRequirementTypeEnum: 'URGENCY' }));

  // The reload fails first, so the filter has to survive both the error view and the retry from
  // it.
  await office.force({ path: APIS.pageOrderKiv, http: 500 });
  await act(() => emit('customerListRefresh', { currentPage: 1, pageSize: 15 }));
  await tap('重新加载');
  await rows();
  expect(await lastQuery()).toMatchObject({ orderRequirementTypeEnum: 'URGENCY', pageSize: '15' });

  // No customer is urgent any more, but the broker must still be able to undo his choice.
  await office.force({ path: APIS.demandTypeData, result: { urgencyAmount: 0, priorityAmount: 0 } });
  // With a count of 0 the checkbox must stay as long as it is chosen, or the filter could not be
  // taken off.
  await act(() => emit('customerListRefresh'));
  await rows();
  await user.press(await need('紧急需求'));
  await waitFor(async () => expect(await lastQuery()).not.toHaveProperty('orderRequirementTypeEnum'));

  // This second filter is set only to be lost: changing the class from 跟进中 to 已成交 has to start
  // without it.
  await user.press(await need('优先需求'));
  await tap('跟进中');
  await tap('已成交');
  // `toEqual` matters here, as a filter left over from the old class would show up as an
  // additional key.
  await waitFor(async () =>
    expect(await lastQuery()).toEqual({
      orderFollowTypeEnum: 'DEAL',
      orderSortEnum: 'DEFAULT_SORT',
      currentPage: '1',
      pageSize: '15',
    }),
  );
  expect(screen.queryByRole('checkbox', { name: '优先需求' })).toBeNull();
});

it('marks "更多" as used while any choice in it filters', async () => {
  await showScreen('CustomerList');
  await tap('更多');
  // Some of the customers below are called so, too.
  await user.press((await screen.findAllByText('自拓客'))[0]);
  await tap('确定');
  // Pressing twice turns the urgent filter on and off again. The choice made under 更多 must keep
  // its colour through both, so the mark can't simply follow the last change.
  await user.press(await need('紧急需求'));
  await user.press(await need('紧急需求'));
  expect(screen.getByText('更多')).toHaveStyle({ color: colors.active });
});

it('doesn’t show 0 urgent customers when it couldn’t count them', async () => {
  const office = await showScreen('CustomerList');
  const urgent = await need('紧急需求');
  // A real number has to be there first, otherwise the dashes below would prove nothing about the
  // failed count.
  expect(urgent).toHaveTextContent(/^紧急需求 \d+ 个/);
  await office.force({ path: APIS.demandTypeData, http: 500 });
  await user.press(urgent);
  await waitFor(async () => expect(await need('紧急需求')).toHaveTextContent(/^紧急需求 -- 个/));
});

it('counts again what has changed while the last count was still on its way', async () => {
  const office = await showScreen('CustomerList');
  await need('紧急需求');
  const before = { urgencyAmount: 99, priorityAmount: 1 };
  // This count is held back and outdated by the time it arrives: it says 99, and the list is
  // refreshed twice meanwhile.
  await office.force({ path: APIS.demandTypeData, result: before, isHeld: true });
  for (const round of [2, 3]) {
    await act(() => emit('customerListRefresh'));
    // Each load asks for two pages, so there are 4 requests after the first refresh and 6 after
    // the second. Waiting for them makes sure that both refreshes have happened before the count
    // is released.
    await waitFor(async () => expect(await office.asked(APIS.pageOrderKiv)).toHaveLength(2 * round));
  }
  await office.release();
  const changed = await need('紧急需求');
  await waitFor(() => expect(changed).not.toHaveTextContent(/99/));
  // Three counts: the first one, the held one, and a single one that makes up for the refresh
  // during the wait.
  expect(await office.asked(APIS.demandTypeData)).toHaveLength(3);
});

it('leaves the broker where he is when a customer has changed', async () => {
  const office = await showScreen('CustomerList');
  const pages = async () => (await office.asked(APIS.pageOrderKiv)).map(({ query }) => query.currentPage);
  const [first] = await rows();
  // The second page is asked for without any scrolling, so two pages are loaded before the
  // refresh.
  await waitFor(async () => expect(await pages()).toEqual(['1', '2']));
  await act(() => emit('customerListRefresh'));
  // The very same row has to stay mounted during the refresh; an emptied list would throw the
  // broker back to the top.
  expect(first).toBeOnTheScreen();
  await waitFor(async () => expect(await pages()).toEqual(['1', '2', '1', '2']));

  // A new customer is on the first page, so the list starts again there.
  await office.force({ path: APIS.pageOrderKiv, isHeld: true });
  await act(() => emit('customerListRefresh', { currentPage: 1, pageSize: 15 }));
  // The answer is held, so the old rows must vanish before the new ones come.
  await waitFor(() => expect(screen.queryAllByRole('button', { name: /^拨打/ }).length).toBe(0));
  await office.release();
  await rows();
});

it('asks for nothing on behalf of a broker who may not see customers', async () => {
  const office = await showScreen('CustomerList', { as: '13800000002' });
  expect(await screen.findByText('您没有权限')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '返回' })).toBeOnTheScreen();
  // Checked after the refusal is on the screen, when the rights are known and a request would have
  // been made.
  expect(await office.asked(APIS.pageOrderKiv)).toEqual([]);
});

it('never calls a failed search an empty one', async () => {
  const office = await showScreen('CustomerSearch');
  await office.force({ path: APIS.pageOrderKiv, http: 0 });
  await user.paste(await screen.findByPlaceholderText(/^请输入客户姓名/), '南山');
  expect(await screen.findByText('重新加载')).toBeOnTheScreen();
  expect(screen.queryByText('暂无结果')).toBeNull();
  // One request means that the failure was shown at once, without silent retries.
  expect(await office.asked(APIS.pageOrderKiv)).toHaveLength(1);
  await tap('重新加载');
  expect((await rows()).length).toBeGreaterThan(0);

  // A customer was changed in a screen above the search.
  const asked = async () => (await office.asked(APIS.pageOrderKiv)).map(({ query }) => query.keyword);
  await act(() => emit('customerListRefresh'));
  // The three requests are the failed search, its retry and the refresh, all for the text that is
  // still in the box.
  await waitFor(async () => expect(await asked()).toEqual(['南山', '南山', '南山']));
});

it('loads customers again for a broker who comes back to their tab, not for one who leaves it', async () => {
  const office = await showScreen('TabHome', { params: { screen: 'CustomerList' } });
  await rows();
  // Counts first pages only, since one load of the list also asks for its second page.
  const loads = async () =>
    (await office.asked(APIS.pageOrderKiv)).filter(({ query }) => query.currentPage === '1');
  const before = (await loads()).length;
  for (const tab of ['首页', /消息/, '我的']) {
    await user.press(screen.getByRole('tab', { name: tab }));
    await office.release();
  }
  // Walking through three other tabs must cost no load; coming back below costs exactly one.
  expect(await loads()).toHaveLength(before);
  await user.press(screen.getByRole('tab', { name: '客户' }));
  await waitFor(async () => expect(await loads()).toHaveLength(before + 1));
});
