import { emit } from '../core/events';
import { httpSetup } from '../core/http/client';
import { nativeBridge } from '../core/native/nativeBridge';
import { isIOS } from '../core/native/platform';
import { forgetPerson } from '../core/session/person';
import { resumeSession } from '../core/session/session';
import { loadOr, storage } from '../core/storage/storage';

/** Restores the session and says where the app begins. */
export async function getPrivacyRemind(): Promise<'PrivacyAuthorization' | 'Login' | 'TabHome'> {
  const [managerSid, consent] = await Promise.all([loadOr('managerSid', ''), loadOr('isPrivacyRemind', '')]);
  if (consent !== 'READ') {
    // An iPhone keeps what is stored securely when the app is deleted. Whoever installs it next may be somebody else.
    await Promise.all([storage.remove({ key: 'managerSid' }), forgetPerson()]);
    return 'PrivacyAuthorization';
  }

  if (!isIOS) nativeBridge.initThirdPartySDK();
  if (!managerSid) {
    emit('showWaterMark', false);
    return 'Login';
  }
  httpSetup.setup({ managerSid });
  httpSetup.initInterceptors();
  emit('showWaterMark', true);
  // The tabs open with the person known from last time; the fresh record arrives while they are in use.
  void resumeSession();
  return 'TabHome';
}
