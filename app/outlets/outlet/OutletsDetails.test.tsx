/*
 * Tests the outlet page against a simulated server: which building it asks for, how its shared
 * areas are switched, and how its product list pages, recovers, filters and refreshes. Forced
 * answers must be set before the action that sends the request. Cases that need the very first
 * answer changed therefore start on another screen and push the outlet page afterwards.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { goBack, push } from '../../core/navigation/navigation';
import { showScreen } from '../../testing/showScreen';

const user = userEvent.setup();
const press = async (text: string) => user.press(await screen.findByText(text));

it('takes its building from its own record, even if the opener named another one', async () => {
  const office = await showScreen('OutletsDetails', {
    params: { detailsItem: { id: '802', gardenId: '802', buildingName: '别处' } },
  });
  expect(await screen.findByText('龙栖物业')).toBeOnTheScreen();
  expect(screen.queryByText('别处')).toBeNull();
  // The opener passed building 802, yet the request carries 1002 from the loaded record. The
  // opener's values only fill gaps.
  expect(await office.lastQuery(APIS.getGardenBasicKivDetail)).toMatchObject({
    gardenId: '1002',
    cityCode: 'SHENZHEN',
    requestType: '大厦详情接口',
  });
});

it('opens each of two meeting rooms', async () => {
  const office = await showScreen('Collect');
  // Both rooms share one name on purpose. A selection remembered by name would mark two tabs as
  // selected.
  const websiteShareAreaModelList = ['可容纳六人。', '可容纳二十人。'].map((directions) => ({
    nameDesc: '会议室',
    directions,
  }));
  // The forced record has no id, so the page has to go on with the id from its route.
  await office.force({ path: APIS.selectWebsiteById, result: { websiteShareAreaModelList } });
  await act(() => push('OutletsDetails', { detailsItem: { id: '801' } }));
  await screen.findByText('可容纳六人。');
  const rooms = { name: '会议室' };
  expect(screen.getAllByRole('tab', { ...rooms, selected: true })).toHaveLength(1);
  await user.press(screen.getAllByRole('tab', rooms)[1]);
  expect(await screen.findByText('可容纳二十人。')).toBeOnTheScreen();
  expect(screen.queryByText('可容纳六人。')).toBeNull();
});

it('loads a failed page of products again, and filters them by kind', async () => {
  const office = await showScreen('OutletsDetails', { params: { detailsItem: { id: '801' } } });
  await screen.findAllByText(/剩余数量/);
  const rows = () => screen.queryAllByText(/剩余数量/).length;
  expect(rows()).toBe(4);
  // The forced failure hits only the next page request, so the retry below gets a real answer.
  await office.force({ path: APIS.pageDetailData, http: 500 });
  await press('查看更多');
  await press('加载失败，点击重试');
  // The retry adds the page that failed and keeps the first: 4 rows grow to 8, then to 9 with the
  // last page, after which the button is gone.
  await waitFor(() => expect(rows()).toBe(8));
  await press('查看更多');
  await waitFor(() => expect(rows()).toBe(9));
  expect(screen.queryByText('查看更多')).toBeNull();

  await press('类型');
  await user.press(await screen.findByRole('radio', { name: '可定制(2)' }));
  await press('确定');
  // The filter starts the list afresh, and the 2 rows match the number in the option's label.
  await waitFor(() => expect(rows()).toBe(2));
  expect(screen.getAllByText('价格面议')).toHaveLength(2);
});

it('says why its products are missing, and never that there are none', async () => {
  const office = await showScreen('Collect');
  await office.force({ path: APIS.pageDetailData, http: 500 });
  await act(() => push('OutletsDetails', { detailsItem: { id: '801' } }));
  await press('重新加载');
  expect((await screen.findAllByText(/剩余数量/)).length).toBe(4);
  // A failed load must not look like an empty result.
  expect(screen.queryByText('暂无结果')).toBeNull();
});

it('shows the products as they are now when it is opened again', async () => {
  const office = await showScreen('Collect');
  // Queues one forced answer for each page, used up in the order given. The total is 10
  // throughout.
  const offers = async (...pages: number[][]) => {
    for (const ids of pages) {
      const items = ids.map((id) => ({ id: `${id}`, name: `产品${id}` }));
      await office.force({ path: APIS.pageDetailData, result: { items, recordCount: 10 } });
    }
  };
  const open = () => act(() => push('OutletsDetails', { detailsItem: { id: '801' } }));
  // Compares the whole list in order, so a repeated, stale or misplaced product fails too.
  const see = (...products: number[]) =>
    waitFor(() =>
      expect(screen.queryAllByText(/^产品/).map(({ children }) => children.join(''))).toEqual(
        products.map((id) => `产品${id}`),
      ),
    );

  await offers([1, 2, 3, 4], [5, 6, 7, 8]);
  await open();
  await see(1, 2, 3, 4);
  await press('查看更多');
  await see(1, 2, 3, 4, 5, 6, 7, 8);
  await act(() => goBack());

  // Between the visits products 2 and 7 disappear and 0 and 9 arrive, which shifts the pages.
  await offers([0, 1, 3, 4], [5, 6, 8, 9], [10, 11]);
  await open();
  // Both pages seen on the first visit are loaded again without a tap, so eight current products
  // appear. The third answer is left for the next tap.
  await see(0, 1, 3, 4, 5, 6, 8, 9);
  await press('查看更多');
  await see(0, 1, 3, 4, 5, 6, 8, 9, 10, 11);
});
