const { readdirSync } = require('node:fs');
const expo = require('eslint-config-expo/flat');

// Who may know whom: what stands lower in the house never imports from above. All other folders stand on top.
const floors = ['assets', 'domain', 'core', 'widgets'];
const above = (floor) =>
  readdirSync('./app')
    .filter((name) => !floors.slice(0, floors.indexOf(floor) + 1).includes(name))
    .map((name) => `./app/${name}`);
const areas = above('widgets').filter((path) => path !== './app/AppRoot.tsx');

const zones = [
  { target: './app/domain', from: [...above('domain'), './phone', './back-office'] },
  { target: './app/core', from: [...above('core'), './back-office'] },
  { target: './app/widgets', from: [...above('widgets'), './phone', './back-office'] },
  // The app reaches the phone through its core.
  { target: areas, from: ['./phone', './back-office'] },
  { target: './phone', from: './app', except: ['./core/theme'] },
  { target: './phone', from: './back-office' },
  { target: './back-office', from: './app', except: ['./domain'] },
  { target: './back-office', from: './phone' },
];

module.exports = [
  ...expo,
  { ignores: ['dist-*', 'node_modules'] },
  { files: ['jest.*.js'], languageOptions: { globals: { jest: 'readonly', beforeEach: 'readonly' } } },
  {
    files: ['**/*.{ts,tsx}'],
    ignores: ['**/*.test.*', '**/testing/**'],
    rules: {
      'import/no-cycle': 'error',
      'import/no-named-as-default-member': 'off',
      'import/no-restricted-paths': ['error', { zones }],
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
];
