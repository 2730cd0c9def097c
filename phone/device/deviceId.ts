import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { AFTER_FIRST_UNLOCK, getItemAsync, setItemAsync } from 'expo-secure-store';
import { Platform } from 'react-native';

const KEY = 'deviceId';
const systemId = Platform.select<() => Promise<string | null>>({
  ios: getIosIdForVendorAsync,
  default: async () => getAndroidId(),
});

let known: Promise<string> | undefined;

/**
 * A new installation gets another id from an iPhone. The first one survives in secure storage. Until the app closes
 * the id stays the same in any case: with another one the broker would count as signed in elsewhere.
 */
export const getUniqueId = () => (known ??= findId());

async function findId() {
  const kept = await getItemAsync(KEY).catch(() => 'unreadable' as const);
  if (kept && kept !== 'unreadable') return kept;

  const id = (await systemId()) || randomUUID();
  // What can't be read now may be read later, so nothing is written over it.
  if (!kept) await setItemAsync(KEY, id, { keychainAccessible: AFTER_FIRST_UNLOCK }).catch(() => {});
  return id;
}
