/*
 * Gives written phone numbers to `dial` and watches three outcomes: `Linking.openURL` gets a
 * "tel:" address, a toast explains an unusable number, or a system alert reports a failed opening.
 * Linking and Alert are spied on anew before each case, while the toast listener is registered
 * once and only has its calls cleared.
 */
import { Alert, Linking } from 'react-native';

import { listen } from '../../events';
import { dial } from './dial';

const toast = jest.fn();
listen('globalToastShow', toast);

let open: jest.SpyInstance;
let alert: jest.SpyInstance;
beforeEach(() => {
  jest.clearAllMocks();
  open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  alert = jest.spyOn(Alert, 'alert').mockImplementation();
});

// "852-9123 4567转801" is split at 转; the first part becomes 85291234567, is recognised as Hong
// Kong and gains a "+". "0085291234567" stays as it is, since that pattern must begin with 852.
it.each([
  ['400-000-0123', '4000000123'],
  ['+86 138 0000 0001', '+8613800000001'],
  ['4000000123,8', '4000000123,8'],
  ['852-9123 4567转801', '+85291234567,801'],
  ['0085291234567', '0085291234567'],
  ['0755-88880000转801', '075588880000,801'],
  ['(0755)88880000;ext=801', '075588880000,801'],
  ['0755-88880000-801', '075588880000,801'],
  [13800000001 as unknown as string, '13800000001'],
])('dials %s', async (written, dialled) => {
  expect(await dial(written)).toBe(true);
  expect(open).toHaveBeenCalledWith('tel:' + dialled);
});

it.each([
  ['138****1234', '号码未完整显示，无法拨打'],
  ['', '无号码可拨打'],
  [null, '无号码可拨打'],
])('dials nobody for %p', async (written, text) => {
  expect(await dial(written)).toBe(false);
  expect(toast).toHaveBeenCalledWith(expect.objectContaining({ text }));
  expect(open).not.toHaveBeenCalled();
  expect(alert).not.toHaveBeenCalled();
});

it('says so on a phone that cannot dial', async () => {
  // The rejection has to get through `openOutside` to the catch in `dial`, which answers with the
  // alert instead of a toast.
  open.mockRejectedValue(new Error('No Activity found to handle Intent'));
  expect(await dial('13800000001')).toBe(false);
  expect(alert.mock.calls[0][0]).toBe('当前版本不支持拨打号码');
});
