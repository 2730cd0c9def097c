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

type Operation = (param: never) => unknown;

/** What the phone does when the app asks. An operation without an entry succeeds and answers nothing. */
export const operations: Record<string, Operation> = {
  login: signInToChat,
  logout() {
    closeSheets();
    signOutOfChat();
  },
  getUniqueId,
  /** Without the company's push service there is no real id, and a made-up one would have others' messages sent here. */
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
  /** Asked in a browser only, where every right is granted. */
  requestPermission: () => 'granted',
  openDialler,
  installedApps,
  openApp,
  startMapNavigation,
  ...wechatOperations,

  // Loaded when they are first needed.
  systemAlert: (alert: never) => require('./sheets/systemAlert').systemAlert(alert),
  leaveApp: () => require('./practice/leaveApp').leaveApp(),
  openScan: () => require('./scan/openScan').openScan(),
  openDatePicker: (range: never) => require('./dates/openDatePicker').openDatePicker(range),
  openPDFPicker: (options: never) => require('./files/pickPdf').openPDFPicker(options),
  previewPDF: (file: never) => require('./files/previewPdf').previewPDF(file),
  saveToCameraRoll: (item: never) => require('./files/saveToAlbum').saveToCameraRoll(item),
  getAppCacheSize: () => require('./files/appCache').getAppCacheSize(),
  clearAppCache: () => require('./files/appCache').clearAppCache(),
  showUpdate: (update: never) => require('./updates/showUpdate').showUpdate(update),
  tencentFace: (person: never) => require('./practice/faceCheck').tencentFace(person),
};
