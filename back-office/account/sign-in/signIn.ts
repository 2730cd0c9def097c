/*
 * Signs brokers in and out, and turns a sign-in with an unknown number into an application. The
 * application waits with its digest until approveApplication makes a person of it. After that, the
 * same number and password start a session.
 */
import { type Acts, type Answers, Refusal } from '../../answers.ts';
import type { Office } from '../../office.ts';
import { openPerson } from '../persons.ts';
import { settings } from '../settings.ts';
import { startSession } from './sessions.ts';

export const openApplications = () => ({
  /** Phone numbers that asked for an account, with the digest of the password they chose. */
  applications: new Map<string, string>(),
});

/** An unknown number applies for an account by signing in. It may be mistyped, so the message suits both. */
function applyForAccount(office: Office, phone: string, digest: string): never {
  // The first digest stays. Whoever tries again with another password still gets the account with
  // the first one.
  if (!office.account.applications.has(phone)) office.account.applications.set(phone, digest);
  throw new Refusal(settings.applicationUnderReview, '该手机号暂无可用账号，请核对号码或等待审核');
}

export const signInAnswers: Answers = {
  'POST /login/login'({ office, body: { userName, password, imeiCode } }) {
    if (!userName || !password) throw new Refusal('E0001', '请输入手机号和密码');
    const person = office.account.persons.find(({ phone }) => phone === userName);
    if (!person) return applyForAccount(office, userName, password);
    if (person.passwordDigest !== password) throw new Refusal('E0001', '手机号或密码错误');
    return startSession(office, person, imeiCode);
  },

  'GET /login/logout'({ office, headers }) {
    // Deleting an id that the map does not hold does nothing, so signing out twice succeeds.
    office.account.sessions.delete(headers['x-id']);
  },

  'GET /login/checkDeviceStatus'({ office, query: { id = '' } }) {
    if (office.account.droppedDevices.has(id)) throw new Refusal('E0001', '您的账号已在其他设备登录');
  },
};

export const signInActs: Acts = {
  approveApplication(office, { phone }) {
    // The map compares keys without converting them, so a number sent by a tester has to become a
    // text to be found.
    const digest = office.account.applications.get(String(phone));
    if (!digest) throw new Error(`Nobody applied with the number ${phone}.`);
    office.account.applications.delete(String(phone));
    office.account.persons.push(
      openPerson(office.account.persons.length, [['BROKER', '211']], String(phone), digest),
    );
  },
};
