/*
 * Works the whole search page through its labels and texts, and then judges a search by the last
 * query that reached the list for rent or for sale. The simulated office behind it can fail a
 * request or hold its reply, which lets the tests look at the moments in between. Every test
 * starts with `openSearch`, because the page shows neither suggestions nor history while the guide
 * is open.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { pressBackKey } from '../../core/navigation/hardwareBack';
import { goBack } from '../../core/navigation/navigation';
import { storage } from '../../core/storage/storage';
import { houseTypeTabs, searchKinds } from '../../domain/houses/houseTypeTabs';
import { showScreen } from '../../testing/showScreen';
import { searchRecord } from './houseSearch';

const SUGGESTIONS = '/security/room/room/roomSearchStatistics';
const RENT = '/security/room/room/pageRoom';
const SALE = '/security/room/saleRoom/pageSaleRoom';

const user = userEvent.setup();
/**
 * A text may stand on the screen more than once, for example in the box and in a row, so the last
 * match is pressed.
 */
const tap = async (text: string) => user.press((await screen.findAllByText(text)).at(-1)!);
const type = (text: string) => user.type(screen.getByLabelText('搜索关键字'), text);

/**
 * Closing the guide comes first and waits for it to appear, as it opens only after the server has
 * answered.
 */
async function openSearch(params?: object) {
  const office = await showScreen('SearchPage', { params });
  await user.press(await screen.findByLabelText('关闭引导'));
  return office;
}

it('finds a building by a few characters and narrows it to a floor', async () => {
  const office = await openSearch();
  // Set before any text is entered, so that the first request for suggestions meets the error and
  // the reload button has something to repair.
  await office.force({ path: SUGGESTIONS, http: 500 });
  // Pasting changes the text in one go, where typing would make a change for each character.
  await user.paste(screen.getByLabelText('搜索关键字'), '启澜软');
  await tap('重新加载');
  await user.press(await screen.findByRole('button', { name: /在租.*启澜软件大厦/ }));

  await tap('搜索楼栋，楼层或房号');
  await user.press(screen.getByRole('combobox'));
  await user.press(await screen.findByRole('checkbox', { name: '主楼' }));
  // The open list of towers takes the back key for itself, so the key closes the list and the
  // fields below can still be filled in.
  await act(async () => pressBackKey());
  expect(screen.queryByRole('checkbox', { name: '主楼' })).toBeNull();
  await user.type(screen.getByPlaceholderText('最低'), '9');
  await tap('搜索');

  expect(await screen.findByText('主楼；9层及其以上')).toBeOnTheScreen();
  await waitFor(async () =>
    expect(await office.lastQuery(RENT)).toMatchObject({
      gardenIds: ['1008'],
      buildingIds: ['10081'],
      minFloor: '9',
      roomStatusEnums: ['RENT'],
    }),
  );
});

it('waits for the suggestions when the search key is pressed before they are there', async () => {
  const office = await openSearch();
  // Typing changes the text character by character, so more than one request may have to be held.
  await office.force({ path: SUGGESTIONS, isHeld: true, times: 9 });
  await user.type(screen.getByLabelText('搜索关键字'), '启澜软', { submitEditing: true });
  // Only once the suggestions have been asked for does the next check mean anything: the search
  // key was pressed, yet no houses are requested while the reply is held.
  await waitFor(async () => expect(await office.asked(SUGGESTIONS)).not.toEqual([]));
  expect(await office.asked(RENT)).toEqual([]);
  await office.release();
  await waitFor(async () => expect(await office.lastQuery(RENT)).toMatchObject({ gardenIds: ['1008'] }));
});

it('searches for the next building alone, unless others are ticked', async () => {
  const office = await openSearch();
  const box = () => screen.getByLabelText('搜索关键字');
  // `toMatchObject` compares arrays in full, so an id left over from the previous search makes
  // this fail.
  const find = async (text: string, ...gardenIds: string[]) => {
    await user.clear(box());
    await user.type(box(), text, { submitEditing: true });
    await waitFor(async () => expect(await office.lastQuery(RENT)).toMatchObject({ gardenIds }));
    await act(async () => goBack());
  };
  await find('启澜软', '1008');
  await find('云澜', '1001');

  // A tick outlasts a change of the text: 1001 stays chosen while 启澜软 is typed, and the search
  // then covers 1001 and 1008 together.
  await user.press(await screen.findByRole('checkbox', { name: /云澜.*无效/ }));
  await find('启澜软', '1001', '1008');
});

it('repeats an old search among the houses of the list that opened it, and leads back to them', async () => {
  const [offices] = houseTypeTabs;
  const [byGarden] = searchKinds;
  const building = { id: '1008', label: '启澜软件大厦', otherName: '' };
  // The record was made for offices for rent, but the page below opens for sale, so the repeated
  // search has to arrive at the sale list.
  const data = [searchRecord(byGarden, offices, '启澜', [building])];
  await storage.save({ key: 'historyData1001', data });

  const office = await openSearch({ leaseTypeEnum: 'SALE', actualUseEnum: 'BUILDING' });
  await tap('启澜软件大厦');
  await waitFor(async () => expect(await office.lastQuery(SALE)).toMatchObject({ gardenIds: ['1008'] }));

  await tap('清空');
  expect(await screen.findByRole('tab', { name: '写字楼售' })).toBeSelected();
  // Clearing removes the building from the query but keeps the kind of houses, so the request
  // still goes to the sale list.
  await waitFor(async () => expect(await office.lastQuery(SALE)).not.toHaveProperty('gardenIds'));
});

it('searches codes at once, and nothing without a text', async () => {
  const office = await openSearch();
  await user.press(screen.getByLabelText('按大厦名搜索'));
  await tap('房源编码');
  await type('   ');
  expect(screen.queryByText(/直接搜索/)).toBeNull();
  // The box still holds three blanks, to which `type` adds, yet the search is expected for `R1`
  // alone.
  await type('R1');
  await tap('直接搜索"R1"');
  await waitFor(async () => expect(await office.lastQuery(RENT)).toMatchObject({ roomNo: 'R1' }));
});
