/*
 * Drives `PagedList` against an office that is answered by hand, so that each test decides when
 * and in which order answers arrive. `list` draws the list in front or behind another screen,
 * `page` makes the answers, and `request` waits for a request by its number. What the list tells
 * the broker is collected in `toasts`. Many tests check the number of requests as well as the
 * rows, since one request too many is also a mistake.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { emit, listen } from '../../core/events';
import { answerByHand, type Asked } from '../../testing/answerByHand';
import { moveClock } from '../../testing/moveClock';
import { FrontContext } from '../page/front/useIsFront';
import { PagedList } from './PagedList';

let office: ReturnType<typeof answerByHand>;
let client: QueryClient;
/**
 * Filled by a single listener for the whole run. So it is emptied before each test, not replaced.
 */
const toasts: string[] = [];
listen('globalToastShow', ({ text }) => toasts.push(text));

// Fake timers must not reach the next test.
afterEach(() => jest.useRealTimers());
beforeEach(() => {
  office = answerByHand();
  toasts.length = 0;
  // A new client has no answers of an earlier test. Without retries a dropped request fails at
  // once and the numbers of the requests stay as expected; with an endless `gcTime` the cache
  // drops nothing by itself.
  client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
});

/**
 * Drawn again with the same client, it stays the same list, so `rerender` can change its
 * parameters or move it behind another screen and back.
 */
const list = (params: object = {}, isFront = true) => (
  <QueryClientProvider client={client}>
    <FrontContext value={isFront}>
      <PagedList
        url="/security/business/complaint/pageComplaintList"
        params={params as never}
        keyExtractor="id"
        renderItem={({ id }) => <Text>{id}</Text>}
      />
    </FrontContext>
  </QueryClientProvider>
);

/** One page of the rows "a1", "a2" and so on. */
function page(number: number, { total = 45, name = 'a', gone = 0 } = {}) {
  // `gone` is how many rows have vanished before this page, which moves the later ones up. With a
  // total of 44 and 1 gone, page 2 starts at 21 and has a22 to a41: a21 now belongs to page 1.
  const start = (number - 1) * 20 + gone;
  // The last page is short: of 45 rows, page 3 starts at 40 and gets 5, a41 to a45.
  const items = Array.from({ length: Math.min(20, total + gone - start) }, (_, i) => ({
    id: name + (start + i + 1),
  }));
  return { items, recordCount: total, pageCount: Math.ceil(total / 20) };
}

/**
 * Counts from 1 over the whole test, including requests that were dropped or never answered.
 */
const request = (count: number) => office.request(count);
/**
 * Finds the first native view of a type, for events that no text or label leads to.
 */
const native = (name: string) => screen.container.queryAll(({ type }) => type === name)[0];
const scrollTo = (y: number) =>
  fireEvent.scroll(native('RCTScrollView'), { nativeEvent: { contentOffset: { x: 0, y } } });

it('loads page after page to the end, and shows the count once', async () => {
  await render(list({ keyword: '', ids: [], owner: null, regionIds: ['1', '2'], minPrice: 0, mine: false }));
  const first = await request(1);
  // An empty text, an empty array and null are left out, while 0 and false are values and are sent
  // as text.
  expect(first.query).toEqual({ regionIds: ['1', '2'], minPrice: '0', mine: 'false', currentPage: '1' });
  await first.answer(page(1));

  await screen.findByText('a1');
  await scrollTo(1200);
  await (await request(2)).answer(page(2));
  await screen.findByText('a21');
  await scrollTo(3200);
  const last = await request(3);
  expect(last.query.currentPage).toBe('3');
  await last.answer(page(3));

  await screen.findByText('没有更多数据!');
  await scrollTo(3700);
  await screen.findByText('a45');
  // Scrolling on at the end of the 45 rows asks for no fourth page.
  expect(office.asked).toHaveLength(3);
  expect(toasts).toEqual(['共45条数据']);
});

it('ends at the first short page where the office counts neither rows nor pages', async () => {
  // Leaves out both counts. Page 1 has 20 rows and page 2 has 5, and those 5 are the only sign of
  // the end.
  const rowsOf = (number: number) => ({ items: page(number, { total: 25 }).items });
  await render(list());
  await (await request(1)).answer(rowsOf(1));
  await screen.findByText('a1');
  await scrollTo(1200);
  await (await request(2)).answer(rowsOf(2));
  await screen.findByText('没有更多数据!');
});

it('keeps what was found while the broker types on, but not for another word', async () => {
  await render(list({ keyword: '科' }));
  await (await request(1)).answer(page(1));
  await screen.findByText('a1');

  // The new word begins with the old one, so the old rows stay until the answer is there.
  await screen.rerender(list({ keyword: '科技' }));
  const more = await request(2);
  expect(screen.getByText('a1')).toBeOnTheScreen();
  await more.answer(page(1, { total: 0 }));
  await screen.findByText('暂无结果');

  // Going back to the first word asks the office again.
  await screen.rerender(list({ keyword: '科' }));
  await (await request(3)).answer(page(1));
  // This word doesn't continue the last one, so its rows must go even before the answer.
  await screen.rerender(list({ keyword: '南山' }));
  await request(4);
  expect(screen.queryByText('a1')).toBeNull();
});

// Each case has the text to expect, the parameters of the list and the first answer. An empty
// answer reads differently with `quit`, and different failures may share a text.
it.each([
  ['暂无结果', {}, (one: Asked) => one.answer(page(1, { total: 0 }))],
  ['房源被认领完啦', { quit: true }, (one: Asked) => one.answer(page(1, { total: 0 }))],
  ['您没有权限', {}, (one: Asked) => one.answer(null, 'E0007')],
  ['您没有权限', {}, (one: Asked) => one.answer(null, '', 403)],
  ['很不幸，您探索了一个未知领域', {}, (one: Asked) => one.answer(null, 'E0001')],
  ['当前网络异常点击重试', {}, (one: Asked) => one.answer(null, '', 500)],
  ['当前网络异常点击重试', {}, (one: Asked) => one.drop()],
])('says "%s" and loads again by a tap', async (text, params, answer) => {
  await render(list(params));
  await answer(await request(1));
  await userEvent.press(await screen.findByText(text));

  await screen.findByLabelText('加载中');
  await (await request(2)).answer(page(1));
  await screen.findByText('a1');
  expect(screen.queryByText(text)).toBeNull();
  // The one toast is the count of the second answer. What the list itself says in place of its
  // rows isn't told again.
  expect(toasts).toHaveLength(1);
});

it('loads again when the broker comes back to a list that had failed', async () => {
  await render(list());
  await (await request(1)).drop();
  await screen.findByText('当前网络异常点击重试');
  await screen.rerender(list({}, false));
  // Going behind another screen loads nothing; coming back does.
  expect(office.asked).toHaveLength(1);
  await screen.rerender(list());
  await (await request(2)).answer(page(1));
  await screen.findByText('a1');
});

it('shows the rows and the count of the latest answer only', async () => {
  await render(list({ keyword: 'a' }));
  const old = await request(1);
  await screen.rerender(list({ keyword: 'b' }));
  const latest = await request(2);
  await latest.answer(page(1, { total: 3, name: 'b' }));
  await screen.findByText('b3');

  // Comes after the answer for the newer word, and must change neither the rows nor the count.
  await old.answer(page(1));
  await act(async () => emit('listRefresh'));
  const before = await request(3);
  await act(async () => emit('listRefresh'));
  // The later of two refreshes is answered first. The earlier one, with d1, comes too late to
  // count.
  await (await request(4)).answer(page(1, { total: 2, name: 'c' }));
  await before.answer(page(1, { total: 1, name: 'd' }));

  await screen.findByText('c2');
  expect(screen.queryByText(/[abd]1/)).toBeNull();
  expect(toasts).toEqual(['共3条数据', '共2条数据']);
});

it('keeps its rows while a pulled list loads, and then shows only the first page', async () => {
  await render(list());
  await (await request(1)).answer(page(1));
  await screen.findByText('a1');
  await scrollTo(1200);
  await (await request(2)).answer(page(2));
  await screen.findByText('a21');
  await scrollTo(3200);
  // Stays open while the list is pulled. Its answer must not add page 3 to the new first page.
  const further = await request(3);

  await fireEvent(native('RCTRefreshControl'), 'refresh');
  const refreshed = await request(4);
  expect(refreshed.query.currentPage).toBe('1');
  expect(screen.getAllByText(/^a/)).not.toHaveLength(0);
  await further.answer(page(3));
  await refreshed.answer(page(1, { total: 2, name: 'b' }));

  await screen.findByText('b2');
  expect(screen.queryByText(/^a/)).toBeNull();
  // The pull has loaded page 1 alone, not the pages that had been read before.
  expect(office.asked).toHaveLength(4);
});

it('keeps the rows above a page that failed, and tries that page again when asked', async () => {
  await render(list());
  // Not every list says how many pages it has.
  await (await request(1)).answer({ ...page(1, { total: 25 }), pageCount: undefined });
  await screen.findByText('a1');
  await scrollTo(1200);
  await (await request(2)).drop();

  // The total of 25 against 20 rows was enough to ask for page 2. The tap repeats that page, and
  // the rows above it stay.
  await userEvent.press(await screen.findByText('加载失败，点击重试'));
  expect(screen.getAllByText(/^a/)).not.toHaveLength(0);
  const again = await request(3);
  expect(again.query.currentPage).toBe('2');
  await again.answer(page(2, { total: 25 }));
  await screen.findByText('没有更多数据!');
});

it("goes on without a word if it can't load what a shorter list has moved to an earlier page", async () => {
  await render(list());
  await (await request(1)).answer(page(1));
  await screen.findByText('a1');
  await scrollTo(1200);
  // The total has fallen from 45 to 44 and a21 has slipped to page 1, so page 1 is asked for once
  // more.
  await (await request(2)).answer(page(2, { total: 44, gone: 1 }));
  await screen.findByText('a22');
  const missing = await request(3);
  await scrollTo(3200);
  await missing.drop();
  await (await request(4)).answer(page(3, { total: 44, gone: 1 }));
  await scrollTo(3700);
  await screen.findByText('a45');
  // After the failed repeat of page 1 the list goes on with page 3, and a21 stays missing without
  // a toast.
  expect(office.asked.map(({ query }) => query.currentPage)).toEqual(['1', '2', '1', '3']);
  expect(toasts).toEqual(['共45条数据']);
});

it('reloads a list behind another screen when it comes to the front', async () => {
  await render(list({}, false));
  await (await request(1)).answer(page(1));
  await screen.findByText('a1');
  // Two refreshes behind another screen load nothing yet, and lead to one request when the list is
  // in front.
  await act(async () => emit('listRefresh'));
  await act(async () => emit('listRefresh'));
  expect(office.asked).toHaveLength(1);
  expect(toasts).toEqual([]);

  await screen.rerender(list({}, true));
  await (await request(2)).answer(page(1, { total: 1, name: 'b' }));
  await screen.findByText('b1');
  expect(office.asked).toHaveLength(2);
});

it('loads again on another day, keeps its rows until that has worked, and tells a failure once', async () => {
  // Months count from 0, so 11 is December.
  moveClock(new Date(2026, 11, 30, 18));
  await render(list());
  await (await request(1)).answer(page(1));
  await screen.findByText('a1');

  await act(async () => moveClock(new Date(2026, 11, 31, 8)));
  await (await request(2)).drop();
  await waitFor(() => expect(toasts).toEqual(['共45条数据', '连接服务器失败']));
  expect(screen.getByText('a1')).toBeOnTheScreen();
  // A minute later it tries again by itself. This failure is the second in a row and gets no
  // toast, unlike the one after the pull.
  await act(async () => moveClock(new Date(2026, 11, 31, 8, 1)));
  await (await request(3)).drop();
  await fireEvent(native('RCTRefreshControl'), 'refresh');
  await (await request(4)).drop();
  await act(async () => moveClock(new Date(2026, 11, 31, 8, 2)));
  // Success ends the row of failures, so the next one is told again. The new count of 2 isn't
  // told, as he didn't ask for it.
  await (await request(5)).answer(page(1, { total: 2, name: 'b' }));
  await screen.findByText('b2');

  await screen.rerender(list({}, false));
  await act(async () => moveClock(new Date(2027, 0, 7, 8)));
  // Even a week later, a list behind another screen waits until it is in front.
  expect(office.asked).toHaveLength(5);
  await screen.rerender(list());
  await (await request(6)).answer(null, 'E0001');
  await waitFor(() => expect(toasts).toContain('加载失败'));
  // For the first try, and because he pulled.
  expect(toasts).toEqual(['共45条数据', '连接服务器失败', '连接服务器失败', '加载失败']);
});

it('loads again without a word when the broker comes back after an hour', async () => {
  moveClock(new Date(2026, 11, 30, 9));
  await render(list());
  await (await request(1)).answer(page(1));
  await screen.findByText('a1');
  // The clock moves while the list is behind, so it is the return that finds the rows too old.
  const comesBackAt = async (hour: number, minute: number) => {
    await screen.rerender(list({}, false));
    moveClock(new Date(2026, 11, 30, hour, minute));
    await screen.rerender(list());
  };

  // The rows are from 9:00. After 59 minutes they are kept, and after 61 they are loaded again.
  await comesBackAt(9, 59);
  expect(office.asked).toHaveLength(1);
  await comesBackAt(10, 1);
  const again = await request(2);
  expect(screen.getByText('a1')).toBeOnTheScreen();
  await again.answer(page(1, { total: 2, name: 'b' }));
  await screen.findByText('b2');
  expect(toasts).toEqual(['共45条数据']);
});
