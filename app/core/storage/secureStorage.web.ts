/*
 * Passes each call straight on to AsyncStorage, with the key and the text unchanged.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

/** A browser has no secure storage. */
export const secureStorage = {
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, text: string) => AsyncStorage.setItem(key, text),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
};
