import { useEffect } from 'react';

import { emit, emitNamed, useAppEvent } from '../core/events';
import { Refused } from '../core/http/failures';
import { get } from '../core/http/request';
import { nativeBridge } from '../core/native/nativeBridge';
import { isIOS } from '../core/native/playedPhone';
import { deviceFacts } from '../core/session/device';
import { refreshPerson } from '../core/session/session';
import { toastFailure } from '../core/toast';
import { openNotification } from './openNotification';

/** What the home tab does for the whole app while somebody is signed in. */
export function useHomeDuties() {
  useAppEvent('OpenNotification', openNotification);
  useAppEvent('dropDevice', () => void checkDevice());
  // A failure leaves the person as he was.
  useAppEvent('refreshHome', () => void refreshPerson().catch(() => {}));
  useAppEvent('goToRNPage', (page) => {
    if (page?.target) emitNamed(page.target, page.params);
  });

  useEffect(() => {
    if (!isIOS) void openNoticeThatStartedTheApp();
  }, []);
}

/** Another phone may have taken over the session. */
async function checkDevice() {
  try {
    const { deviceCode } = await deviceFacts();
    await get('/login/checkDeviceStatus', { id: deviceCode });
  } catch (error) {
    if (!(error instanceof Refused)) return;
    toastFailure(error);
    emit('Logout');
  }
}

async function openNoticeThatStartedTheApp() {
  const notice = await nativeBridge.readOfflineNotification().catch(() => undefined);
  if (notice?.extras) emit('OpenNotification', notice.extras);
}
