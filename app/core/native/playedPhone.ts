import { Platform } from 'react-native';

// In a browser the app plays an Android phone, or an iPhone with ?phone=ios.
const playsIphone = () => new URLSearchParams(window.location.search).get('phone') === 'ios';

export const isWeb = Platform.OS === 'web';
export const isIOS = isWeb ? playsIphone() : Platform.OS === 'ios';
