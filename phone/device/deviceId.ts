import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { getItemAsync, setItemAsync } from 'expo-secure-store';
import { Platform } from 'react-native';

const KEY = 'deviceId';
const systemId = Platform.select<() => Promise<string | null>>({
  ios: getIosIdForVendorAsync,
  default: async () => getAndroidId(),
});

/**
 * An iPhone gives the app another id after a new installation. The first one is kept in secure storage, which
 * survives that.
 */
export async function getUniqueId() {
  const kept = await getItemAsync(KEY);
  if (kept) return kept;

  const id = (await systemId()) || randomUUID();
  await setItemAsync(KEY, id);
  return id;
}
