import { changeIMDisplayType, exchange, signInToChat, signOutOfChat, unreadTotal } from './chats/chats';
import { chatOperations } from './chats/operations';
import { getUniqueId } from './device/deviceId';
import { startMapNavigation } from './device/mapNavigation';
import { checkNotificationEnabled, openAppSettingPage, requestPermissionIOS } from './device/settings';
import { reloadPackages } from './leads/usePackages';
import { openDialler } from './practice/dialler';
import { isPractice } from './practice/isPractice';
import { installedApps, openApp } from './practice/otherApps';
import { wechatOperations } from './practice/wechat';
import { closeSheets } from './sheets/openSheet';

type Later = typeof import('./sheets/systemAlert') &
  typeof import('./practice/leaveApp') &
  typeof import('./scan/openScan') &
  typeof import('./dates/openDatePicker') &
  typeof import('./files/pickPdf') &
  typeof import('./files/previewPdf') &
  typeof import('./files/saveToAlbum') &
  typeof import('./files/appCache') &
  typeof import('./updates/showUpdate') &
  Pick<typeof import('./updates/installPackage'), 'forgetInstalledPackage'> &
  typeof import('./practice/faceCheck');

/** Loaded when they are first called. */
const later: Later = {
  systemAlert: (alert) => require('./sheets/systemAlert').systemAlert(alert),
  leaveApp: () => require('./practice/leaveApp').leaveApp(),
  openScan: () => require('./scan/openScan').openScan(),
  openDatePicker: (preset) => require('./dates/openDatePicker').openDatePicker(preset),
  openPDFPicker: (limits) => require('./files/pickPdf').openPDFPicker(limits),
  previewPDF: (file) => require('./files/previewPdf').previewPDF(file),
  saveToCameraRoll: (item) => require('./files/saveToAlbum').saveToCameraRoll(item),
  getAppCacheSize: () => require('./files/appCache').getAppCacheSize(),
  clearAppCache: () => require('./files/appCache').clearAppCache(),
  showUpdate: (update) => require('./updates/showUpdate').showUpdate(update),
  forgetInstalledPackage: () => require('./updates/installPackage').forgetInstalledPackage(),
  tencentFace: (person) => require('./practice/faceCheck').tencentFace(person),
};

/** What the phone does for each call of the app. */
export const operations = {
  // Only with the company's own services is there something to do here.
  setupEnv() {},
  initThirdPartySDK() {},
  registerApp() {},
  readOfflineNotification: (): { extras?: Record<string, unknown> } | undefined => undefined,

  login: signInToChat,
  logout() {
    closeSheets();
    signOutOfChat();
  },
  getUniqueId,
  /**
   * The real id comes from the company's push service. Without that it stays empty: an invented one might be
   * somebody else's, whose messages would arrive here.
   */
  getJpushRegistrationID: async () => ({ registerID: isPractice ? 'practice-' + (await getUniqueId()) : '' }),
  getIMUnreadCount: () => ({ count: unreadTotal() }),
  changeIMDisplayType,
  refreshIMListData({ type }: { type: string }) {
    if (type === 'BundleClues' || type === 'BundledCluesDetail') reloadPackages();
    else void exchange();
  },
  ...chatOperations,
  checkNotificationEnabled,
  openAppSettingPage,
  requestPermissionIOS,
  /** Only called in a browser, which needs no permission for any of this. */
  requestPermission: () => 'granted',
  openDialler,
  installedApps,
  openApp,
  startMapNavigation,
  ...wechatOperations,
  ...later,
} satisfies Record<string, (param: never) => unknown>;

/** The names by which the app calls them. */
export type Operation = keyof typeof operations;
