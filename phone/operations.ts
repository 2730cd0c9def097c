import { getUniqueId } from './device/deviceId';
import { startMapNavigation } from './device/mapNavigation';
import { checkNotificationEnabled, openAppSettingPage, requestPermissionIOS } from './device/settings';
import { leaveApp } from './practice/leaveApp';
import { wechatOperations } from './practice/wechat';
import { systemAlert } from './sheets/systemAlert';
import { login, logout, setupEnv } from './signedIn';

type Operation = (param: never) => unknown;

/** What the phone does when the app asks. An operation without an entry succeeds and answers nothing. */
export const operations: Record<string, Operation> = {
  login,
  logout,
  setupEnv,

  getUniqueId,
  getJpushRegistrationID: () => ({ registerID: 'practice-push-id' }),
  getIMUnreadCount: () => ({ count: 0 }),
  checkNotificationEnabled,
  openAppSettingPage,
  requestPermissionIOS,
  /** Asked in a browser only, where every right is granted. */
  requestPermission: () => 'granted',
  systemAlert,
  leaveApp,
  startMapNavigation,
  ...wechatOperations,

  // Loaded when they are first needed.
  openScan: async () => (await import('./scan/openScan')).openScan(),
  openDatePicker: async (range: never) => (await import('./dates/openDatePicker')).openDatePicker(range),
  openPDFPicker: async (options: never) => (await import('./files/pickPdf')).openPDFPicker(options),
  previewPDF: async (file: never) => (await import('./files/previewPdf')).previewPDF(file),
  saveToCameraRoll: async (item: never) => (await import('./files/saveToAlbum')).saveToCameraRoll(item),
  showUpdate: async (update: never) => (await import('./updates/showUpdate')).showUpdate(update),
  tencentFace: async (person: never) => (await import('./practice/faceCheck')).tencentFace(person),
};
