import { Linking } from 'react-native';

import { practicePhone } from '../../../phone/practicePhone';
import { globalToast } from '../toast';
import { systemAlert } from './alert';
import { callsTo } from './calls';
import { isIOS, isWeb } from './playedPhone';

/** Hands a number to the phone's dialler. Answers whether the dialler has it. */
export async function dial(number: string | null | undefined) {
  const digits = number?.replace(/\D/g, '');
  if (!digits) {
    globalToast.show('无号码可拨打');
    return false;
  }
  const hasOpened = await openDialler('tel:' + digits).catch(() => false);
  if (!hasOpened) void systemAlert('当前版本不支持拨打号码');
  return hasOpened;
}

async function openDialler(address: string) {
  if (isWeb) return callsTo(practicePhone).ask<boolean>('openDialler', { address });
  // Android hides the dialler from whoever asks for it, but opens it all the same, or fails.
  if (isIOS && !(await Linking.canOpenURL(address))) return false;
  await Linking.openURL(address);
  return true;
}
