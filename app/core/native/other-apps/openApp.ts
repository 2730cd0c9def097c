import { Linking } from 'react-native';

import { practicePhone } from '../../../../phone/practicePhone';
import { encodedAddress } from '../../http/pictureAddress';
import { callsTo } from '../calls';
import { isWeb } from '../platform';

/** Whether the phone has an app for addresses of this kind. `app.json` says which kinds may be asked for. */
export async function canOpenApp(address: string) {
  if (!isWeb) return Linking.canOpenURL(encodedAddress(address));
  const schemes = await callsTo(practicePhone).ask('installedApps');
  return schemes.includes(address.split(':')[0]);
}

/** Fails if no app opens the address. For web pages don't ask `canOpenApp` first: some phones say no and can. */
export async function openApp(address: string) {
  if (!isWeb) await Linking.openURL(encodedAddress(address));
  else if (await canOpenApp(address)) callsTo(practicePhone).fire('openApp', { address });
  else throw new Error('No app opens ' + address);
}
