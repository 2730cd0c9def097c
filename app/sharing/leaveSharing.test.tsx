/*
 * Checks that a late answer for a poster that is no longer open leaves the current screen in
 * front.
 */
import { act, screen } from '@testing-library/react-native';

import { push } from '../core/navigation/navigation';
import type { Sharing } from '../domain/sharing';
import { showScreen } from '../testing/showScreen';
import { leaveSharing } from './leaveSharing';

it('closes nothing if WeChat answers after the broker has left his poster', async () => {
  await showScreen('Gallery');
  const sharing = { sharePageType: 'ROOM', shareData: {}, personInfo: {}, wechatCard: {} } as Sharing;
  await act(() => push('PuzzleList', sharing));
  await act(() => push('EditPuzzle', { selectPic: [], title: '另一张' }));
  // No route has this key, so `findIndex` gives -1. `PuzzleList` is open on purpose: without the
  // early return, `slice(0, -1)` would still find it as a beginning to close.
  await act(() => leaveSharing('the closed poster'));
  expect(screen.getByText('另一张')).toBeOnTheScreen();
});
