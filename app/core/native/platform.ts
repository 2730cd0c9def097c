import { Platform } from 'react-native';

export const isWeb = Platform.OS === 'web';

// In a browser the app plays an Android phone in production. "?phone=ios&env=testing" plays another one.
const played = (what: string) => (isWeb ? new URLSearchParams(window.location.search).get(what) : null);

export const isIOS = isWeb ? played('phone') === 'ios' : Platform.OS === 'ios';
/** False in a browser that plays an Android phone. */
export const isAndroid = Platform.OS === 'android';
export const playedEnvironment = played('env') ?? undefined;
