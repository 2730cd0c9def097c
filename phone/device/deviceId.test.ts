import { getItemAsync, setItemAsync } from 'expo-secure-store';

import { getUniqueId } from './deviceId';

jest.mock('expo-secure-store', () => ({ getItemAsync: jest.fn(), setItemAsync: jest.fn() }));
jest.mock('expo-application', () => ({ getAndroidId: () => 'this-phone' }));

it.each([
  ['keeps the first id', async () => 'first', 'first', 0],
  ['stores the id of a new phone', async () => null, 'this-phone', 1],
  ['signs in while the key store fails, and leaves what it holds', () => Promise.reject(), 'this-phone', 0],
])('%s', async (_, read, id, writes) => {
  jest.mocked(getItemAsync).mockImplementation(read);
  jest.mocked(setItemAsync).mockReset().mockRejectedValue(new Error('full'));
  expect(await getUniqueId()).toBe(id);
  expect(setItemAsync).toHaveBeenCalledTimes(writes);
});
