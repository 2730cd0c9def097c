/*
 * Runs `dial` with `Linking` and `Alert` mocked, so that no dialler opens.
 */
import { Alert, Linking } from 'react-native';

import { dial } from './dial';

it('gives the dialler digits only, and says so when there is none', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  expect(await dial('400-000 0123;ext=1#')).toBe(true);
  expect(open).toHaveBeenCalledWith('tel:40000001231');

  open.mockRejectedValue(new Error('No Activity found to handle Intent'));
  expect(await dial('13800000001')).toBe(false);
  expect(alert.mock.calls[0][0]).toBe('当前版本不支持拨打号码');
  expect(await dial('')).toBe(false);
  // Still the one alert from the rejected `openURL`: an empty number ends in a toast before the
  // dialler is tried.
  expect(alert).toHaveBeenCalledTimes(1);
});
