import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { AFTER_FIRST_UNLOCK, getItemAsync, setItemAsync } from 'expo-secure-store';
import { Platform } from 'react-native';

const KEY = 'deviceId';
const systemId = Platform.select<() => Promise<string | null>>({
  ios: getIosIdForVendorAsync,
  default: async () => getAndroidId(),
});

let made: string | undefined;

/** A new installation gets another id from an iPhone. The first one survives in secure storage. */
export async function getUniqueId() {
  const kept = await getItemAsync(KEY).catch(() => 'unreadable' as const);
  if (kept && kept !== 'unreadable') return kept;

  made ??= (await systemId()) || randomUUID();
  // What can't be read now may be read later, so nothing is written over it. On a full phone the id lasts until
  // the app closes.
  if (!kept) await setItemAsync(KEY, made, { keychainAccessible: AFTER_FIRST_UNLOCK }).catch(() => {});
  return made;
}
