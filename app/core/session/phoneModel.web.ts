import { isIOS } from '../native/playedPhone';

export const phoneModel = {
  brandName: 'browser',
  model: 'browser',
  deviceId: 'browser',
  systemName: isIOS ? 'iOS' : 'Android',
  systemVersion: '',
};
