import * as SecureStore from 'expo-secure-store';

// Secure storage allows only letters, digits, ".", "-" and "_" in its keys.
const allowed = (key: string) => key.replace(/[^\w.-]/g, '.');

export const secureStorage = {
  getItem: (key: string) => SecureStore.getItemAsync(allowed(key)),
  setItem: (key: string, text: string) => SecureStore.setItemAsync(allowed(key), text),
  removeItem: (key: string) => SecureStore.deleteItemAsync(allowed(key)),
};
