/*
 * Drives `nativeBridge` against `practicePhone`, which records calls in `calls`, replies with what
 * `answer` has set and raises events through `send`. The tests follow both directions: operations
 * going out to the phone, and its events arriving on the event bus.
 */
import { practicePhone } from '../../../phone/practicePhone';
import { listen } from '../events';
import { nativeBridge } from './nativeBridge';

beforeEach(() => {
  // The list outlives a test, and the exact comparison below would count earlier calls.
  practicePhone.calls.length = 0;
});

it('hands an operation to the phone and settles with its answer', async () => {
  practicePhone.answer('openScan', { code: 'vmra-7-vmra' });
  await expect(nativeBridge.openScan()).resolves.toEqual({ code: 'vmra-7-vmra' });

  practicePhone.answer('openScan', new Error('相机打不开'));
  await expect(nativeBridge.openScan()).rejects.toThrow('相机打不开');

  // Without an argument `logout` still hands over an empty object, while `openScan` sends no
  // `param`.
  nativeBridge.logout();
  expect(practicePhone.calls).toEqual([
    { method: 'openScan' },
    { method: 'openScan' },
    { method: 'logout', param: {} },
  ]);
});

it('answers a face check with its verdict, a failed one included, and keeps no identity number', async () => {
  practicePhone.answer('tencentFace', new Error('超时'));
  const answer = await nativeBridge.tencentFace({ certNo: '440300199001011234', certName: '林一' });

  // Unlike `openScan`, this resolves when the phone fails, so callers must look at `success`.
  expect(answer).toMatchObject({ success: false, message: '超时' });
  const session = { imeiCode: '', managerSid: '', baseUrl: '', userId: '' };
  nativeBridge.login({ userInfo: { ...session, id: '1', cardId: '440300199001011234' } });
  // Both calls were given a number that begins with these digits.
  expect(JSON.stringify(practicePhone.calls)).not.toContain('4403');
});

it('puts events of the phone on the event bus', () => {
  const hear = jest.fn();
  listen('totalUnreadCountChanged', hear);
  practicePhone.send('totalUnreadCountChanged', { count: 3 });
  expect(hear).toHaveBeenCalledWith({ count: 3 });
});

it('reads ids in events of the phone as texts, but hands a phrase back as it came', () => {
  const [lead, phrase] = [jest.fn(), jest.fn()];
  listen('TapCluePrivateButton', lead);
  listen('TapIMCLAddButton', phrase);
  practicePhone.send('TapCluePrivateButton', { id: 7, areaId: 3, allocateTime: 5 });
  practicePhone.send('TapIMCLAddButton', { id: 7, content: '您好' });
  // Only the ids turn into texts; the time stays a number.
  expect(lead).toHaveBeenCalledWith({ id: '7', areaId: '3', allocateTime: 5 });
  expect(phrase).toHaveBeenCalledWith({ id: 7, content: '您好' });
});
