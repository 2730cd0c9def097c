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

it.each([
  ['http', false],
  ['https', true],
])('accepts hosts with %s: %s', (protocol, isTaken) => {
  jest.doMock('../practiceOfficeHost', () => ({ practiceOfficeHost: `${protocol}://office.test` }));
  const { missingHosts } = released('../../start-up/environment');
  expect((missingHosts as () => string[])().length === 0).toBe(isTaken);
});
