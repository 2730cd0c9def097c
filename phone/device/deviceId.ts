import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { getItemAsync, setItemAsync } from 'expo-secure-store';
import { Platform } from 'react-native';

const KEY = 'deviceId';
const systemId = Platform.select<() => Promise<string | null>>({
  ios: getIosIdForVendorAsync,
  default: async () => getAndroidId(),
});

/** A new installation gets another id from an iPhone. The first one survives in secure storage. */
export async function getUniqueId() {
  const kept = await getItemAsync(KEY);
  if (kept) return kept;

  const id = (await systemId()) || randomUUID();
  await setItemAsync(KEY, id);
  return id;
}
