import * as Application from 'expo-application';
import Constants from 'expo-constants';

import { nativeBridge } from '../native/nativeBridge';
import { settings } from '../settings';
import { context } from './context';
import { phoneModel } from './phoneModel';

export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '1.0.0';

/** What the server is told about the phone, once the broker has agreed to the privacy notice. */
export async function deviceFacts() {
  const deviceCode = context.showRegister ? settings.reviewDeviceCode : await nativeBridge.getUniqueId();
  return { ...phoneModel(), deviceCode, appVersion };
}
