/*
 * Checks how long entries live, what tidying removes, and how storage copes with a slow read or a
 * full phone. `Date.now` is mocked where time has to pass, so no test waits.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { loadOr, storage } from './storage';

const DAY = 86_400_000;
const key = 'noteForm';

// The module's cache outlives each test, so a draft saved by one would still be found by the next.
beforeEach(() => storage.remove({ key }));
afterEach(() => jest.restoreAllMocks());

it.each([
  ['a day when nothing is said', undefined, DAY - 1, DAY],
  ['as long as it is told to', 5000, 4999, 5000],
  ['for ever', null, 1000 * DAY, undefined],
])('keeps an entry %s', async (_, expires, there, gone) => {
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(start);
  await storage.save({ key, data: { text: '采光好' }, expires });

  clock.mockReturnValue(start + there);
  expect(await storage.load({ key })).toEqual({ text: '采光好' });
  if (gone === undefined) return;
  // An entry is gone at the very moment it expires: saved for 5000 ms, it is there after 4999 and
  // gone after 5000.
  clock.mockReturnValue(start + gone);
  expect(await loadOr(key, 'gone')).toBe('gone');
});

it('removes expired entries that nobody reads any more', async () => {
  await storage.save({ key, data: 'draft', expires: 5000 });
  await storage.save({ key: 'guideImg', data: 'kept', expires: null });
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
  await storage.tidy();
  expect(await AsyncStorage.getItem('app:noteForm')).toBeNull();
  expect(await AsyncStorage.getItem('app:guideImg')).toContain('kept');
});

it('never returns an old value that was removed during a slow read', async () => {
  let finish = (_text: string) => {};
  jest
    .spyOn(AsyncStorage, 'getItem')
    .mockReturnValueOnce(new Promise((resolve) => (finish = (text) => resolve(text))));
  // Needs a key that no test has used before: a removed one stays in the cache as undefined, and
  // `load` would then never start the slow read.
  const read = loadOr('bandLookTime', 'gone');
  await storage.remove({ key: 'bandLookTime' });
  finish(JSON.stringify({ data: 'old', expiresAt: null }));
  expect(await read).toBe('gone');
  expect(await loadOr('bandLookTime', 'gone')).toBe('gone');
});

it('keeps a value until the app closes if the phone is full', async () => {
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('disk full'));
  await storage.save({ key, data: 'draft' });
  expect(await storage.load({ key })).toBe('draft');
});
