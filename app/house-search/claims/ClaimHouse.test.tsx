/*
 * Plays a broker claiming houses, including the awkward cases: someone else was faster, the answer
 * got lost, or the right is gone. Success is read mostly from the counts in the tab labels, which
 * must fall by one, and from the messages. Some tests change the office directly with post, so
 * that the screen holds an outdated list.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { get, post } from '../../core/http/request';
import { goBack, push } from '../../core/navigation/navigation';
import type { PublicRoomRecord } from '../../domain/houses/claimRecords';
import { practiceOffice } from '../../testing/practiceOffice';
import { showScreen } from '../../testing/showScreen';
import { CLAIM_LIST } from './claimPools';

const user = userEvent.setup();
const tap = async (text: string) => user.press((await screen.findAllByText(text)).at(-1)!);
const claimButtons = () => screen.findAllByRole('button', { name: '认领' });
/**
 * Reads 12 out of a tab labelled "公盘租 (12)". The pattern demands the bracket, so this waits until
 * the count has been loaded. A pool with 0 houses has no bracket and can't be read this way.
 */
const countOf = async (pool: string) => {
  const tab = await screen.findByRole('tab', { name: new RegExp(`^${pool} \\(`) });
  return Number(/\d+/.exec(tab.props.accessibilityLabel)![0]);
};

/**
 * Claiming takes two steps, the button and then the question. The test about the missing right
 * must not use this helper, because there the question doesn't come up.
 */
async function claimFirst() {
  await user.press((await claimButtons())[0]);
  await tap('确认');
}

it.each(['公盘租', '公盘售', '业主委托'])('moves a claimed house to the claimed ones: %s', async (pool) => {
  await showScreen('ClaimHouse');
  const before = await countOf(pool);
  await user.press(screen.getByRole('tab', { name: new RegExp(pool) }));
  await claimFirst();

  expect(await screen.findByText(/：认领成功$/)).toBeOnTheScreen();
  await waitFor(async () => expect(await countOf(pool)).toBe(before - 1));

  // The first tap opens the menu, whose current value is "待认领"; the second chooses from it.
  await tap('待认领');
  await tap('已认领');
  expect(await screen.findByRole('tab', { name: new RegExp(`${pool}，\\d+条新认领`) })).toBeOnTheScreen();
  expect(await screen.findByText('现在就去')).toBeOnTheScreen();
});

it('has a claimed house among his own when he goes back to them', async () => {
  const office = await showScreen('MyHouse');
  const own = async () => (await office.asked(APIS.pageRoom)).length;
  await waitFor(async () => expect(await own()).toBeGreaterThan(0));
  await act(async () => push('ClaimHouse'));
  await claimFirst();
  await screen.findByText(/：认领成功$/);
  // Counted after the claim has succeeded and just before going back, so that earlier requests
  // can't pass for the reload expected here.
  const before = await own();
  await act(async () => goBack());
  await waitFor(async () => expect(await own()).toBeGreaterThan(before));
});

it('takes a house off the list that has been claimed meanwhile', async () => {
  await showScreen('ClaimHouse');
  const before = await countOf('公盘租');
  const free = { claimRoomTypeEnum: 'RENT', claimRoomStatusEnum: 'UNCLAIMED', currentPage: 1 } as const;
  const [house] = (await get(CLAIM_LIST, free)).items as PublicRoomRecord[];
  // Claims the first house past the screen, whose list still offers it.
  await post(APIS.claimRoom, { id: house.roomId, claimRoomTypeEnum: 'RENT' });
  await claimFirst();

  // He may be claiming the next one by then.
  const name = `${house.gardenName}-${house.buildingName}-${house.floors![0].name}`;
  expect(await screen.findByText(`${name}：该房源已被认领`)).toBeOnTheScreen();
  await waitFor(async () => expect(await countOf('公盘租')).toBe(before - 1));
});

it('tells that a claim without an answer may have worked, since the house disappears', async () => {
  const office = await showScreen('ClaimHouse');
  const before = await countOf('公盘租');
  // The claim is sent, but no answer arrives, so the screen can't know whether it worked.
  await office.force({ path: APIS.claimRoom, isLost: true });
  await claimFirst();
  expect(await screen.findByText(/可能已经成功/)).toBeOnTheScreen();
  await waitFor(async () => expect(await countOf('公盘租')).toBe(before - 1));
});

it('claims nothing for a broker who has lost the right since the list was loaded', async () => {
  const office = practiceOffice();
  const items = [{ roomId: '100001', gardenName: '云澜广场', floors: [] }];
  // Three times, because the page loads all three pools when it opens.
  await office.force({ path: CLAIM_LIST, result: { items, recordCount: 1, pageCount: 1 }, times: 3 });
  await showScreen('ClaimHouse', { office, as: '13800000003' });
  await user.press((await claimButtons())[0]);
  expect(await screen.findByText('您还没有认领的权限')).toBeOnTheScreen();
  expect(screen.queryByText('确认是否认领？')).toBeNull();
  // The missing right must be noticed before anything is sent.
  expect(await office.asked(APIS.claimRoom)).toEqual([]);
});
