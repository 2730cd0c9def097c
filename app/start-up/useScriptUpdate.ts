import * as Updates from 'expo-updates';
import { useEffect, useState } from 'react';

const LONGEST_CHECK = 5000;
const LONGEST_DOWNLOAD = 20_000;

/**
 * Brings the newest scripts of this version and starts them at once. Only packages that are signed with
 * the key of the app's certificate are accepted. Answers whether the broker has to wait for one.
 */
export function useScriptUpdate() {
  const [progressModalVisible, setProgressModalVisible] = useState(false);

  useEffect(() => {
    if (!Updates.isEnabled || __DEV__) return;
    void bringUpdate(setProgressModalVisible)
      .catch(() => {})
      .finally(() => setProgressModalVisible(false));
  }, []);

  return progressModalVisible;
}

async function bringUpdate(keepWaiting: (isWaiting: boolean) => void) {
  const asked = Date.now();
  const { isAvailable } = await Updates.checkForUpdateAsync();
  if (!isAvailable) return;

  // What arrives when the broker may be typing already waits for the next start.
  let isInTime = Date.now() - asked < LONGEST_CHECK;
  keepWaiting(isInTime);
  const timer = setTimeout(() => {
    isInTime = false;
    keepWaiting(false);
  }, LONGEST_DOWNLOAD);
  const { isNew } = await Updates.fetchUpdateAsync().finally(() => clearTimeout(timer));
  if (isNew && isInTime) await Updates.reloadAsync();
}
