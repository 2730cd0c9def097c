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
/** `unasked`: an Android no longer asks for a right that has been refused for good. */
type Answer = Verdict | 'unasked';
type PermissionRequest = {
  permissionName: PermissionName;
  title?: string;
  /** What the app needs it for. */
  message?: string;
  openSettings?: boolean;
  showErrorMessage?: boolean;
};

/** Since version 11 apps on Android add to the album, and get what is picked for them, without any right. */
const hasStorageRight = () => Number(system.Version) < 30;

/** In ms: nobody answers an Android's question sooner. */
const SOONEST = 500;

/** What the rights are called in the phone's settings. An iPhone is never asked for the location. */
const labels = {
  iphone: { CAMERA: '相机', STORAGE: '照片', LOCATION: '' },
  android: { CAMERA: '相机', STORAGE: '存储', LOCATION: '定位' },
  oldAndroid: { CAMERA: '相机、照片/媒体内容', STORAGE: '存储', LOCATION: '定位' },
};
const labelOf = (name: PermissionName) =>
  labels[isIOS ? 'iphone' : hasStorageRight() ? 'oldAndroid' : 'android'][name];

/**
 * Asks for one of the phone's rights before a screen uses it. Resolves with
 * "granted" or rejects with another verdict.
 */
export async function requestPermission(request: PermissionRequest): Promise<'granted'> {
  const ask = isWeb ? askPracticePhone : isIOS ? askIphone : askAndroid;
  const answer = await ask(request).catch((): Answer => 'error');
  if (answer === 'granted') return answer;
  if (answer === 'unasked') nativeBridge.openAppSettingPage();
  if (answer === 'denied') explainRefusal(request);
  return Promise.reject(answer === 'unasked' ? 'denied' : answer);
}

const askPracticePhone = ({ permissionName, message }: PermissionRequest) =>
  callsTo(practicePhone).ask('requestPermission', { permissionName, message });

async function askIphone({ permissionName }: PermissionRequest): Promise<Verdict> {
  if (permissionName === 'LOCATION') return 'denied';
  const permission = permissionName === 'CAMERA' ? 'CAMERA' : 'PHOTO_LIBRARY';
  const status = await nativeBridge.requestPermissionIOS({ permission }).catch(() => 'denied');
  return status === 'granted' ? 'granted' : 'denied';
}

async function askAndroid({ permissionName, title, message }: PermissionRequest): Promise<Answer> {
  const rights = rightsOf(permissionName);
  if (await areHeld(rights)) return 'granted';

  const isAgreed = await new Promise((resolve) =>
    systemAlert(title ?? `“Velmora经纪”需要“${labelOf(permissionName)}”权限：`, message, [
      { text: '取消', onPress: () => resolve(false) },
      { text: '去设置', onPress: () => resolve(true) },
    ]),
  );
  if (!isAgreed) return 'cancel';

  const askedAt = Date.now();
  const answers = Object.values(await PermissionsAndroid.requestMultiple(rights));
  const isUnasked = answers.includes('never_ask_again') && Date.now() - askedAt < SOONEST;
  if (await areHeld(rights)) return 'granted';
  return isUnasked ? 'unasked' : 'denied';
}

function rightsOf(name: PermissionName): Permission[] {
  if (name === 'LOCATION') {
    return ['android.permission.ACCESS_FINE_LOCATION', 'android.permission.ACCESS_COARSE_LOCATION'];
  }
  const storage: Permission[] = hasStorageRight() ? ['android.permission.WRITE_EXTERNAL_STORAGE'] : [];
  return name === 'CAMERA' ? ['android.permission.CAMERA', ...storage] : storage;
}

async function areHeld(rights: Permission[]) {
  const held = await Promise.all(rights.map((right) => PermissionsAndroid.check(right)));
  return held.every(Boolean);
}

function explainRefusal({
  permissionName,
  message,
  openSettings,
  showErrorMessage = true,
}: PermissionRequest) {
  const label = labelOf(permissionName);
  if (!label) return;
  if (openSettings) nativeBridge.openAppSettingPage();
  else if (showErrorMessage) {
    const way = `请在应用设置>Velmora经纪中开启“${label}”权限。`;
    globalToast.show(joined([message, way], '\n'), 2000);
  }
}
