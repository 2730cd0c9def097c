import { emit } from '../core/events';
import { httpSetup } from '../core/http/client';
import { nativeBridge } from '../core/native/nativeBridge';
import { isIOS } from '../core/native/playedPhone';
import { startSession } from '../core/session/session';
import { loadOr } from '../core/storage/storage';

/** Restores the session and says where the app begins. */
export async function getPrivacyRemind(): Promise<'PrivacyAuthorization' | 'Login' | 'TabHome'> {
  const [managerSid, consent] = await Promise.all([loadOr('managerSid', ''), loadOr('isPrivacyRemind', '')]);
  if (consent !== 'READ') return 'PrivacyAuthorization';

  if (!isIOS) nativeBridge.initThirdPartySDK();
  if (!managerSid) {
    emit('showWaterMark', false);
    return 'Login';
  }
  resumeSession(managerSid);
  return 'TabHome';
}

function resumeSession(managerSid: string) {
  httpSetup.setup({ managerSid });
  httpSetup.initInterceptors();
  emit('showWaterMark', true);

  // The tabs open with the person known from last time; the fresh record arrives while they are in use.
  void startSession().catch(() => {});
}
