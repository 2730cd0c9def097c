import { Platform } from 'react-native';

const onAndroidEmulator = 'http://10.0.2.2:4600';
const onThisMachine = 'http://localhost:4600';

function findHost() {
  if (process.env.EXPO_PUBLIC_OFFICE) return process.env.EXPO_PUBLIC_OFFICE;
  // The practice back office serves the browser version itself.
  if (Platform.OS === 'web') return window.location.origin;
  // A release build for phones has to be told its hosts, and says so when it has not.
  if (!__DEV__) return '';
  return Platform.OS === 'android' ? onAndroidEmulator : onThisMachine;
}

export const practiceOfficeHost = findHost();
