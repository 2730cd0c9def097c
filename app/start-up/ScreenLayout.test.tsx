/*
 * Checks that a screen opened without a parameter it needs shows a notice instead, from which the
 * broker gets back.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { navigate } from '../core/navigation/navigation';
import { showScreen } from '../testing/showScreen';

it('names the missing parameters of a screen, and goes back', async () => {
  await showScreen('Setting');
  // `as never` gets the empty parameters past the type check, which would demand `roomId`.
  await act(() => navigate('HouseDetails', {} as never));
  expect(await screen.findByText('HouseDetails · roomId')).toBeOnTheScreen();

  await userEvent.press(screen.getByText('返回'));
  expect(await screen.findByText('退出登录')).toBeOnTheScreen();
});
