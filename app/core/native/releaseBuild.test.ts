import { callsTo } from './calls';

/** A module as a phone's release build has it. */
function released(path: string) {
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

it.each([
  ['http', KEY, false],
  ['https', KEY, true],
  ['https', '', false],
  ['https', 'MCowBQYDK2VwAyEAArQ4lEhp97weG5vR+o6WhOAFIIcQwzY5CdrW+xmplyk=', false],
])('takes hosts with %s and the signing key "%s": %s', (protocol, updateSigningKey, isTaken) => {
  jest.doMock('../practiceOfficeHost', () => ({ practiceOfficeHost: `${protocol}://office.test` }));
  jest.doMock('../settings', () => {
    const { settings } = jest.requireActual('../settings');
    return { settings: { ...settings, updateSigningKey } };
  });
  const { missingSettings } = released('../../start-up/environment');
  expect((missingSettings as () => string[])().length === 0).toBe(isTaken);
});
