/*
 * Loads modules afresh with `__DEV__` off and checks that a release carries no practice values and
 * reports missing settings. Mocks for a case have to be registered before `released` loads the
 * module, because its imports are resolved at that moment. The cases with a made-up office come
 * last: `jest.doMock` stays in force after a test, and `restoreAllMocks` doesn't undo it.
 */
import { callsTo } from './calls';

/** A module as a phone's release build has it. */
function released(path: string) {
  // Set before loading, so that code which reads the flag while the module is evaluated sees
  // false. The isolated registry prevents an earlier copy from being reused.
  jest.replaceProperty(globalThis as unknown as { __DEV__: boolean }, '__DEV__', false);
  let module;
  jest.isolateModules(() => (module = jest.requireActual(path)));
  jest.restoreAllMocks();
  return module as never;
}

it('has no made-up push id, which would be the same on every phone', async () => {
  const { practicePhone } = released('../../../phone/practicePhone');
  expect(await callsTo(practicePhone).ask('getJpushRegistrationID')).toEqual({ registerID: '' });
});

it('has no address of a practice office', () => {
  const { practiceOfficeHost } = released('../practiceOfficeHost');
  expect(practiceOfficeHost).toBe('');
});

const KEY = 'ArQ4lEhp97weG5vR+o6WhOAFIIcQwzY5CdrW+xmplyk=';

/** What a release for phones says that it lacks. */
function missingIn(updates: object): string[] {
  // `updates` is spread last, so a case can override `isEmbeddedLaunch`.
  jest.doMock('expo-updates', () => ({ isEnabled: true, isEmbeddedLaunch: true, ...updates }));
  const { missingSettings } = released('../../start-up/environment');
  return (missingSettings as () => string[])();
}

it('says all at once what it still has of the practice office, unless only a running app could mend it', () => {
  const wanted = [
    'appStore.id',
    'miniProgram',
    'publicSite',
    'passwordDigest.prefix',
    'hotline',
    'updates.url',
  ];
  expect(missingIn({})).toEqual(expect.arrayContaining(wanted));
  expect(missingIn({ isEmbeddedLaunch: false })).toEqual([]);
});

// The last key is KEY with sixteen more characters in front, and is refused although the host has
// https.
it.each([
  ['http', KEY, false],
  ['https', KEY, true],
  ['https', '', false],
  ['https', 'MCowBQYDK2VwAyEAArQ4lEhp97weG5vR+o6WhOAFIIcQwzY5CdrW+xmplyk=', false],
])('takes hosts with %s and the signing key "%s": %s', (protocol, updateSigningKey, isTaken) => {
  jest.doMock('../practiceOfficeHost', () => ({
    practiceOfficeHost: `${protocol}://office.test`,
    practice: (value: string) => value,
  }));
  jest.doMock('../settings', () => {
    const { settings } = jest.requireActual('../settings');
    return { settings: { ...settings, updateSigningKey } };
  });
  jest.doMock('../../../app.json', () => {
    const { expo } = jest.requireActual('../../../app.json');
    // Replacing in the JSON text reaches nested values too, and parsing it gives a new object, so
    // the actual config stays unchanged.
    return { expo: JSON.parse(JSON.stringify(expo).replaceAll('example', 'test')) };
  });
  expect(missingIn({}).length === 0).toBe(isTaken);
});
