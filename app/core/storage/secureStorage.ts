import * as SecureStore from 'expo-secure-store';

// Secure storage allows only letters, digits, ".", "-" and "_" in its keys.
const allowed = (key: string) => key.replace(/[^\w.-]/g, '.');

// An iPhone may start the app while it is locked. Without the session the broker would find himself signed out. With a
// backup the session must not move to another iPhone.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secureStorage = {
  getItem: (key: string) => SecureStore.getItemAsync(allowed(key)),
  setItem: (key: string, text: string) => SecureStore.setItemAsync(allowed(key), text, options),
  removeItem: (key: string) => SecureStore.deleteItemAsync(allowed(key)),
};
