const expo = require('eslint-config-expo/flat');

// Who may know whom: what stands lower in the house never imports from above.
const areas = [
  'account', 'house-search', 'house-detail', 'customers', 'customer-detail', 'workbench', 'house-entry', 'viewings',
  'sharing', 'leads', 'surveys-notes', 'entrustment', 'complaints', 'outlets', 'cards', 'chat', 'older-house-lists',
  'survey-lists',
].map((area) => `./app/${area}`);
const top = ['./app/AppRoot.tsx', './app/routes.ts', './app/upcoming.ts', './app/start-up', './app/tabs'];
const zones = [
  { target: './app/domain', from: ['./app/core', './app/widgets', './phone', './back-office', ...areas, ...top] },
  { target: './app/core', from: ['./app/widgets', './back-office', ...areas, ...top] },
  { target: './app/widgets', from: [...areas, ...top] },
  { target: './phone', from: ['./app/domain', './app/widgets', './back-office', ...areas, ...top] },
  { target: './back-office', from: ['./app/core', './app/widgets', './phone', ...areas, ...top] },
];

module.exports = [
  ...expo,
  { ignores: ['dist-*', 'node_modules'] },
  { files: ['jest.setup.js'], languageOptions: { globals: { jest: 'readonly' } } },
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
