import type { Query } from '@tanstack/react-query';

import type { PersonRecord } from '../../domain/persons/persons';
import { emit } from '../events';
import { APIS } from '../http/apis';
import { http, httpSetup } from '../http/client';
import { Explained, Interrupted } from '../http/failures';
import { get, post } from '../http/request';
import { nativeBridge } from '../native/nativeBridge';
import { isOpen, navigate, resetTo } from '../navigation/navigation';
import { queryClient } from '../queryClient';
import { loadOr, storage } from '../storage/storage';
import { refreshBusinessCard } from './businessCard';
import { context } from './context';
import { loadCustomerTypeRight } from './customerTypeRight';
import { deviceFacts } from './device';
import { forgetPerson, loadPerson, savePerson } from './person';

type Session = { managerSid: string; imeiCode: string };

/** Begins a session, after each accepted sign-in and after a registration. Ends it if the broker stops waiting. */
export async function signIn(session: Session, username: string, signal: AbortSignal) {
  httpSetup.setup(session);
  await storage.save({ key: 'managerSid', data: session.managerSid, expires: null });
  await storage.save({ key: 'userInfo', data: { username, imeiCode: session.imeiCode }, expires: null });

  await storage.remove({ key: 'bandLookTime' });
  // The record of the broker who signed in here before must not be taken for this one's.
  if ((await loadPerson()).phone !== username) await forgetPerson();
  const person = await refreshPerson(signal).finally(() => signal.aborted && endSession());
  if (!signal.aborted) await enterTabs(person);
}

async function enterTabs(person: PersonRecord) {
  void greetPhone();
  void storage.remove({ key: 'wechatCard' }).then(() => refreshBusinessCard(person));
  void quietly(post('/security/notify/notify/saveNotifyOpenTime'));
  navigate('TabHome');
  await loadCustomerTypeRight();
}

/** After a passed face check: repeats the requests that it interrupted, and completes a sign-in that it cut off. */
export async function continueSession() {
  const isInterrupted = ({ state }: Query) => state.error instanceof Interrupted;
  void queryClient.refetchQueries({ type: 'active', predicate: isInterrupted });
  const person = await quietly(refreshPerson());
  if (person && !isOpen('TabHome')) await enterTabs(person);
}

/**
 * Resumes the session of the app's last run. If the person can't be loaded, chat
 * and push messages start with the record from then.
 */
export async function resumeSession() {
  const person = await quietly(refreshPerson());
  // Customers see it, and the phone would keep the old one for good.
  if (person) void refreshBusinessCard(person);
  const known = person ? {} : await loadPerson();
  if (known.id && introduced !== context.managerSid) void introducePhone(known as PersonRecord);
}

/** Loads the signed-in person with his current position and rights. */
export const refreshPerson = async (signal?: AbortSignal) =>
  receivePerson(await get(APIS.pickPersonInfo, {}, signal));

/** Stores the person record from any answer, and starts what depends on it. */
export async function receivePerson(person: PersonRecord | null) {
  // An empty answer must not replace the person who is known.
  if (!person?.id) throw new Explained('未获取到用户信息，请稍后再试');
  const record = { ...person, photoUrl: person.photoUrl?.replaceAll('{size}', '240x240') };
  await savePerson(record);
  emit('showWaterMark', true);
  // Not awaited: the broker needn't wait for push messages and chat.
  if (introduced !== context.managerSid) void introducePhone(record);
  return record;
}

/** The session for which push messages and the chat were set up last. */
let introduced = '';

/** Sets up push messages and the chat again if the phone has lost them. */
export function introduceAgain() {
  introduced = '';
  void greetPhone();
  return refreshPerson();
}

async function introducePhone(person: PersonRecord) {
  const { managerSid } = context;
  introduced = managerSid;
  const forget = () => {
    // Tried again the next time the person is loaded.
    if (introduced === managerSid) introduced = '';
  };
  // Not awaited: a phone may get no id for push messages, but has its own chats and maps all the same.
  void bindYunInfo(person).catch(forget);
  const chat = await get(APIS.userBindIM).catch(forget);
  if (context.managerSid !== managerSid) return;
  if (chat?.userId) await storage.save({ key: 'chatUserId', data: chat.userId, expires: null });
  await signPhoneIn(person, forget);
}

/**
 * Signs the phone in with what is known from before. The office may take a minute to answer, and chats, maps and lead
 * packages that are opened until then would stay empty.
 */
export async function greetPhone() {
  const { managerSid } = context;
  const known = await loadPerson();
  if (known.id && context.managerSid === managerSid) await signPhoneIn(known);
}

async function signPhoneIn(person: Partial<PersonRecord>, fail = () => {}) {
  const { managerSid, baseURL: baseUrl } = context;
  const device = await deviceFacts().catch(fail);
  // Read last, so that a later sign-in never knows less than the one before.
  const userId = await loadOr('chatUserId', '');
  if (context.managerSid !== managerSid) return;
  if (device) context.imeiCode = device.deviceCode;
  nativeBridge.login({ userInfo: { ...person, imeiCode: context.imeiCode, managerSid, baseUrl, userId } });
  emit('phoneSignedIn');
}

async function bindYunInfo(person: PersonRecord) {
  const { registerID } = await nativeBridge.getJpushRegistrationID();
  if (!registerID) return;
  const { deviceCode, brandName, deviceId, systemName, systemVersion, appVersion } = await deviceFacts();
  await post('/security/push/pushBind', {
    address: '',
    appVersion,
    brandName,
    deviceType: systemName,
    imeiCode: deviceCode,
    latitude: '',
    longitude: '',
    mobileType: deviceId,
    personId: person.id,
    pushPlatform: 'JPUSH',
    registrationId: registerID,
    version: systemVersion,
  });
}

/** Ends the session and shows the sign-in screen. May be called repeatedly. */
export async function logOut() {
  if (!context.managerSid) {
    // A sign-in screen that is already open keeps what the broker has typed.
    if (!isOpen('Login')) resetTo('Login');
    return;
  }

  await endSession();
  resetTo('Login');
  // The next broker on this phone must not see this one's lists.
  queryClient.clear();
}

async function endSession() {
  const { managerSid } = context;
  httpSetup.setup({ managerSid: '' });
  void quietly(http.get('/login/logout', { headers: { 'X-ID': managerSid } }));
  nativeBridge.logout();
  emit('showWaterMark', false);
  emit('sessionEnded');
  await Promise.all([
    storage.remove({ key: 'managerSid' }),
    storage.remove({ key: 'cardId' }),
    storage.remove({ key: 'wechatCard' }),
  ]);
}

const quietly = <T>(request: Promise<T>) => request.catch(() => undefined);
