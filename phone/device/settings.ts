import { Linking, PermissionsAndroid, Platform } from 'react-native';

export const openAppSettingPage = () => Linking.openSettings();

/** Android asks for the right to show notices since version 13. */
export async function checkNotificationEnabled() {
  if (Number(Platform.Version) >= 33)
    await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
}

export async function requestPermissionIOS({ permission }: { permission: 'CAMERA' | 'PHOTO_LIBRARY' }) {
  const { status } =
    permission === 'CAMERA'
      ? await (await import('expo-camera')).Camera.requestCameraPermissionsAsync()
      : await (await import('expo-media-library')).requestPermissionsAsync();
  return { status };
}
