/*
 * Describes a browser in the phone's place; only `systemName` varies, by `isIOS`.
 */
import { isIOS } from '../native/platform';

export const phoneModel = () => ({
  brandName: 'browser',
  model: 'browser',
  deviceId: 'browser',
  systemName: isIOS ? 'iOS' : 'Android',
  systemVersion: '',
});
