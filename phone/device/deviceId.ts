import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { getItemAsync, setItemAsync } from 'expo-secure-store';
import { Platform } from 'react-native';

const KEY = 'deviceId';
const systemId = Platform.select<() => Promise<string | null>>({
  ios: getIosIdForVendorAsync,
  default: async () => getAndroidId(),
});

/** The phone's own id. An iPhone gives the app another one after a new installation, but keeps what was stored. */
export async function getUniqueId() {
  const kept = await getItemAsync(KEY);
  if (kept) return kept;

  const id = (await systemId()) || randomUUID();
  await setItemAsync(KEY, id);
  return id;
}
