import { Linking, PermissionsAndroid, Platform } from 'react-native';

export const openAppSettingPage = () => Linking.openSettings();

/** From version 13 on, Android shows notifications only after the broker has allowed them. */
export async function checkNotificationEnabled() {
  if (Number(Platform.Version) >= 33)
    await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
}

export async function requestPermissionIOS({ permission }: { permission: 'CAMERA' | 'PHOTO_LIBRARY' }) {
  const { status } = await (permission === 'CAMERA' ? askForCamera() : askForPhotos());
  return { status };
}

// Loaded only when they are needed, because both packages are large.
const askForCamera = () =>
  (require('expo-camera') as typeof import('expo-camera')).Camera.requestCameraPermissionsAsync();
/** Only to add to them: whoever wants to keep his album from the app can still save. */
const askForPhotos = () =>
  (require('expo-media-library') as typeof import('expo-media-library')).requestPermissionsAsync(true);
