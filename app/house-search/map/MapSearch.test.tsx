/*
 * Seeds the saved history, picks two places through the real screen and checks both the answer
 * that the opener gets and the names left in storage.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { openPicker } from '../../core/navigation/openPicker';
import { loadOr, storage } from '../../core/storage/storage';
import { showScreen } from '../../testing/showScreen';

/**
 * The screen derives "BUILDINGRENTmapSearchInfo" from the use and lease type passed below, so the
 * key must change with them.
 */
const KEY = 'BUILDINGRENTmapSearchInfo1001';
const remembered = async () => (await loadOr<{ name: string }[]>(KEY, [])).map(({ name }) => name);

it('remembers eight places, each in the rank at which it was first found', async () => {
  const old = ['福田区', '科技园', '国贸', '蛇口', '西丽', '后海', '前海', '笋岗'];
  await storage.save({ key: KEY, data: old.map((name) => ({ name, mapRoomLevelEnum: 'BUSINESS' })) });
  await showScreen('Gallery');
  const user = userEvent.setup();

  for (const name of ['科技园', '丽谷科技大厦']) {
    const answer = jest.fn();
    await act(() => openPicker('MapSearch', { leaseTypeEnum: 'RENT', actualUseEnum: 'BUILDING' }, answer));
    await screen.findByText('笋岗');
    await user.type(screen.getByPlaceholderText('你想找哪里的房源？'), name);
    await user.press(await screen.findByRole('button', { name: new RegExp(name + '.*南山区') }));
    expect(answer).toHaveBeenCalledWith(expect.objectContaining({ name }));
  }
  // "科技园" was found again and only moves down behind the new building, from second to third. "笋岗"
  // would be ninth and drops out.
  await waitFor(async () => expect(await remembered()).toEqual(['丽谷科技大厦', ...old.slice(0, 7)]));
});
