import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';

import { nativeBridge } from '../native/nativeBridge';
import { isIOS, isWeb } from '../native/playedPhone';
import { settings } from '../settings';
import { context } from './context';

export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '1.0.0';

/** What the server is told about the phone. */
export async function deviceFacts() {
  return {
    deviceCode: context.showRegister ? settings.reviewDeviceCode : await nativeBridge.getUniqueId(),
    brandName: Device.brand ?? 'browser',
    model: Device.modelName ?? 'browser',
    deviceId: Device.modelId ?? Device.designName ?? 'browser',
    systemName: isWeb ? (isIOS ? 'iOS' : 'Android') : (Device.osName ?? ''),
    systemVersion: Device.osVersion ?? '',
    appVersion,
  };
}
