/*
 * Runs `withRequest` around a small component, with answers prepared by a practice office, and
 * checks both what is shown and what was sent. Forced answers are used up in the order in which
 * they were given, so each test lists them in the order of its requests.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { APIS } from '../../core/http/apis';
import { httpSetup } from '../../core/http/client';
import { setConfigParams } from '../../start-up/environment';
import { practiceOffice } from '../../testing/practiceOffice';
import { ThemedList } from './ThemedList';
import { type RequestProps, withRequest } from './withRequest';

type Row = { name: string };

/**
 * The second text shows loaded rows against the count, and pressing it asks for the next page, as
 * `replace` is false.
 */
function Teams({ onInitRequest, onRequest, ...list }: RequestProps<Row>) {
  return (
    <>
      <Text onPress={() => onInitRequest({ keyword: '甲', city: '' })}>查询</Text>
      <Text onPress={() => onRequest({}, false)}>{`${list.dataSource.length}/${list.recordCount}`}</Text>
      <ThemedList {...list} renderItem={({ item }) => <Text>{item.name}</Text>} onRefresh={onInitRequest} />
    </>
  );
}

const names = (...list: string[]) => list.map((name) => ({ name }));

beforeEach(() => {
  setConfigParams();
  httpSetup.initInterceptors();
});

// A bare list is counted itself, a page brings its own count, and a single record becomes one row
// with a count of 0.
it.each([
  ['a bare list', names('甲', '乙'), '2/2'],
  ['a page', { items: names('甲'), recordCount: 25, pageCount: 2 }, '1/25'],
  ['a single record', { name: '甲' }, '1/0'],
])('reads %s', async (_, result, count) => {
  const office = practiceOffice();
  await office.force({ path: APIS.queryKeyTypeEnum, result });
  await show(withRequest(APIS.queryKeyTypeEnum, 'get', true)(Teams));
  await screen.findByText(count);
  await screen.findByText('甲');
});

it('loads when it is told to, shows a failure and adds further pages', async () => {
  const office = practiceOffice();
  await office.force({ path: APIS.queryKeyTypeEnum, status: 'E0001' });
  await office.force({
    path: APIS.queryKeyTypeEnum,
    result: { items: names('甲'), recordCount: 2, pageCount: 2 },
  });
  await office.force({
    path: APIS.queryKeyTypeEnum,
    result: { items: names('乙'), recordCount: 2, pageCount: 2 },
  });
  await show(withRequest(APIS.queryKeyTypeEnum, 'post')(Teams));
  // Without `loadAtOnce` no fields are set, so the query stays disabled until the first press.
  expect(await office.asked(APIS.queryKeyTypeEnum)).toEqual([]);

  await userEvent.press(screen.getByText('查询'));
  await userEvent.press(await screen.findByText('重新加载'));
  await userEvent.press(await screen.findByText('1/2'));
  await screen.findByText('2/2');
  // The retry passes no fields, so the keyword is gone from the second body. The next page keeps
  // those fields and only raises `currentPage`.
  expect((await office.asked(APIS.queryKeyTypeEnum)).map(({ body }) => body)).toEqual([
    { keyword: '甲', currentPage: 1 },
    { currentPage: 1 },
    { currentPage: 2 },
  ]);
});

/**
 * A new client for each render keeps cached rows out of the next test, and without retries the
 * failure shows at once.
 */
const show = (List: React.ComponentType) =>
  render(
    <QueryClientProvider
      client={new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } })}
    >
      <List />
    </QueryClientProvider>,
  );
