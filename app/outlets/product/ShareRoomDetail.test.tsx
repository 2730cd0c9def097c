/*
 * Runs the product page through showScreen and checks what the broker sees as well as what is
 * asked of the server. Answers are forced per path where a test needs a failure or certain values,
 * and this has to happen before the page is pushed.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { goBack, push } from '../../core/navigation/navigation';
import { showScreen } from '../../testing/showScreen';

const user = userEvent.setup();
/**
 * Waits for the text to appear, and fails if several elements carry it.
 */
const press = async (text: string) => user.press(await screen.findByText(text));
const star = (name: string) => screen.findByRole('button', { name });

it('looks up the number of a contact who has none in the record, and says before how many are left', async () => {
  const office = await showScreen('ShareRoomDetail', { params: { shareRoomId: '8011' } });
  await press('咨询房源');
  expect(await screen.findByText(/今日还可查看/)).toHaveTextContent(/50 套房源小号号码 20 套房源真实号码/);
  // The text occurs more than once, so the last one is pressed.
  await user.press(screen.getAllByText('业主小号').at(-1)!);
  expect(await screen.findByText(/^170\d{8}/)).toBeOnTheScreen();
  // One look-up has used up one of the 50.
  expect(await screen.findByText(/49 套房源小号号码/)).toBeOnTheScreen();
  const [{ body }] = await office.asked(APIS.saveRoomContactRecord);
  await press('取消');
  expect(body).toMatchObject({ roomId: '8011', roomNo: 'G8011', roomRentSaleTypeEnum: 'SHARE' });
});

it("asks before a favourite leaves the broker's shop, and tells the favourites behind it", async () => {
  const office = await showScreen('Collect');
  await press('共享办公');
  const kept = /拾光空间 梅屿创意园 开放工位/;
  // Counted beforehand, because other favourites may carry the same text.
  const before = (await screen.findAllByText(kept)).length;
  await act(() => push('ShareRoomDetail', { shareRoomId: '8051' }));
  await user.press(await star('取消收藏'));
  await screen.findByText(/此房源已被设置店铺精选/);
  // Nothing may be deleted until the question is answered.
  expect(await office.asked(APIS.deleteShareRoomCollect)).toEqual([]);
  await press('确定');
  expect(await star('收藏')).toBeOnTheScreen();
  await act(goBack);
  await waitFor(() => expect(screen.queryAllByText(kept)).toHaveLength(before - 1));
});

it('shows the product when its building fails to load, which can be retried there', async () => {
  const office = await showScreen('Collect');
  // Only the building's query fails, so the product itself must still appear.
  await office.force({ path: APIS.getGardenBasicKivDetail, http: 500 });
  await act(() => push('ShareRoomDetail', { shareRoomId: '8025' }));
  expect(await screen.findByText('G8025')).toBeOnTheScreen();
  await press('重新加载');
  expect(await screen.findByText('龙栖物业')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByText('重新加载')).toBeNull());
});

it('opens the building on the tower of the product', async () => {
  const office = await showScreen('Collect');
  // The tower given here has to turn up in the later query for buildings.
  const result = { gardenId: '1001', buildingId: '10012', buildingName: 'B座' };
  await office.force({ path: APIS.queryShareRoomById, result });
  await act(() => push('ShareRoomDetail', { shareRoomId: '8025' }));
  await press('查看详情');
  await screen.findByText('楼内配套');
  expect(await office.lastQuery(APIS.pageBuilding)).toMatchObject({ buildings: ['10012'] });
});

it('says that the building has no lifts and no parking, instead of leaving it open', async () => {
  const office = await showScreen('Collect');
  await office.force({
    path: APIS.getGardenBasicKivDetail,
    result: { floorAmounts: 6, liftAmount: 0, parkAmounts: '0' },
  });
  await act(() => push('ShareRoomDetail', { shareRoomId: '8025' }));
  // One zero is for the lifts and one for the parking. The latter comes as the text "0", so both
  // forms are covered.
  expect(await screen.findAllByText('0')).toHaveLength(2);
});
