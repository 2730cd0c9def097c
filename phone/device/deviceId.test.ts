const mockRead = jest.fn();
const mockWrite = jest.fn();
jest.mock('expo-secure-store', () => ({
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 'only here',
  getItemAsync: mockRead,
  setItemAsync: mockWrite,
}));
jest.mock('expo-application', () => ({ getAndroidId: () => 'this-phone' }));

it.each([
  ['keeps the first id', async () => 'first', 'first', ['first']],
  ['stores the id of a new phone', async () => null, 'this-phone', ['this-phone']],
  ['signs in while the key store fails, and leaves what it holds', () => Promise.reject(), 'this-phone', []],
])('%s', async (_, read, id, written) => {
  mockRead.mockImplementation(read);
  mockWrite.mockReset().mockRejectedValue(new Error('full'));
  jest.resetModules();
  const { getUniqueId } = await import('./deviceId');
  expect(await getUniqueId()).toBe(id);
  // No backup may take it to another phone, also if an earlier version of the app had allowed that.
  const options = { keychainAccessible: 'only here' };
  expect(mockWrite.mock.calls).toEqual(written.map((one) => ['deviceId', one, options]));

  // The key store has come back. The id may not change while the broker is signed in.
  mockRead.mockResolvedValue('other');
  expect(await getUniqueId()).toBe(id);
});
