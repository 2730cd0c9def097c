const mockRead = jest.fn();
const mockWrite = jest.fn();
jest.mock('expo-secure-store', () => ({ getItemAsync: mockRead, setItemAsync: mockWrite }));
jest.mock('expo-application', () => ({ getAndroidId: () => 'this-phone' }));

it.each([
  ['keeps the first id', async () => 'first', 'first', 0],
  ['stores the id of a new phone', async () => null, 'this-phone', 1],
  ['signs in while the key store fails, and leaves what it holds', () => Promise.reject(), 'this-phone', 0],
])('%s', async (_, read, id, writes) => {
  mockRead.mockImplementation(read);
  mockWrite.mockReset().mockRejectedValue(new Error('full'));
  jest.resetModules();
  const { getUniqueId } = await import('./deviceId');
  expect(await getUniqueId()).toBe(id);
  expect(mockWrite).toHaveBeenCalledTimes(writes);

  // The key store has come back. The id may not change while the broker is signed in.
  mockRead.mockResolvedValue('other');
  expect(await getUniqueId()).toBe(id);
});
