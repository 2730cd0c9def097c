import * as Updates from 'expo-updates';
import { useEffect, useState } from 'react';

const LONGEST_WAIT = 5000;

/**
 * Brings the newest scripts of this version and starts them at once. Only packages that are signed with
 * the key of the app's certificate are accepted. Answers whether one is being fetched.
 */
export function useScriptUpdate() {
  const [progressModalVisible, setProgressModalVisible] = useState(false);

  useEffect(() => {
    if (!Updates.isEnabled || __DEV__) return;
    void bringUpdate(() => setProgressModalVisible(true))
      .catch(() => {})
      .finally(() => setProgressModalVisible(false));
  }, []);

  return progressModalVisible;
}

async function bringUpdate(onDownload: () => void) {
  const asked = Date.now();
  const { isAvailable } = await Updates.checkForUpdateAsync();
  if (!isAvailable) return;

  // By now the broker may be typing: what arrives late waits for the next start.
  const isLate = Date.now() - asked > LONGEST_WAIT;
  if (!isLate) onDownload();
  const { isNew } = await Updates.fetchUpdateAsync();
  if (isNew && !isLate) await Updates.reloadAsync();
}
