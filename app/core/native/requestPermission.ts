import { type Permission, PermissionsAndroid } from 'react-native';

import { practicePhone } from '../../../phone/practicePhone';
import { globalToast } from '../toast';
import { joined } from '../tool/texts';
import { systemAlert } from './alert';
import { callsTo } from './calls';
import { system } from './metrics';
import { nativeBridge } from './nativeBridge';
import { isIOS, isWeb } from './platform';

type PermissionName = 'CAMERA' | 'STORAGE' | 'LOCATION';
type Verdict = 'granted' | 'denied' | 'cancel' | 'error';
type PermissionRequest = {
  permissionName: PermissionName;
  title?: string;
  /** What the app needs it for. */
  message?: string;
  openSettings?: boolean;
  showErrorMessage?: boolean;
};

const labels = { CAMERA: '相机、照片/媒体内容', STORAGE: '存储', LOCATION: '定位' };
/** The names in an iPhone's settings. There the app never asks for the location. */
const iphoneLabels: Partial<typeof labels> = { CAMERA: '相机', STORAGE: '照片' };

/**
 * Asks for one of the phone's rights before a screen uses it. Resolves with
 * "granted" or rejects with another verdict.
 */
export async function requestPermission(request: PermissionRequest): Promise<'granted'> {
  const ask = isWeb ? askPracticePhone : isIOS ? askIphone : askAndroid;
  const verdict = await ask(request).catch((): Verdict => 'error');
  if (verdict === 'granted') return verdict;
  if (verdict === 'denied') explainRefusal(request);
  return Promise.reject(verdict);
}

const askPracticePhone = ({ permissionName, message }: PermissionRequest) =>
  callsTo(practicePhone).ask<Verdict>('requestPermission', { permissionName, message });

async function askIphone({ permissionName }: PermissionRequest): Promise<Verdict> {
  if (permissionName === 'LOCATION') return 'denied';
  const permission = permissionName === 'CAMERA' ? 'CAMERA' : 'PHOTO_LIBRARY';
  const status = await nativeBridge.requestPermissionIOS({ permission }).catch(() => 'denied');
  return status === 'granted' ? 'granted' : 'denied';
}

async function askAndroid({ permissionName, title, message }: PermissionRequest): Promise<Verdict> {
  const rights = rightsOf(permissionName);
  if (await areHeld(rights)) return 'granted';

  const isAgreed = await new Promise((resolve) =>
    systemAlert(title ?? `“Velmora经纪”需要“${labels[permissionName]}”权限：`, message, [
      { text: '取消', onPress: () => resolve(false) },
      { text: '去设置', onPress: () => resolve(true) },
    ]),
  );
  if (!isAgreed) return 'cancel';

  await PermissionsAndroid.requestMultiple(rights);
  return (await areHeld(rights)) ? 'granted' : 'denied';
}

function rightsOf(name: PermissionName): Permission[] {
  if (name === 'LOCATION') {
    return ['android.permission.ACCESS_FINE_LOCATION', 'android.permission.ACCESS_COARSE_LOCATION'];
  }
  // Since version 13 Android grants no storage rights any more, only rights to pictures and videos.
  const files: Permission[] =
    Number(system.Version) >= 33
      ? ['android.permission.READ_MEDIA_IMAGES', 'android.permission.READ_MEDIA_VIDEO']
      : ['android.permission.READ_EXTERNAL_STORAGE', 'android.permission.WRITE_EXTERNAL_STORAGE'];
  return name === 'CAMERA' ? ['android.permission.CAMERA', ...files] : files;
}

async function areHeld(rights: Permission[]) {
  const held = await Promise.all(rights.map(isHeld));
  return held.every(Boolean);
}

async function isHeld(right: Permission) {
  if (await PermissionsAndroid.check(right)) return true;
  // It is enough if the broker lets the app see some of his pictures.
  return (
    right.includes('READ_MEDIA') &&
    PermissionsAndroid.check('android.permission.READ_MEDIA_VISUAL_USER_SELECTED')
  );
}

function explainRefusal({
  permissionName,
  message,
  openSettings,
  showErrorMessage = true,
}: PermissionRequest) {
  const label = (isIOS ? iphoneLabels : labels)[permissionName];
  if (!label) return;
  if (openSettings) nativeBridge.openAppSettingPage();
  else if (showErrorMessage) {
    const way = `请在应用设置>Velmora经纪中开启“${label}”权限。`;
    globalToast.show(joined([message, way], '\n'), 2000);
  }
}
