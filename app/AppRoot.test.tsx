/*
 * Mounts the whole app against a practice office and a practice phone, and checks how it starts,
 * restores or drops a session, offers upgrades, logs out and handles the back key. A test prepares
 * the start by writing storage keys or forcing office replies before it renders. It then judges
 * the outcome by the texts on screen, by what storage holds, by the requests the office noted and
 * by the calls the phone noted. Storage, the context and the list of phone calls outlive a single
 * test, so the hooks below reset what would leak into the next one.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';

import { practicePhone } from '../phone/practicePhone';
import { AppRoot } from './AppRoot';
import { emit } from './core/events';
import { navigate } from './core/navigation/navigation';
import { context } from './core/session/context';
import { logOut } from './core/session/session';
import { settings } from './core/settings';
import { loadOr, storage } from './core/storage/storage';
import type { StorageKey } from './core/storage/storageKeys';
import { practiceOffice } from './testing/practiceOffice';
import './testing/screens';

const PERSON = '/security/personal/pickPersonInfo';
const VERSION = '/api/navigation/queryAppProductNewVersion';

/**
 * Puts a value where an earlier run of the app would have left it. Call it before rendering, since
 * the app reads the stored session while it mounts.
 */
const keep = (key: StorageKey, data: unknown) => storage.save({ key, data, expires: null });

// This also undoes jest.replaceProperty, so the host that one test blanks out is back for the
// next.
afterEach(() => jest.restoreAllMocks());
beforeEach(async () => {
  // The session lives in memory as well as in storage; removing the stored key alone would leave a
  // broker signed in.
  context.managerSid = '';
  // Empties the array in place, so that whoever holds a reference to it goes on writing to the
  // list the tests read.
  practicePhone.calls.length = 0;
  // With isPrivacyRemind gone a test starts at the consent page, unless it stores READ itself.
  for (const key of ['isPrivacyRemind', 'managerSid', 'personInfo'] as const) await storage.remove({ key });
});

it('asks for consent before anything else, and starts the phone’s services only then', async () => {
  const office = practiceOffice();
  const done = () => practicePhone.calls.map(({ method }) => method);
  await render(<AppRoot />);
  const agree = await screen.findByText('同意');
  // The exact list matters: a further service started before consent would make it longer and fail
  // here.
  expect(done()).toEqual(['setupEnv']);
  await userEvent.press(agree);

  expect(await screen.findByText('登录Velmora经纪')).toBeOnTheScreen();
  expect(await storage.load({ key: 'isPrivacyRemind' })).toBe('READ');
  // Compares the order too: the environment was set up before consent, the other two calls follow
  // it.
  expect(done()).toEqual(['setupEnv', 'initThirdPartySDK', 'registerApp']);
  expect(await office.asked(PERSON)).toHaveLength(0);
});

it('drops a session that an iPhone has kept after the app was deleted', async () => {
  const office = practiceOffice();
  // A stored session without the consent mark is what a reinstalled app finds. The mark was
  // removed in beforeEach and is deliberately not stored here.
  await keep('managerSid', await office.sessionOf('13800000001'));
  await keep('cardId', '440300199001011234');
  const { unmount } = await render(<AppRoot />);
  await userEvent.press(await screen.findByText('同意'));
  await unmount();

  // Consent has been given by now, so a session still in storage would lead to the tabs. Seeing
  // the sign-in shows that it was removed and not just hidden behind the consent page.
  await render(<AppRoot />);
  expect(await screen.findByText('登录Velmora经纪')).toBeOnTheScreen();
  expect(await loadOr('cardId', 'none')).toBe('none');
});

it('says which hosts a build lacks', async () => {
  practiceOffice();
  jest.replaceProperty(settings.environments.production, 'webHost', '');
  await render(<AppRoot />);
  // No waiting is needed: the missing names are worked out during the first render, which then
  // returns the list in place of the app.
  expect(screen.getByText(/webHost$/)).toBeOnTheScreen();
});

// An unknown name falls back to production: "somewhere" has to give the key "production".
it.each([
  ['production', 'production'],
  ['testing', 'testing'],
  ['somewhere', 'production'],
])('started with %s it runs in %s', async (env, key) => {
  practiceOffice();
  await render(<AppRoot env={env} />);
  expect(context.trizIosBaseKey).toBe(key);
  // Of the three runs only "testing" expects a slash at the end of the web address.
  expect(context.webViewBaseURL.endsWith('/')).toBe(key === 'testing');
});

it('opens the tabs with a stored session, and later loads what failed at the start', async () => {
  const office = practiceOffice();
  const update = { needUpdate: true, newVersion: '9.0.0' };
  // The version reply is held until release, so the tabs have to open without it: AppRoot stops
  // waiting two seconds after it has found a stored session.
  await office.force({ path: VERSION, result: update, isHeld: true });
  // The person can't be loaded at the start, so the stored name stays until refreshHome has him
  // asked for again.
  await office.force({ path: PERSON, result: null });
  await keep('isPrivacyRemind', 'READ');
  await keep('managerSid', await office.sessionOf('13800000001'));
  await keep('personInfo', { id: '1', name: '某人' });
  const done = () => practicePhone.calls.map(({ method }) => method);
  await render(<AppRoot />);

  expect(await screen.findByText('房源')).toBeOnTheScreen();
  expect(await screen.findByText('房源管理')).toBeOnTheScreen();
  // The chat signs in with the stored person.
  await waitFor(() => expect(done()).toContain('login'));
  await act(() => emit('refreshHome'));
  await waitFor(async () => expect((await loadOr('personInfo', { name: '' })).name).toBe('林知行'));
  // The app is long open when this answer arrives, and the upgrade must still be offered.
  await office.release();
  await waitFor(() => expect(done()).toContain('showUpdate'));
  expect(await office.asked('/security/push/pushBind')).toHaveLength(1);
});

it('says why a phone can’t update, to a broker who asks for it', async () => {
  const office = practiceOffice();
  await render(<AppRoot />);
  // Without a session the page opens when the first version check has settled, or after ten
  // seconds. Waiting for it keeps the replies forced below for the checks that the event starts.
  await screen.findByText('同意');
  for (const [answer, reason] of [
    [{ result: { needUpdate: true, downloadUrl: 'http://download.example/app.apk' } }, /^更新包地址异常/],
    [{ http: 500 }, '检查更新失败，请稍后再试'],
  ] as const) {
    await office.force({ path: VERSION, ...answer });
    // The source is needed: AppRoot stays silent about a failed check that nobody asked for.
    await act(() => emit('UpgradeChange', 'setting'));
    expect(await screen.findByText(reason)).toBeOnTheScreen();
  }
});

it('opens the sign-in when the stored session is no longer valid', async () => {
  practiceOffice();
  await keep('isPrivacyRemind', 'READ');
  await keep('managerSid', 'ended-session');
  await keep('personInfo', { id: '1', name: '某人' });
  await render(<AppRoot />);

  expect(await screen.findByText('登录Velmora经纪')).toBeOnTheScreen();
  // Loading a key that isn't there rejects, so the rejection proves that the ended session was
  // removed.
  await expect(storage.load({ key: 'managerSid' })).rejects.toThrow();
});

it('logs out once, even if several requests ask for it', async () => {
  const office = practiceOffice();
  await keep('isPrivacyRemind', 'READ');
  await keep('managerSid', await office.sessionOf('13800000001'));
  await render(<AppRoot />);
  await screen.findByText('房源管理');

  // Two events and a direct call overlap here, before the first logout can have finished.
  await act(async () => {
    emit('Logout');
    emit('Logout');
    await logOut();
  });
  expect(await screen.findByText('登录Velmora经纪')).toBeOnTheScreen();
  const told = await office.asked('/login/logout');
  // One list checks two things: a single logout reached the office, and its x-id header wasn't
  // empty.
  expect(told.map(({ headers }) => headers['x-id'])).toEqual([expect.stringMatching(/.+/)]);
});

it('never goes back from the tabs or the sign-in', async () => {
  practiceOffice();
  await render(<AppRoot />);
  await userEvent.press(await screen.findByText('同意'));
  await screen.findByText('登录Velmora经纪');

  // Gives the first back key a page to close. The second one is pressed on the sign-in itself and
  // must not lead back to the consent page.
  await act(async () => navigate('userAgreement'));
  await act(async () => practicePhone.back());
  expect(await screen.findByText('登录Velmora经纪')).toBeOnTheScreen();
  await act(async () => practicePhone.back());
  expect(screen.getByText('登录Velmora经纪')).toBeOnTheScreen();
});
