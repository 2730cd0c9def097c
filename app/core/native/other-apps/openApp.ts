import { Linking } from 'react-native';

import { practicePhone } from '../../../../phone/practicePhone';
import { encodedAddress } from '../../http/pictureAddress';
import { callsTo } from '../calls';
import { isIOS, isWeb } from '../platform';

/** Whether the phone has an app for addresses of this kind. `app.json` says which kinds may be asked for. */
export async function canOpenApp(address: string) {
  if (!isWeb) return Linking.canOpenURL(encodedAddress(address));
  const schemes = await callsTo(practicePhone).ask('installedApps');
  return schemes.includes(address.split(':')[0]);
}

/**
 * Opens an address in another app of a phone, and fails if none can. Returns false if the broker doesn't want it to: an
 * iPhone asks him before it calls or opens most apps, and then fails, too.
 */
export async function openOutside(address: string) {
  try {
    await Linking.openURL(address);
    return true;
  } catch (error) {
    if (isIOS && (await Linking.canOpenURL(address).catch(() => false))) return false;
    throw error;
  }
}

/** Fails if no app opens the address. For web pages don't ask `canOpenApp` first: some phones say no and can. */
export async function openApp(address: string) {
  if (!isWeb) await openOutside(encodedAddress(address));
  else if (await canOpenApp(address)) callsTo(practicePhone).fire('openApp', { address });
  else throw new Error('No app opens ' + address);
}
