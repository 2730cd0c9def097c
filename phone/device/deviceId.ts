import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItemAsync, setItemAsync } from 'expo-secure-store';
import { Platform } from 'react-native';

const KEY = 'deviceId';
// With a backup it would move to his next iPhone, and this one would still count as signed in.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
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
  const id = (kept !== 'unreadable' && kept) || (await systemId()) || randomUUID();
  // What can't be read now may be read later, so nothing is written over it. A kept id is stored again: earlier
  // versions of the app let it move to another iPhone.
  if (kept !== 'unreadable') await setItemAsync(KEY, id, options).catch(() => {});
  return id;
}
