/*
 * Walks through the house tab as a broker would and checks the outcome in two places: the last
 * query the office received, and the rows or messages on screen. Rent and sale houses come from
 * different paths, so a test names the one whose query it means.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { emit } from '../core/events';
import { goBack, push } from '../core/navigation/navigation';
import { showScreen } from '../testing/showScreen';

const RENT = '/security/room/room/pageRoom';
const SALE = '/security/room/saleRoom/pageSaleRoom';

const user = userEvent.setup();
/**
 * A text may be on screen more than once, for instance on a filter and in its open panel; the last
 * match is the one tapped.
 */
const tap = async (text: string) => user.press((await screen.findAllByText(text)).at(-1)!);
const openTab = () => showScreen('TabHome', { params: { screen: 'NewHouse' } });

it('shows only houses of the chosen tab, region and price', async () => {
  const office = await openTab();
  await tap('写字楼售');
  await tap('位置');
  await tap('南山区');
  await tap('确定');
  await tap('价格');
  await tap('3-4万');
  await tap('确定');

  await waitFor(async () =>
    expect(await office.lastQuery(SALE)).toMatchObject({ regionIds: ['102'], maxUnitPrice: '40000' }),
  );
  const rows = await screen.findAllByRole('button', { name: /平米/ });
  // The price may run from 30000 to 40000 inclusive: "3\d{4}" covers 30000 to 39999, and the upper
  // bound needs its own alternative. The place names stand for the chosen region.
  rows.forEach((row) => expect(row).toHaveTextContent(/(科技园|后海|前海|蛇口|西丽).*(3\d{4}|40000)元\/m²$/));
});

it('says why there are no houses, and loads again', async () => {
  const office = await openTab();
  await screen.findAllByText(/平米$/);

  await office.force({ path: RENT, result: { items: [], recordCount: 0, pageCount: 0 } });
  await act(() => emit('refreshHouseList'));
  expect(await screen.findByText('暂无结果')).toBeOnTheScreen();

  // This failure is used up by one request, so the tap on "重新加载" gets a normal answer again.
  await office.force({ path: RENT, http: 500 });
  await act(() => emit('refreshHouseList'));
  await tap('重新加载');
  expect(await screen.findAllByText(/平米$/)).not.toHaveLength(0);
});

it('reminds of old filters and clears the panels of every house list', async () => {
  const office = await openTab();
  await tap('业主直租');
  await tap('价格');
  await tap('50-80元');
  await tap('确定');
  await tap('写字楼售');
  await tap('一手代理');

  // The reminder of old filters is expected on coming back, so the test leaves the tab and
  // returns.
  await act(() => push('ClaimHouse'));
  await act(() => goBack());
  await tap('清除');
  await waitFor(async () => expect(await office.lastQuery(SALE)).not.toHaveProperty('primaryAgent'));
  expect(screen.queryByText('已使用上次筛选条件')).toBeNull();

  await tap('写字楼租');
  await waitFor(async () => expect(await office.lastQuery(RENT)).not.toHaveProperty('minUnitPrice'));
  // Clearing in the sale list has removed the price of the rent list too, but its "业主直租" survives,
  // and switching that off must not bring the reminder back.
  expect(await office.lastQuery(RENT)).toHaveProperty('directRent');
  await tap('业主直租');
  expect(screen.queryByText('已使用上次筛选条件')).toBeNull();
});
