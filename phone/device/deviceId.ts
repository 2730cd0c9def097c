import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { getItemAsync, setItemAsync } from 'expo-secure-store';
import { Platform } from 'react-native';

const KEY = 'deviceId';
const systemId = Platform.select<() => Promise<string | null>>({
  ios: getIosIdForVendorAsync,
  default: async () => getAndroidId(),
});

let made: string | undefined;

/** A new installation gets another id from an iPhone. The first one survives in secure storage. */
export async function getUniqueId() {
  const kept = await getItemAsync(KEY);
  if (kept) return kept;

  made ??= (await systemId()) || randomUUID();
  // On a full phone the id lasts until the app closes.
  await setItemAsync(KEY, made).catch(() => {});
  return made;
}
