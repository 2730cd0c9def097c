import { Platform, type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string | null };
}

/** While somebody works on the app, the practice back office runs where the app's script comes from. */
function developersMachine() {
  if (Platform.OS === 'web') return window.location.hostname;
  const address = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL;
  const host = /^https?:\/\/([^/:]+)/.exec(address ?? '')?.[1] ?? 'localhost';
  // On an Android emulator "localhost" is the emulator itself. It reaches the computer under this address.
  return Platform.OS === 'android' && host === 'localhost' ? '10.0.2.2' : host;
}

function findHost() {
  if (__DEV__) return `http://${developersMachine()}:${process.env.EXPO_PUBLIC_OFFICE_PORT ?? 4600}`;
  // The practice back office serves the browser version itself. A release build for phones has to be told its hosts,
  // and says so when it has not.
  return Platform.OS === 'web' ? window.location.origin : '';
}

export const practiceOfficeHost = findHost();

/** A value that only works with the practice office. A release build for phones has to be told its own. */
export const practice = (value: string) => (practiceOfficeHost ? value : '');
