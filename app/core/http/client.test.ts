/*
 * Drives the real client, interceptors included, against a practice office or a hand-made adapter,
 * and checks what arrives there and what the caller gets back. `force` sets the office's next
 * answer for a path, `asked` reads what reached it, and `release` lets a held answer go. The
 * client keeps its session and its shared abort signal in module state, so the setup before each
 * test has to renew both. Events are watched through listeners that must be registered before the
 * request.
 */
import { setConfigParams } from '../../start-up/environment';
import { practiceOffice } from '../../testing/practiceOffice';
import { emit, listen } from '../events';
import { context } from '../session/context';
import { APIS } from './apis';
import { http, httpSetup } from './client';
import { CutOff, Explained, failureText, Interrupted, Refused, RequestFailed } from './failures';
import { get, post } from './request';

const CITIES = '/openapi/combo/area/queryCitiesForCityCompany';
const heard = (name: 'Logout' | 'FaceVerification' | 'globalToastShow') => {
  const hear = jest.fn();
  listen(name, hear);
  return hear;
};

let office: ReturnType<typeof practiceOffice>;
beforeEach(() => {
  // Tests that switch to fake timers don't switch back, so the next test does it here.
  jest.useRealTimers();
  office = practiceOffice();
  setConfigParams();
  httpSetup.setup({ managerSid: 'session-1', imeiCode: 'phone-1' });
  // Ejects the interceptors of the test before, so that no answer is read twice, and replaces an
  // abort signal that an ended session has left aborted.
  httpSetup.initInterceptors();
});

it('sends the session to the back office, and to no other host', async () => {
  await get(CITIES);
  const elsewhere = jest.fn(async (config) => ({
    data: '{}',
    status: 200,
    statusText: '',
    headers: {},
    config,
  }));
  // The scheme is in capitals because a case-sensitive check would take this for an address
  // without a host and add the session to it.
  await http.get('HTTPS://elsewhere.example/page', { adapter: elsewhere });

  const [asked] = await office.asked(CITIES);
  expect(asked.headers).toMatchObject({ 'x-source': 'KIV_APP', 'x-id': 'session-1', imeicode: 'phone-1' });
  // Otherwise the answer stays on the phone in clear text.
  expect(asked.headers['cache-control']).toContain('no-store');
  // `toJSON` keeps the spelling under which a header was set, so this name has to match the one in
  // `addSession` to the letter.
  expect(Object.keys(elsewhere.mock.calls[0][0].headers.toJSON())).not.toContain('X-ID');
});

// The text 'undefined' counts as no code, just like the missing value.
it.each([undefined, 'undefined'])('sends no device code for %p', async (imeiCode) => {
  httpSetup.setup({ managerSid: 'session-1', imeiCode });
  await get(CITIES);
  expect((await office.asked(CITIES))[0].headers.imeicode).toBe('');
  expect(context.imeiCode).toBe('');
});

it('hands refusals with their code to the caller', async () => {
  // This code neither ends a session nor asks for a face check, so the interceptor lets it pass
  // and `accepted` throws it.
  await office.force({ path: CITIES, status: 'G1022', message: '请注意' });
  const refusal = await get(CITIES).catch((error) => error);
  expect(refusal).toBeInstanceOf(Refused);
  expect(refusal).toMatchObject({ status: 'G1022', message: '请注意' });
});

it.each([
  [403, '权限不足'],
  [413, '文件过大(413)'],
  [418, '请求出错(418)'],
  [502, '网络错误(502)'],
  [0, '连接服务器失败'],
])('explains HTTP status %i as %s', async (status, text) => {
  // 418 has no text of its own and gets the general one with its number. 0 stands for a connection
  // that gave no response at all.
  await office.force({ path: CITIES, http: status });
  await expect(get(CITIES)).rejects.toThrow(new RequestFailed(text));
});

it.each(['<h1>Welcome to our hotel</h1>', '', 'null', '{}'])(
  'treats the answer %j as a network failure',
  async (data) => {
    // Axios parses what it can: 'null' becomes null and '{}' an empty object, while the page and
    // the empty text stay texts. None of them yields a `status` that is a text, which is how the
    // client recognises a foreign answer.
    http.defaults.adapter = async (config) => ({ data, status: 200, statusText: 'OK', headers: {}, config });
    await expect(get(CITIES)).rejects.toThrow(new RequestFailed('当前网络异常！'));
  },
);

it('takes the address of a picture without an envelope, but no other text and no refusal', async () => {
  httpSetup.setup({ managerSid: await office.sessionOf('13800000001') });
  const ask = () => get(APIS.getOriginalImage, { url: 'https://files.test/1.jpg!vmra_{size}' });
  // The client wraps the bare address in a successful envelope, so that `get` can read it like any
  // other answer.
  expect(await ask()).toBe('https://files.test/1.jpg!vmra_1600x1200');
  await office.force({ path: APIS.getOriginalImage, status: 'E0001', message: '图片不存在' });
  await expect(ask()).rejects.toThrow(new Refused('E0001', '图片不存在'));
  http.defaults.adapter = async (config) => ({
    data: '<h1>Welcome to our hotel</h1>',
    status: 200,
    statusText: 'OK',
    headers: {},
    config,
  });
  await expect(ask()).rejects.toThrow(new RequestFailed('当前网络异常！'));
});

it('reads empty objects as null, and takes null out of lists of records', async () => {
  // Emptying comes before filtering: the floor `{}` turns into null first and is then dropped with
  // the other null. The 100 in `area` makes that a list of numbers, so its null stays.
  const house = { id: '1', floors: [{ name: '3' }, null, {}], photos: {}, area: [null, 100] };
  await office.force({ path: CITIES, result: { items: [null, house, {}] } });
  expect(await get(CITIES)).toEqual({
    items: [{ id: '1', floors: [{ name: '3' }], photos: null, area: [null, 100] }],
  });
  await office.force({ path: CITIES, result: {} });
  expect(await get(CITIES)).toBeNull();
});

it('reads ids as texts, also where the office gives numbers', async () => {
  // The items of `floorIds` are converted under the name of their list. `paid` ends in the same
  // two letters but is no id, and a missing id stays null instead of becoming a text.
  const house = { id: 7, gardenId: 3, floorIds: [1, 2], metro: { stationId: null }, paid: 5 };
  await office.force({ path: CITIES, result: [house] });
  expect(await get(CITIES)).toEqual([
    { id: '7', gardenId: '3', floorIds: ['1', '2'], metro: { stationId: null }, paid: 5 },
  ]);
  // The same lone 7 is read twice: `get` has no name for it and leaves the number, `post` reads it
  // under the name 'id'.
  await office.force({ path: CITIES, result: 7, times: 2 });
  expect([await get(CITIES), await post(CITIES)]).toEqual([7, '7']);
});

it('shows the broker only messages that are written for him', async () => {
  await office.force({ path: CITIES, status: 'E0001', message: null });
  const unexplained = await get(CITIES).catch((error) => error);
  // This status is the one for which `Refused` supplies a text itself when the office sends none.
  await office.force({ path: CITIES, status: 'E0007', message: null });
  await expect(get(CITIES)).rejects.toThrow('权限不足');
  const ownFault = new TypeError("Cannot destructure property 'id' of null");
  expect([unexplained, ownFault].map((error) => failureText(error, '加载失败'))).toEqual([
    '加载失败',
    '加载失败',
  ]);
  expect(failureText(new Explained('请输入整数'))).toBe('请输入整数');
  // His line is fine, and trying again would change nothing.
  expect(failureText(unexplained)).toBe('操作失败');
});

it('says why the broker has to sign in again, also when there was only an HTTP status', async () => {
  const logOut = heard('Logout');
  const toast = heard('globalToastShow');
  // A bare 401 logs out at once, without the half second that a refusal with a status waits, so
  // real timers will do.
  await office.force({ path: CITIES, http: 401 });
  await expect(get(CITIES)).rejects.toBeInstanceOf(RequestFailed);
  expect(toast).toHaveBeenCalledWith(expect.objectContaining({ text: '未获取到用户信息，请重新登录' }));
  expect(logOut).toHaveBeenCalledTimes(1);
});

it('ends the session half a second after the server has, and blocks requests until the next begins', async () => {
  // The fake clock also runs along with real time, so the office can answer while the test can
  // still jump ahead.
  jest.useFakeTimers({ advanceTimers: true });
  const logOut = heard('Logout');
  // Held open, so that it is still under way when the other answer ends the session.
  const late = office
    .force({ path: '/nowhere', isHeld: true })
    .then(() => get('/nowhere').catch((error) => error));
  await office.force({ path: CITIES, status: 'E0004', message: '请重新登录' });

  const failure = await get(CITIES).catch((error) => error);
  expect(failureText(failure)).toBe('');
  expect(await late).toBeInstanceOf(Interrupted);
  expect(logOut).not.toHaveBeenCalled();
  jest.advanceTimersByTime(500);
  expect(logOut).toHaveBeenCalledTimes(1);

  // The shared signal stays aborted after the log-out, and its reason is what a new request fails
  // with.
  await expect(get(CITIES)).rejects.toThrow('中止请求，原因：请重新登录');
  httpSetup.setup({ managerSid: 'session-2' });
  await expect(get(CITIES)).resolves.toBeTruthy();
});

it('shows why a sign-in is refused, and ends no session then', async () => {
  const logOut = heard('Logout');
  // INFO18 would end a session if there were one. Without an id in the context it passes through
  // as a plain refusal.
  httpSetup.setup({ managerSid: '' });
  await office.force({ path: '/login/login', status: 'INFO18', message: '账号已停用' });
  const credentials = { userName: '13800000001', password: '1' };
  await expect(post('/login/login', credentials)).rejects.toThrow(new Refused('INFO18', '账号已停用'));
  await office.force({ path: '/login/login', http: 401 });
  await expect(post('/login/login', credentials)).rejects.toThrow('请重新登录');
  expect(logOut).not.toHaveBeenCalled();
  // The shared signal was never aborted, so requests still go out.
  await expect(get(CITIES)).resolves.toBeTruthy();
});

// Only a post can end as `CutOff`, and only if the office reported success or a gateway reported
// silence (502 or 504). A refusal, or a line without any response, means that nothing was stored.
it.each([
  ['a stored one', 'post', {}, CutOff],
  ['one without an answer', 'post', { http: 504 }, CutOff],
  ['a refused one', 'post', { status: 'E0001', message: '已取消' }, Interrupted],
  ['one that never got there', 'post', { http: 0 }, Interrupted],
  ['what changes nothing', 'get', {}, Interrupted],
] as const)(
  'keeps the save of an earlier broker from the next one, and knows whether it may be stored: %s',
  async (_, method, answer, kind) => {
    await office.force({ path: CITIES, isHeld: true, result: true, ...answer });
    const failure = { get, post }[method](CITIES).catch((error) => error);
    // The request takes its session id in an interceptor, which runs later than the call. Without
    // this wait it could already carry 'session-2' and would not count as the earlier broker's.
    await office.asked(CITIES);
    httpSetup.setup({ managerSid: 'session-2' });
    await office.release();
    // `CutOff` is a kind of `Interrupted`, so an instance check couldn't tell the two apart.
    expect((await failure).constructor).toBe(kind);
  },
);

it('leaves the next broker signed in when the session before has ended', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const logOut = heard('Logout');
  await office.force({ path: CITIES, status: 'E0004' });
  await get(CITIES).catch(() => {});
  httpSetup.setup({ managerSid: 'session-2' });
  // The log-out is due now, but its timer compares the ended 'session-1' with the current
  // 'session-2' and keeps still.
  jest.advanceTimersByTime(500);
  expect(logOut).not.toHaveBeenCalled();
});

it('asks for a face check and goes on afterwards', async () => {
  const faceCheck = heard('FaceVerification');
  await office.force({ path: CITIES, status: 'E0081' });
  await expect(get(CITIES)).rejects.toBeInstanceOf(Interrupted);
  expect(faceCheck).toHaveBeenCalledWith({ status: 'E0081' });
  // Unlike the end of a session, a face check puts a fresh signal in place right after aborting
  // the old one.
  await expect(get(CITIES)).resolves.toBeTruthy();
});

it('ends a request when its screen closes', async () => {
  const screen = new AbortController();
  const asked = post(CITIES, {}, screen.signal);
  // Comes before the interceptors have run, so the signal is already aborted when sending begins.
  screen.abort();
  await expect(asked).rejects.toBeInstanceOf(Interrupted);
});

it('lets a listener stop itself while it hears an event', () => {
  // Were the listeners walked in the very list that `stop` shortens, `second` would move into the
  // place just passed and be skipped.
  const stop = listen('refreshHome', () => stop());
  const second = jest.fn();
  listen('refreshHome', second);
  emit('refreshHome');
  expect(second).toHaveBeenCalledTimes(1);
});
