const preset = require('jest-expo/android/jest-preset');

// These packages ship modern modules that Jest cannot read as they are.
const alsoTransformed = '(?!hono|@hono|@shopify/flash-list|';

// Tests run what the app runs: components that React's compiler has worked on.
const scripts = '\\.[jt]sx?$';
const [babel, options] = preset.transform[scripts];
const compiling = {
  ...options,
  // Jest reads what is fetched later from where everything else comes.
  plugins: ['@babel/plugin-transform-dynamic-import'],
  caller: { ...options.caller, supportsReactCompiler: true },
};

module.exports = {
  preset: 'jest-expo/android',
  transform: { [scripts]: [babel, compiling] },
  resolver: 'react-native-reanimated/jest/resolver',
  setupFiles: ['./jest.setup.js', 'react-native-gesture-handler/jestSetup', '@shopify/flash-list/jestSetup'],
  setupFilesAfterEnv: ['./jest.screens.js'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', alsoTransformed),
  ),
  testPathIgnorePatterns: ['/node_modules/', 'journeys/', '/dist-'],
  // Screens take their time on a busy machine, and so do answers.
  testTimeout: 180_000,
  // A worker that is done has hundreds of megabytes to give back, which a busy machine does not manage in half a second.
  workerGracefulExitTimeout: 10_000,
};
