import { emit } from '../core/events';
import { httpSetup } from '../core/http/client';
import { nativeBridge } from '../core/native/nativeBridge';
import { isIOS } from '../core/native/playedPhone';
import { context } from '../core/session/context';
import { loadPerson } from '../core/session/person';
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
  await resumeSession(managerSid);
  return 'TabHome';
}

async function resumeSession(managerSid: string) {
  context.managerSid = managerSid;
  httpSetup.setup({ managerSid });
  httpSetup.initInterceptors();
  emit('showWaterMark', true);

  const person = startSession().catch(() => undefined);
  // A person known from last time is enough to begin with; the fresh record arrives while the tabs are in use.
  if (!(await loadPerson()).id) await person;
}
