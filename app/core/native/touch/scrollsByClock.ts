import { Platform } from 'react-native';

import { isIOS } from '../platform';

/**
 * Whether a tap on an iPhone's clock scrolls to the top. From iOS 27 on, the system takes each tap in a page's header for
 * one, also those on its buttons (react-native #56061).
 */
export const scrollsByClock = isIOS && parseInt(String(Platform.Version), 10) < 27;
