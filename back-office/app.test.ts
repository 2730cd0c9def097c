/*
 * Drives the office through HTTP requests, as the app would send them, and through practice calls,
 * as a tester would make them. Each test creates its own app, and askAs signs a broker in there
 * before anything is asked. Broken or odd input is sent as well, to see that it is refused in
 * words and leaves the records alone.
 */
import { createApp } from './app.ts';
import { API } from './http/request.ts';
import { askAs, phone, practice, signIn } from './testing/askAs.ts';

/**
 * Lies under /security/, so it is answered only while the session is valid. The tests use it to
 * find out whether a broker is still signed in.
 */
const ME = '/security/personal/pickPersonInfo';

it('refuses whoever has no session, and names in its console what nothing answers', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const app = createApp();
  const broker = await askAs(app, '13800000001');

  expect(await phone(app).get(ME)).toMatchObject({ status: 'E0004', message: expect.stringMatching(/./) });
  expect(await broker.get(ME)).toMatchObject({ status: 'C0000', result: { phone: '13800000001' } });
  expect(await broker.get('/security/no/such/thing')).toMatchObject({ status: '404' });
  // Exactly one call: the path without an answer is reported, while the request refused for lack
  // of a session is not.
  expect(log.mock.calls).toEqual([[expect.stringContaining('GET /security/no/such/thing')]]);

  await broker.get('/login/logout');
  // The caller still sends his old session id, but logging out has removed it from the office.
  expect((await broker.get(ME)).status).toBe('E0004');
});

describe('forced answers', () => {
  it.each([
    ['the exact path', ME],
    ['any rest', '/security/personal/*'],
    ['the full path', `/qorn-kiv-api${ME}`],
  ])('reach %s, as often as asked', async (_name, path) => {
    const app = createApp();
    const broker = await askAs(app, '13800000001');
    await practice(app, 'POST', 'answers', { path, status: 'E0008', message: '已在别处登录', times: 2 });

    // The requests run one after another. The first two use up `times: 2`, and the third gets the
    // real answer.
    const statuses = [await broker.get(ME), await broker.get(ME), await broker.get(ME)].map(
      ({ status }) => status,
    );
    expect(statuses).toEqual(['E0008', 'E0008', 'C0000']);
  });

  it('change the HTTP status, drop the connection, only delay, or end', async () => {
    const app = createApp();
    const broker = await askAs(app, '13800000001');
    const force = (answer: object) => practice(app, 'POST', 'answers', { path: ME, ...answer });

    await force({ http: 502 });
    expect((await broker.get(ME)).status).toBe('502');
    // Zero means no reply at all, so the request itself rejects instead of returning a status.
    await force({ http: 0 });
    await expect(broker.get(ME)).rejects.toThrow();
    await force({ delay: 30 });
    const asked = Date.now();
    expect((await broker.get(ME)).status).toBe('C0000');
    // One millisecond less than the delay, because timers and Date.now round differently.
    expect(Date.now() - asked).toBeGreaterThanOrEqual(29);
    // None of the nine is used up, so the normal answer below shows that DELETE cleared them.
    await force({ http: 500, times: 9 });
    await practice(app, 'DELETE', 'answers');
    expect((await broker.get(ME)).status).toBe('C0000');
  });

  it('are held until a tester releases them, and no later one with them', async () => {
    const app = createApp();
    const broker = await askAs(app, '13800000001');
    await practice(app, 'POST', 'answers', { path: ME, isHeld: true, times: 2 });
    const heard = jest.fn();
    // Not awaited, as it settles only after the release. `heard` records when that happens.
    const held = broker.get(ME).then(heard);
    // A whole round trip on another path gives the first request time to be answered if it were
    // not held.
    await broker.get('/security/order/order/getOrderTakeDetail');
    expect(heard).not.toHaveBeenCalled();

    await practice(app, 'POST', 'release');
    await held;
    expect(heard).toHaveBeenCalledWith(expect.objectContaining({ status: 'C0000' }));
    // The release also ended the second of the two holds. Otherwise this request would wait
    // forever.
    expect((await broker.get(ME)).status).toBe('C0000');
  });
});

it('logs what was asked, and forgets everything on a reset', async () => {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  // A list, a nested record and a number, to see that they survive the query. The number comes
  // back from the log as the text '1'.
  const query = { ids: ['1', '2'], region: { id: '7' }, currentPage: 1 };
  await broker.get('/security/rechargePlan/pageVcnStatementForKiv', query);
  await practice(app, 'POST', 'answers', { path: '/login/*', http: 500 });

  // Two entries are the whole log: the sign-in by askAs and the query. The practice call before it
  // leaves no entry.
  expect(await practice(app, 'GET', 'log')).toMatchObject([
    { method: 'POST', path: '/login/login', body: { userName: '13800000001' }, status: 'C0000' },
    {
      method: 'GET',
      path: '/security/rechargePlan/pageVcnStatementForKiv',
      query: { ...query, currentPage: '1' },
      headers: { 'x-source': 'KIV_APP', imeicode: 'DEVICE-1' },
      status: 'C0000',
    },
  ]);

  await practice(app, 'POST', 'reset');
  expect(await practice(app, 'GET', 'log')).toEqual([]);
  // The reset drops the sessions as well, but the broker himself is still known and can sign in
  // again.
  expect((await broker.get(ME)).status).toBe('E0004');
  expect((await signIn(app, '13800000001')).status).toBe('C0000');
});

it('refuses a request that says nothing or lacks a list, and keeps its log readable', async () => {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const paths = ['order/order/saveOrder', 'room/room/saveRoom', 'appoint/saveAppointImg'];
  // The message may hold no Latin letters, so the English text of an internal error would fail
  // here.
  for (const body of [null, {}, { roomId: '100002' }])
    for (const path of paths)
      expect(await broker.post(`/security/${path}`, body)).toMatchObject({
        status: 'E0001',
        message: expect.not.stringMatching(/[a-z]/i),
      });

  // One body is nested 5000 lists deep, the other holds a text of a million characters.
  for (const body of ['['.repeat(5000) + ']'.repeat(5000), JSON.stringify({ long: 'x'.repeat(1e6) })])
    await app.fetch(new Request(`http://office.test${API}/login/login`, { method: 'POST', body }));
  const log = await practice(app, 'GET', 'log');
  // One sign-in, nine posts from three bodies on three paths, and the two oversized requests make
  // twelve.
  expect(log).toHaveLength(12);
  // The long text alone has ten times as many characters, so the log must have shortened it.
  expect(JSON.stringify(log).length).toBeLessThan(1e5);
});

it('counts pages', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const page = (currentPage: number) =>
    broker.get('/security/rechargePlan/pageVcnStatementForKiv', { currentPage, pageSize: 3 });

  const { recordCount, pageCount, items } = (await page(1)).result;
  expect([items.length, pageCount]).toEqual([3, Math.ceil(recordCount / 3)]);
  // The last page holds the remainder: 7 records would make 3 pages with 7 - 3 * 2 = 1 record on
  // the last.
  expect((await page(pageCount)).result.items).toHaveLength(recordCount - 3 * (pageCount - 1));
  expect((await page(pageCount + 1)).result.items).toEqual([]);
});

it('keeps an uploaded file and shows it at any size', async () => {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const form = new FormData();
  form.append('file', new File(['a picture'], 'Front.PNG', { type: 'image/png' }));

  const { result } = await broker.post('/security/upload/image', form);
  // The address ends in a literal {size} for the app to fill in. The extension is in lower case
  // although the file came as .PNG.
  expect(result).toMatch(/^http:\/\/office\.test\/files\/.*\.png!vmra_\{size\}$/);
  // With a size or without the suffix, the same bytes come back.
  for (const address of [result.replace('{size}', '210x160'), result.replace('!vmra_{size}', '')]) {
    const shown = await app.fetch(new Request(address));
    expect(shown.headers.get('content-type')).toBe('image/png');
    expect(await shown.text()).toBe('a picture');
  }
  // Both ends of a range count from zero and are included, so bytes 2 to 4 of 'a picture' are
  // 'pic'.
  const piece = await app.fetch(new Request(result, { headers: { range: 'bytes=2-4' } }));
  expect([piece.status, await piece.text()]).toEqual([206, 'pic']);

  expect((await broker.post('/security/upload/file', new FormData())).status).not.toBe('C0000');
});

it('says where to name a list that an answer lacks', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const broker = await askAs(createApp(), '13800000001');
  const path = '/security/room/room/saveRentalCompanyForRoom';
  // The list is not named in the forms, so the reply says where to add it, and the console gets
  // the TypeError along with the same words.
  const { message } = await broker.post(path, { rentalCompanyName: ['栖云'] });
  expect(message).toBe(`Name rentalCompanyName under ${path} in back-office/http/forms.ts.`);
  expect(log).toHaveBeenCalledWith(message, expect.any(TypeError));
  log.mockRestore();
});

describe('a form that no screen sends', () => {
  const SAVE = '/security/order/order/saveOrder';
  // The phone is a number and `major` a text, and the customer's name below is a number. Each has
  // to be converted to be stored properly.
  const contact = { orderContactEnum: 'CALLER', phone: 13900000001, major: 'true' };
  const customer = { customerName: 5, gardens: [], orderContactSaveFormList: [contact] };
  // Searches by the contact's phone number, so it finds the order if the form was saved.
  const listed = async (broker: Awaited<ReturnType<typeof askAs>>) =>
    (await broker.get('/security/order/order/pageOrderKiv', { keyword: '13900000001' })).result.items;

  it('is read as what its fields have to be', async () => {
    const broker = await askAs(createApp(), '13800000001');
    expect((await broker.post(SAVE, customer)).status).toBe('C0000');
    expect(await listed(broker)).toMatchObject([{ customerName: '5', linkManTelephone: '13900000001' }]);
  });

  // Each case but two spoils one field of the valid form. The others leave the lists out or wrap
  // the form in a list.
  it.each([
    ['a text for a list', { ...customer, orderContactSaveFormList: '13900000001' }],
    ['a list without its records', { ...customer, orderContactSaveFormList: ['13900000001'] }],
    ['a record for a text', { ...customer, customerName: { toString: 1 } }],
    ['no list', { customerName: '林' }],
    ['lists in lists', { ...customer, gardens: JSON.parse('['.repeat(99) + ']'.repeat(99)) }],
    ['no record at all', [customer]],
    ['a word for a number', { ...customer, minArea: '很大' }],
    ['a word for a time', { ...customer, callTime: '昨天' }],
  ])('is refused with %s, and changes nothing', async (_name, form) => {
    const broker = await askAs(createApp(), '13800000001');
    expect(await broker.post(SAVE, form)).toMatchObject({
      status: 'E0001',
      message: expect.stringMatching(/[一-龟]/),
    });
    // Finding nothing shows that the refused form was not saved in part.
    expect(await listed(broker)).toEqual([]);
  });

  it('is refused in words if it is broken', async () => {
    const app = createApp();
    const request = new Request(`http://office.test${API}/login/login`, {
      method: 'POST',
      body: '{"userName"',
    });
    expect(await (await app.fetch(request)).json()).toMatchObject({
      status: 'E0001',
      message: expect.stringMatching(/^提交/),
    });
    // The body breaks off within the headers of its first part, so it cannot be read as a form.
    const upload = new Request(`http://office.test${API}/login/login`, {
      method: 'POST',
      headers: { 'content-type': 'multipart/form-data; boundary=part' },
      body: '--part\r\nContent-Disposition: form-data; name="file"; file',
    });
    expect(await (await app.fetch(upload)).json()).toMatchObject({
      status: 'E0001',
      message: expect.stringMatching(/^提交/),
    });
    // The same app still answers after both broken requests.
    const poster = await app.fetch(new Request('http://office.test/pictures/poster/x.svg'));
    expect(poster.status).toBe(200);
  });
});
