import { Linking } from 'react-native';

import { practicePhone } from '../../../../phone/practicePhone';
import { callsTo } from '../calls';
import { isWeb } from '../platform';

/** Whether the phone has an app for addresses of this kind. `app.json` says which kinds may be asked for. */
export async function canOpenApp(address: string) {
  if (!isWeb) return Linking.canOpenURL(address);
  const schemes = await callsTo(practicePhone).ask<string[]>('installedApps');
  return schemes.includes(address.split(':')[0]);
}

export async function openApp(address: string) {
  if (isWeb) callsTo(practicePhone).fire('openApp', { address });
  else await Linking.openURL(address);
}
