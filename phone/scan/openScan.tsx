/*
 * Asks for the camera first, then opens the scanner and resolves with its code.
 */
import { Camera } from 'expo-camera';

import { Explained } from '../Explained';
import { openSheet } from '../sheets/openSheet';
import { Scanner } from './Scanner';

export async function openScan() {
  const { granted } = await Camera.requestCameraPermissionsAsync();
  // Thrown before a sheet opens. Being Explained, its text reaches the app as the answer's
  // message.
  if (!granted) throw new Explained('未获取到相机权限，请在应用设置>Velmora经纪中开启“相机”权限');
  return openSheet<{ code: string }>((end) => <Scanner {...end} />);
}
