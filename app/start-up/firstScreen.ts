import { emit } from '../core/events';
import { httpSetup } from '../core/http/client';
import { forgetPerson } from '../core/session/person';
import { greetPhone, resumeSession } from '../core/session/session';
import { loadOr, storage } from '../core/storage/storage';
import { pause } from '../core/time/timers';
import { forgetFormerApp } from './formerApp';
import { startServices } from './startServices';

/** In ms. The phone may take its time to say which one it is. */
const LONGEST_GREETING = 1000;

/** Restores the session and returns the first screen. */
export async function getPrivacyRemind(): Promise<'PrivacyAuthorization' | 'Login' | 'TabHome'> {
  void forgetFormerApp();
  const [managerSid, consent] = await Promise.all([loadOr('managerSid', ''), loadOr('isPrivacyRemind', '')]);
  if (consent !== 'READ') {
    // iPhones keep secure storage when an app is deleted, so this session may belong to an earlier owner of
    // the phone.
    await Promise.all([storage.remove({ key: 'managerSid' }), forgetPerson()]);
    return 'PrivacyAuthorization';
  }

  startServices();
  if (!managerSid) {
    emit('showWaterMark', false);
    return 'Login';
  }
  // Stored again, since earlier versions of the app let it move to another iPhone.
  void storage.save({ key: 'managerSid', data: managerSid, expires: null });
  httpSetup.setup({ managerSid });
  httpSetup.initInterceptors();
  emit('showWaterMark', true);
  // The tabs open with the stored person while the current record is loading.
  void resumeSession();
  // A notification may at once open a chat, which the phone draws.
  await Promise.race([greetPhone(), pause(LONGEST_GREETING)]);
  return 'TabHome';
}
