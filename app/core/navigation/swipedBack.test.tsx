/*
 * Plays the moment of a swipe back in which the page below takes taps while the upper one is still
 * last in the state. Every test starts with Gallery and FeedbackForm pushed above Setting. The
 * first three swipe by native events, the last one calls `swipeListeners` directly.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { showScreen } from '../../testing/showScreen';
import { useWork } from '../useWork';
import { goBack, navigationRef, push } from './navigation';
import { swipeListeners } from './swipedBack';

const pages = () => screen.container.queryAll(({ props }) => !!props.onWillAppear);
/**
 * The last match belongs to the page drawn last. Hidden elements count too, since a covered page
 * may be hidden from queries.
 */
const tap = (text: string) =>
  userEvent.press(screen.getAllByText(text, { includeHiddenElements: true }).at(-1)!);

/** An iPhone says these when a finger begins to swipe the upper page away. */
async function swipe() {
  const [below, upper] = pages().slice(-2);
  await fireEvent(upper, 'willDisappear');
  await fireEvent(below, 'willAppear');
  return {
    // Only this event takes the upper page out of the state; until then both pages are in it.
    end: () => fireEvent(upper, 'dismissed', { nativeEvent: { dismissCount: 1 } }),
    cancel: () => fireEvent(upper, 'gestureCancel'),
  };
}

beforeEach(async () => {
  await showScreen('Setting');
  await act(async () => push('Gallery', { section: '弹窗' }));
  await screen.findByText('AlertDialog');
  await act(async () => push('FeedbackForm'));
  await screen.findByText('留言');
});

it('keeps a dialog that he opens on the page below before the swipe has ended', async () => {
  const { end } = await swipe();
  await tap('confirm');
  expect(await screen.findByText('不保存')).toBeOnTheScreen();
  await end();
  await tap('不保存');
  await waitFor(() => expect(screen.queryByText('不保存')).toBeNull());
});

it('closes the page below by its arrow, also before the swipe has ended', async () => {
  const { end } = await swipe();
  // The last arrow is FeedbackForm's, the one before it Gallery's. With both pages gone, Setting
  // is left.
  await userEvent.press(screen.getAllByLabelText('返回', { includeHiddenElements: true }).at(-2)!);
  await end();
  expect(await screen.findByText('退出登录')).toBeOnTheScreen();
});

it('hides a dialog of the page below if the upper one stays', async () => {
  const { cancel } = await swipe();
  await tap('confirm');
  await screen.findByText('不保存');
  await cancel();
  await waitFor(() => expect(screen.queryByText('不保存')).toBeNull());
});

it('opens what a tap on the upper page has found once that page stays, and never over the one below', async () => {
  const [below, upper] = navigationRef.getRootState()!.routes.slice(-2);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationRouteContext value={upper}>{children}</NavigationRouteContext>
  );
  const { result } = await renderHook(useWork, { wrapper });
  const open = jest.fn();
  const tapAndSwipe = (about: string) =>
    act(async () => {
      // Now `uncoveredBy(upper.key)` gives the key of the page below, so the work finishes while
      // its own page is being swiped away.
      swipeListeners.transitionStart({ target: upper.key, data: { closing: true } });
      swipeListeners.transitionStart({ target: below.key, data: { closing: false } });
      void result.current(async () => open, about);
    });

  await tapAndSwipe('first');
  expect(open).not.toHaveBeenCalled();
  // Makes the upper page the coming one again, and what was held back may open.
  await act(async () => swipeListeners.gestureCancel({ target: upper.key }));
  expect(open).toHaveBeenCalledTimes(1);
  await tapAndSwipe('second');
  // This time the page really closes. The count stays at 1, so the second result was dropped.
  await act(async () => goBack());
  expect(open).toHaveBeenCalledTimes(1);
});
