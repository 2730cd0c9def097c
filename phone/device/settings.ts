import { Linking, PermissionsAndroid, Platform } from 'react-native';

export const openAppSettingPage = () => Linking.openSettings();

/** Android asks for the right to show notices since version 13. */
export async function checkNotificationEnabled() {
  if (Number(Platform.Version) >= 33)
    await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
}

export async function requestPermissionIOS({ permission }: { permission: 'CAMERA' | 'PHOTO_LIBRARY' }) {
  const { status } = await (permission === 'CAMERA' ? askForCamera() : askForPhotos());
  return { status };
}

// Both packages are large and seldom needed.
const askForCamera = () =>
  (require('expo-camera') as typeof import('expo-camera')).Camera.requestCameraPermissionsAsync();
const askForPhotos = () =>
  (require('expo-media-library') as typeof import('expo-media-library')).requestPermissionsAsync();
