/*
 * Drives the outlet list screen through its filters and its search, with the server's last
 * received query as the main evidence. The first case follows the place filter from region to
 * area, the second the change between filters and a found brand, and the third the recent searches
 * that two screens keep under one storage key. Queries are polled with waitFor, because a tap only
 * starts a request.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { goBack, navigationRef, push } from '../../core/navigation/navigation';
import { storage } from '../../core/storage/storage';
import { showScreen } from '../../testing/showScreen';

const user = userEvent.setup();
const press = async (text: string | RegExp) => user.press(await screen.findByText(text));
const typeName = async (name: string) =>
  user.type(await screen.findByPlaceholderText('请输入楼盘名/网点名/品牌名'), name);

// The last case compares the whole stored list, so searches left by an earlier case would break
// it.
beforeEach(() => storage.remove({ key: 'ouHiDa1001' }));

it('applies a region at once, and then one of its areas with a count', async () => {
  const office = await showScreen('OutletsList');
  await screen.findByText('共找到17个网点');
  await press('位置');
  await press('南山区');
  await waitFor(async () =>
    expect(await office.lastQuery(APIS.pageKivWebsite)).toMatchObject({ regionId: '102' }),
  );
  await press('后海 (1)');
  expect(await screen.findByText('共找到1个网点')).toBeOnTheScreen();
  // A region can still be narrowed to an area, so its own count stays hidden and only the area's
  // count appears.
  expect(screen.queryByText('共找到7个网点')).toBeNull();
});

it('lists the outlets of a searched brand without the earlier filters, until the search is cancelled', async () => {
  const office = await showScreen('OutletsList');
  const asked = async () => office.lastQuery(APIS.pageKivWebsite);
  await press('更多');
  await press('Velmora价');
  await press('确定');
  await waitFor(async () => expect(await asked()).toMatchObject({ vmrUnitPrice: 'true' }));

  await typeName('栖云');
  await press('栖云办公');
  // The brand replaces the price filter rather than adding to it. The flag is sent even when off,
  // and the query holds it as text.
  await waitFor(async () => expect(await asked()).toMatchObject({ brandId: '851', vmrUnitPrice: 'false' }));
  expect(screen.queryByText('位置')).toBeNull();

  // Clearing the box reopens the search; only 取消 leaves it and drops the brand.
  await user.press(screen.getByRole('button', { name: '清空输入' }));
  expect(await screen.findByText('最近搜索')).toBeOnTheScreen();
  await press('取消');
  expect(await screen.findByText('位置')).toBeOnTheScreen();
  await waitFor(async () => expect(await asked()).not.toHaveProperty('brandId'));
});

it('shares its last searches with the search that only opens outlets', async () => {
  await showScreen('OutletsList');
  await typeName('栖云');
  await press('栖云办公');
  await act(() => push('OutletsSeaList'));
  await typeName('砚山');
  await press('砚山金融大厦');
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'OutletsDetails',
      params: { detailsItem: { id: '802' } },
    }),
  );
  await act(goBack);
  await user.press(await screen.findByRole('button', { name: '清空输入' }));
  expect(await screen.findByText('最近搜索')).toBeOnTheScreen();
  expect(screen.queryByText('栖云办公')).toBeNull();
  // The newest choice comes first: outlet 802 was picked after brand 851.
  expect(await storage.load({ key: 'ouHiDa1001' })).toMatchObject([
    { value: '802', type: 'WEBSITE' },
    { value: '851', type: 'BRAND' },
  ]);
});
