import * as Updates from 'expo-updates';
import { useEffect, useEffectEvent } from 'react';

import { logFailure } from '../core/http/log';
import { hasTappedNotification } from '../core/session/tappedNotification';
import { pause } from '../core/time/timers';
import { useBusy } from '../widgets/dialogs/useBusy';

const LONGEST_CHECK = 5000;
const LONGEST_DOWNLOAD = 20_000;

/**
 * Loads the newest scripts for this version of the app and restarts with them. Only packages that are signed
 * with the key of the app's certificate are accepted. The update server gets a lasting id of this installation, so
 * `app.json` keeps the phone from asking by itself, before the broker has agreed to the privacy notice. It does so only
 * if the app has failed while it started: then nothing here could bring the update that mends it.
 */
export function ScriptUpdate() {
  const { whileBusy } = useBusy('正在更新');
  // Without updates the app goes on as it is. In development the log says why there are none.
  const bring = useEffectEvent(() => void bringUpdate(whileBusy).catch(logFailure));
  useEffect(() => bring(), []);

  return null;
}

async function bringUpdate(whileBusy: ReturnType<typeof useBusy>['whileBusy']) {
  const asked = Date.now();
  const found = await Updates.checkForUpdateAsync();
  const goesBack = found.isRollBackToEmbedded && !Updates.isEmbeddedLaunch;
  if (!found.isAvailable && !goesBack) return;

  const download = Updates.fetchUpdateAsync();
  // An update that arrives later waits for the next start, because the broker may already be typing. It also waits if he
  // has tapped a notification: the phone tells of it only once.
  const isEarly = Date.now() - asked < LONGEST_CHECK && !hasTappedNotification();
  const inTime = isEarly && (await whileBusy(() => Promise.race([download, pause(LONGEST_DOWNLOAD)])));
  const mayRestart = inTime && !hasTappedNotification();
  if (mayRestart && (inTime.isNew || inTime.isRollBackToEmbedded)) await Updates.reloadAsync();
  await download;
}
