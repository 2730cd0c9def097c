/*
 * Checks that a failed download leaves the cache empty. The mocked `download` creates the file
 * before it throws, so the cleanup in `save` has something to remove. `Asset` can be empty because
 * it is never reached.
 */
import { type File, Paths } from 'expo-file-system';

import { download } from './download';
import { saveToCameraRoll } from './saveToAlbum';

jest.mock('./download');
jest.mock('expo-media-library', () => ({ Asset: {} }));

it('leaves no part of a photo behind when the line breaks', async () => {
  jest.mocked(download).mockImplementation(async (_url, file: File) => {
    file.create();
    throw new Error('Connection reset');
  });
  const saving = saveToCameraRoll({ url: 'https://office.test/1.jpg', type: 'photo' });
  await expect(saving).rejects.toThrow('Connection reset');
  expect(Paths.cache.list()).toEqual([]);
});
