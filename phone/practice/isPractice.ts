import { Platform } from 'react-native';

/** False in a phone's release build, which plays nothing. */
export const isPractice = __DEV__ || Platform.OS === 'web';
