jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-secure-store', () => {
  // One test file shares this map, so a key that a test sets stays for the file's later tests
  // until it is deleted.
  const kept = new Map();
  return {
    // A key that was never set reads as null, not undefined.
    getItemAsync: async (key) => kept.get(key) ?? null,
    setItemAsync: async (key, text) => void kept.set(key, text),
    deleteItemAsync: async (key) => void kept.delete(key),
  };
});
jest.mock('expo-crypto', () => ({ randomUUID: () => require('node:crypto').randomUUID() }));
jest.mock('@react-native-community/datetimepicker', () => ({ DateTimePickerAndroid: { open: jest.fn() } }));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-webview', () => ({ WebView: require('react-native').View }));
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  useAudioPlayer: () => ({
    play() {},
    pause() {},
    seekTo: async () => {},
    addListener: () => ({ remove() {} }),
  }),
  useAudioPlayerStatus: () => ({ playing: false, isLoaded: true, currentTime: 0, duration: 0 }),
}));
// React Native's own one fails when a frame is due after the end of a test.
Object.defineProperty(global, 'requestAnimationFrame', {
  value: (draw) => setTimeout(() => draw(Date.now()), 0),
});
