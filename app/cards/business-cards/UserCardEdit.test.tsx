/*
 * Tests the form for the card's texts against a test office that can refuse, hold back or drop an
 * answer. They cover the order of events around saving: the input outlives a refusal, the form
 * closes once the save has succeeded whatever becomes of the reload, and a failed load offers a
 * retry.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { push } from '../../core/navigation/navigation';
import { showScreen } from '../../testing/showScreen';

const LOAD = '/security/personal/selectWechatCard';
const SAVE = '/security/personal/editWechatCard';

/** Finds texts on the small cards, which are hidden from screen readers. */
const onCards = (text: RegExp) => screen.findAllByText(text, { includeHiddenElements: true });

// The save is first refused and then held, so that the reload can be made to fail before it
// starts.
it('keeps the input until it is stored, and closes even if the new card fails to load', async () => {
  const office = await showScreen('BusinessCardList');
  await onCards(/中央商务区、会展中心/);
  await act(() => push('UserCardEdit', { source: 'businessArea' }));
  await userEvent.type(await screen.findByLabelText('擅长商圈3'), '前海');

  await office.force({ path: SAVE, status: 'E0001', message: '内容含有敏感词' });
  await userEvent.press(screen.getByText('保存'));
  expect(await screen.findByText('内容含有敏感词')).toBeOnTheScreen();
  expect(screen.getByLabelText('擅长商圈3')).toHaveDisplayValue('前海');

  await office.force({ path: SAVE, isHeld: true });
  await userEvent.press(screen.getByText('保存'));
  // Two, because the refused attempt counts as well.
  await waitFor(async () => expect(await office.asked(SAVE)).toHaveLength(2));
  // Set while the save is still held, so it hits the reload that follows the save and not the save
  // itself.
  await office.force({ path: LOAD, http: 0 });
  await office.release();
  expect(await screen.findByText('信息保存成功，请查看展示效果')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByLabelText('擅长商圈3')).toBeNull());
});

it('closes as soon as it is saved, while the new card is still on its way', async () => {
  const office = await showScreen('BusinessCardList');
  await onCards(/中央商务区、会展中心/);
  await act(() => push('UserCardEdit'));
  await userEvent.type(await screen.findByLabelText('擅长商圈3'), '前海');
  await office.force({ path: SAVE, isHeld: true });
  await userEvent.press(screen.getByText('保存'));
  await waitFor(async () => expect(await office.asked(SAVE)).toHaveLength(1));
  // Holds the reload as well. The first `release` lets the save through, and the form has to be
  // gone before the second one lets the new card arrive.
  await office.force({ path: LOAD, isHeld: true, times: 2 });
  await office.release();
  await waitFor(() => expect(screen.queryByLabelText('擅长商圈3')).toBeNull());
  await office.release();
  // The new area shows on all eleven designs of the list, which reads the card that was reloaded
  // after the save.
  expect(await onCards(/中央商务区、会展中心、前海/)).toHaveLength(11);
});

// The first load fails, so a retry stands where the form would be. The fields appear only with the
// texts of the card that then arrives.
it('saves nothing over a card that could not be loaded', async () => {
  const office = await showScreen('Gallery');
  await office.force({ path: LOAD, status: 'E0001' });
  await act(() => push('UserCardEdit'));
  await userEvent.press(await screen.findByText('重新加载'));
  expect(await screen.findByDisplayValue('会展中心')).toBeOnTheScreen();
});
