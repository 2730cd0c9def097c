import { Platform } from 'react-native';

/** False only in release builds for phones: they must not pretend to have services that are missing. */
export const isPractice = __DEV__ || Platform.OS === 'web';
