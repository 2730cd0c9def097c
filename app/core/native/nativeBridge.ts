import { NativeModules } from 'react-native';

import { borrowFromApp } from '../../../phone/app';
import type { AlbumItem } from '../../../phone/files/albumFileName';
import { practicePhone } from '../../../phone/practicePhone';
import { trustPackagesSignedWith } from '../../../phone/updates/trustedKey';
import type { ChatCard, WrittenPhrase } from '../../domain/chats/chats';
import type { PersonRecord } from '../../domain/persons/persons';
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
/** Its limits are for Androids, which also say them. */
type PdfLimits = {
  fileTypes: 'pdf';
  fileCountLimit: number;
  fileCountLimitMessage: string;
  /** In megabytes */
  fileSizeLimit: number;
  fileSizeLimitMessage: string;
};
/** In ms, or their digits. */
type Days = { beginDate: number | string; endDate: number | string };
/** `userId` is his id in the chats. */
type SignedIn = Partial<PersonRecord> & {
  imeiCode: string;
  managerSid: string;
  baseUrl: string;
  userId: string;
};
/** Tells which of the native views is meant. */
type OfView = { viewTag?: number };
/** The first is that of the chats, in the phone's own spelling. */
type NativeList = 'ConverataionList' | 'FrequentMessages' | 'BundleClues' | 'BundledCluesDetail';

/** For what lies above this floor: lends the phone more of the app. */
export const lendToPhone = borrowFromApp;

/** The one way from the app to the phone. `fire` expects nothing back, `ask` waits for an answer. */
export const nativeBridge = {
  getUniqueId: () =>
    !isIOS && helper?.getUniqueId ? helper.getUniqueId() : callsTo(practicePhone).ask('getUniqueId'),
  login: (param: { userInfo: SignedIn }) => fire('login', param),
  logout: () => fire('logout', {}),
  setupEnv: (param: { env: string; baseUrl: string }) => fire('setupEnv', param),
  initThirdPartySDK: () => fire('initThirdPartySDK', {}),
  getJpushRegistrationID: () => ask('getJpushRegistrationID', {}),
  showUpdate: (param: { apkUrl: string; force: boolean; version: string; message: string }) =>
    ask('showUpdate', param),
  openAppSettingPage: () => fire('openAppSettingPage'),
  requestPermissionIOS: (param: { permission: 'CAMERA' | 'PHOTO_LIBRARY' }) =>
    ask('requestPermissionIOS', param).then(
      ({ status }) => status,
      () => Promise.reject('denied'),
    ),
  getIMUnreadCount: () => ask('getIMUnreadCount', {}),
  refreshIMListData: (param: OfView & { type: NativeList }) => fire('refreshIMListData', param),
  /** "1" shows the blacklist, "0" the chats. */
  changeIMDisplayType: (param: OfView & { type: '0' | '1' }) => fire('changeIMDisplayType', param),
  checkNotificationEnabled: () => ask('checkNotificationEnabled'),
  readOfflineNotification: () => ask('readOfflineNotification'),
  openScan: () => ask('openScan'),
  openDatePicker: (param: Partial<Days> = {}): Promise<Days> => ask('openDatePicker', param),
  /** On iPhones the company's own picker answers a single `fileUrl`, on the server or still on the phone. */
  openPDFPicker: (param: PdfLimits): Promise<PickedPdf[] | { fileUrl: string }> =>
    ask('openPDFPicker', param),
  previewPDF: (param: { url: string }) => ask('previewPDF', param),
  /**
   * With `loadingStyle` an iPhone's native part saves it and shows the progress itself. That of Androids can't save:
   * all else is left to the phone folder, which raises "albumProgress".
   */
  saveToCameraRoll: (param: AlbumItem) =>
    (param.loadingStyle ? ask : callsTo(practicePhone).ask)('saveToCameraRoll', param),
  startMapNavigation: () => fire('startMapNavigation'),
  tencentFace: (param: { certNo: string; certName: string }) => call('tencentFace', param),
  /** A lead or somebody who chats has become the broker's customer. */
  convertedToPrivate: (param: OfView & { phones: readonly string[]; clueId: string; imUserId: string }) =>
    fire('convertedToPrivate', param),
  updateIMRemarkName: (param: OfView & { title: string }) => fire('updateIMRemarkName', param),
  sendIMHouseMessage: (param: { roomList: ChatCard[] }) => fire('sendIMHouseMessage', param),
  /** A phrase without an `id` is a new one. */
  updateFrequentMessage: (param: OfView & WrittenPhrase) => fire('updateFrequentMessage', param),
};
