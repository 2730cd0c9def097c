/*
 * Stores entries and files as both apps would, clears them with one call of forgetFormerApp, and
 * compares what is left.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Directory, File, Paths } from 'expo-file-system';

import { storage } from '../core/storage/storage';
import { forgetFormerApp } from './formerApp';

it('removes what the app before this one has stored, and nothing else', async () => {
  // Written past the app's own storage, so these keys lack the "app:" that storage.save puts
  // before its own.
  await AsyncStorage.multiSet([
    ['managerSid', 'session'],
    ['map_saveRentData', '13800000009'],
  ]);
  await storage.save({ key: 'noteForm', data: '采光好' });
  // The first three have to go. The others each miss the pattern in one way: four digits, another
  // ending, no number.
  const files = ['0.jpg', '57.png', '999.mp4', '1000.jpg', '57.pdf', 'map.jpg'].map((name) => {
    const file = new File(Paths.document, name);
    file.create({ intermediates: true });
    return file;
  });
  // An iPhone's storage copies them from here to where it keeps its own.
  const entries = new Directory(Paths.document, 'RCTAsyncLocalStorage_V1');
  entries.create({ intermediates: true });

  await forgetFormerApp();
  expect(await AsyncStorage.getAllKeys()).toEqual(['app:noteForm']);
  expect(entries.exists).toBe(false);
  expect(files.filter(({ exists }) => exists).map(({ name }) => name)).toEqual([
    '1000.jpg',
    '57.pdf',
    'map.jpg',
  ]);
});
