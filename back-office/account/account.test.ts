/*
 * Runs the account part of the back office through its own requests, with a new app for each test
 * so that no state carries over. Brokers speak through askAs, a phone that isn't signed in through
 * phone, and the tester's side through practice, which reads things such as sent messages or
 * triggers events. Steps within a test build on each other, so their order matters. Time limits
 * are tested by mocking Date.now and restoring it afterwards.
 */
import { settings as appSettings } from '../../app/core/settings';
import type { PositionLink } from '../../app/domain/persons/persons';
import { createApp } from '../app.ts';
import { DAY, MINUTE } from '../calendar.ts';
import { askAs, phone, practice, signIn } from '../testing/askAs.ts';
import { settings } from './settings.ts';
import { digestOf } from './sign-in/passwords.ts';

const ME = '/security/personal/pickPersonInfo';

// App and office each hold their own copy of these settings; passwords digested in two ways would
// no longer match.
it('has the same settings as the app', () => {
  const { passwordDigest, applicationUnderReview } = settings;
  expect(appSettings).toMatchObject({ passwordDigest, applicationUnderReview });
});

it('lets a new password replace the old one, typed or proven by a message', async () => {
  const app = createApp();
  const broker = await askAs(app, '13800000004');
  // Only digests are sent, for the old password as well as the new one.
  const change = (from: string, to: string) =>
    broker.post('/security/personal/updatePsw', { oldPswMd5: digestOf(from), newPswMd5: digestOf(to) });

  expect((await change('wrong', 'Second2')).status).not.toBe('C0000');
  expect((await change('Velmora1', 'Second2')).result).toBe(true);
  expect((await signIn(app, '13800000004', 'Velmora1')).status).not.toBe('C0000');

  await phone(app).post('/login/sendSmsCode', { phone: '13800000004' });
  // Takes the code from the first message in the list, as the broker would read it on his phone.
  const [{ code }] = await practice(app, 'GET', 'sms');
  // Starts from a valid request, so each call below spoils just the field it names.
  const reset = (fields: object) =>
    phone(app).post('/login/retrievePass', { phone: '13800000004', code, password: 'Third33', ...fields });
  expect((await reset({ code: '0' })).status).not.toBe('C0000');
  // Digits alone don't make a password. The refusal doesn't use up the code, which still works
  // further down.
  expect((await reset({ password: '333333' })).status).not.toBe('C0000');
  // Six minutes on, the code has lapsed. Once the clock is restored the same code is accepted, so
  // the late attempt didn't spend it either.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * MINUTE);
  expect((await reset({})).message).toMatch('失效');
  clock.mockRestore();
  expect((await reset({})).result).toBe(true);
  // A code works once: the same request is refused after it has succeeded.
  expect((await reset({})).status).not.toBe('C0000');

  expect((await signIn(app, '13800000004', 'Second2')).status).not.toBe('C0000');
  expect((await signIn(app, '13800000004', 'Third33')).status).toBe('C0000');
});

it('takes a sign-in with an unknown number as an application, which the office may approve', async () => {
  const app = createApp();
  // The unknown number gets a status of its own instead of a plain refusal, and the same sign-in
  // succeeds after the approval.
  expect((await signIn(app, '13912345678', 'Mine123')).status).toBe('INFO10');
  await practice(app, 'POST', 'act', { what: 'approveApplication', phone: '13912345678' });
  expect((await signIn(app, '13912345678', 'Mine123')).status).toBe('C0000');
});

it('gives a broker the rights of the position that he takes', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const { result: before } = await broker.get(ME);
  expect(before.currentAuthMap).toContain('KIV_ROOM_SELECT');
  // The person's record holds the password digest, which must not appear anywhere in the answer.
  expect(JSON.stringify(before)).not.toContain(digestOf('Velmora1'));

  const assistant = before.addPositionLinkModelList.find(
    ({ positionName }: PositionLink) => positionName === '行政助理',
  );
  // The id is that of the link between person and position, not the positionId that the next
  // answer is compared with.
  await broker.post('/security/personal/changePosition', { id: assistant.id });
  const { result: after } = await broker.get(ME);
  expect(after).toMatchObject({ positionName: '行政助理', positionId: assistant.positionId });
  expect(after.currentAuthMap).not.toContain('KIV_ROOM_SELECT');
});

it('demands a face check at any request until it is passed, and gives up for a day after three failures', async () => {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const demand = (fields: object) => practice(app, 'POST', 'act', { what: 'demandFace', ...fields });
  const verdict = () => broker.post('/security/person/faceVerify/faceVerifyResult', { orderNo: '1' });

  // While the check is open, even an unrelated request such as ME is answered with E0080.
  await demand({ status: 'E0080' });
  expect((await broker.get(ME)).status).toBe('E0080');
  expect((await verdict()).result).toEqual({ success: true, count: 0 });
  expect((await broker.get(ME)).status).toBe('C0000');

  await demand({ status: 'E0080', verdict: false });
  // The counter goes up with each failure, and after the third the status turns from E0080 to
  // E0081.
  for (const count of [1, 2, 3]) expect((await verdict()).result).toEqual({ success: false, count });
  expect((await broker.get(ME)).status).toBe('E0081');

  // A day later the check is demanded again and the counter starts over at 1.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + DAY);
  expect((await broker.get(ME)).status).toBe('E0080');
  expect((await verdict()).result).toEqual({ success: false, count: 1 });
  clock.mockRestore();
});

it('signs a computer in only after its code was scanned', async () => {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const { text } = await practice(app, 'GET', 'computer');
  // The id to send is the part of the scanned text between "vmra-" and "-vmra".
  const id = /vmra-(\S+)-vmra/.exec(text)![1];

  // The same id is refused here and accepted two requests later; only the reported scan in between
  // makes the difference.
  expect((await broker.post('/security/personal/scanLogin', { id })).status).not.toBe('C0000');
  expect((await broker.post('/security/personal/updateScanStatus', { id })).status).toBe('C0000');
  expect((await broker.post('/security/personal/scanLogin', { id })).status).toBe('C0000');
  expect(await practice(app, 'GET', 'computer')).toMatchObject({ status: 'SIGNED_IN' });
});
