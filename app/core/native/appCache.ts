import { Image } from 'expo-image';
import { NativeModules } from 'react-native';

import { practicePhone } from '../../../phone/practicePhone';
import { callsTo } from './calls';
import { isAndroid } from './platform';

type ClearCache = {
  getAppCacheSize: (hear: (megabytes: number | string) => void) => void;
  clearAppCache: (hear: () => void) => void;
};

// As with the rest of the native part, a build may bring the company's own module.
const module: ClearCache | undefined = NativeModules.ClearCache;
const { ask, fire } = callsTo(practicePhone);

/** What the phone keeps so that the app need not load it again. */
export const appCache = {
  /** In megabytes. */
  size: () =>
    module ? new Promise<number | string>((hear) => module.getAppCacheSize(hear)) : ask('getAppCacheSize'),
  async clear() {
    await (module ? new Promise<void>((hear) => module.clearAppCache(hear)) : ask('clearAppCache'));
    // With the files went an iPhone's folder for pictures, or an Android's list of them. Until this makes them anew, no
    // picture is kept.
    await Image.clearDiskCache().catch(() => {});
  },
  /** For the start of the app. */
  tidy() {
    if (isAndroid) fire('forgetInstalledPackage');
  },
};
