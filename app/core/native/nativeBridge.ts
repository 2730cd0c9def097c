import { NativeModules } from 'react-native';

import { borrowFromApp } from '../../../phone/app';
import { practicePhone } from '../../../phone/practicePhone';
import { trustPackagesSignedWith } from '../../../phone/updates/trustedKey';
import { get, post } from '../http/request';
import { useHardwareBack } from '../navigation/hardwareBack';
import { useIsSeen } from '../navigation/useIsSeen';
import { settings } from '../settings';
import { toastFailure } from '../toast';
import { useWork } from '../useWork';
import { callsTo, type Phone } from './calls';
import { forwardNativeEvents, hearPhone } from './nativeEvents';
import { dial } from './other-apps/dial';
import { isIOS } from './platform';
import { eventTime } from './touch/eventTime';

type NativeHelper = Phone & { getUniqueId?: () => Promise<string> };

// A build may bring the company's own native module; without it the phone folder does the work.
const helper: NativeHelper | undefined = NativeModules.NativeHelper;
const { fire, ask, call } = callsTo(helper ?? practicePhone);

practicePhone.onEvent(hearPhone);
borrowFromApp({ get, post, dial, tellFailure: toastFailure, eventTime, useHardwareBack, useIsSeen, useWork });
trustPackagesSignedWith(settings.updateSigningKey);
if (helper) forwardNativeEvents();

export type PickedPdf = { path: string; size: number; name?: string; file?: File };
type FaceVerdict = { isSuccess?: boolean; orderNo?: string; error?: { code: string; domain: string } };

/** For what lies above this floor: lends the phone more of the app. */
export const lendToPhone = borrowFromApp;

/** The one way from the app to the phone. `fire` expects nothing back, `ask` waits for an answer. */
export const nativeBridge = {
  getUniqueId: () =>
    !isIOS && helper?.getUniqueId ? helper.getUniqueId() : callsTo(practicePhone).ask<string>('getUniqueId'),
  login: (param: { userInfo: object }) => fire('login', param),
  logout: () => fire('logout', {}),
  setupEnv: (param: { env: string; baseUrl: string }) => fire('setupEnv', param),
  initThirdPartySDK: () => fire('initThirdPartySDK', {}),
  getJpushRegistrationID: () => ask<{ registerID: string }>('getJpushRegistrationID', {}),
  showUpdate: (param: { apkUrl: string; force: boolean; version: string; message: string }) =>
    ask<{ isCancel: boolean }>('showUpdate', param),
  openAppSettingPage: () => fire('openAppSettingPage'),
  requestPermissionIOS: (param: { permission: 'CAMERA' | 'PHOTO_LIBRARY' }) =>
    ask<{ status: string }>('requestPermissionIOS', param).then(
      ({ status }) => status,
      () => Promise.reject('denied'),
    ),
  getIMUnreadCount: () => ask<{ count: number }>('getIMUnreadCount', {}),
  refreshIMListData: (param: { type: string; viewTag?: number }) => fire('refreshIMListData', param),
  changeIMDisplayType: (param: { type: '0' | '1'; viewTag?: number }) => fire('changeIMDisplayType', param),
  checkNotificationEnabled: () => ask<void>('checkNotificationEnabled'),
  readOfflineNotification: () =>
    ask<{ extras?: Record<string, unknown> } | undefined>('readOfflineNotification'),
  openScan: () => ask<{ code: string }>('openScan'),
  openDatePicker: (param: { beginDate?: number | string; endDate?: number | string } = {}) =>
    ask<{ beginDate: number | string; endDate: number | string }>('openDatePicker', param),
  /** On iPhones the company's own picker answers a single `fileUrl`, on the server or still on the phone. */
  openPDFPicker: (param: object) => ask<PickedPdf[] | { fileUrl: string }>('openPDFPicker', param),
  previewPDF: (param: { url: string }) => ask<void>('previewPDF', param),
  /**
   * With `loadingStyle` an iPhone's native part saves it and shows the progress itself. That of Androids can't save:
   * all else is left to the phone folder, which raises "albumProgress".
   */
  saveToCameraRoll: (param: { url: string; type: 'photo' | 'video'; loadingStyle?: 'progress' }) =>
    (param.loadingStyle ? ask : callsTo(practicePhone).ask)<void>('saveToCameraRoll', param),
  startMapNavigation: () => fire('startMapNavigation'),
  tencentFace: (param: { certNo: string; certName: string }) =>
    call<FaceVerdict | undefined>('tencentFace', param),
  convertedToPrivate: (param: object) => fire('convertedToPrivate', param),
  updateIMRemarkName: (param: { title: string; viewTag?: number }) => fire('updateIMRemarkName', param),
  sendIMHouseMessage: (param: { roomList: object[] }) => fire('sendIMHouseMessage', param),
  updateFrequentMessage: (param: object) => fire('updateFrequentMessage', param),
};
