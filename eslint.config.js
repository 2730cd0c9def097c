const { readdirSync } = require('node:fs');
const expo = require('eslint-config-expo/flat');
const lacking = require('./phone-journeys/handset/lacking.cjs');

// Who may know whom: what stands lower in the house never imports from above.
const floors = ['assets', 'domain', 'core', 'widgets', 'business'];
// The roof sees everything: it joins the areas, shows their pieces or drives them in tests.
const roof = ['gallery', 'start-up', 'testing'];
const folders = readdirSync('./app', { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map(({ name }) => name);
const areas = folders.filter((name) => !floors.includes(name) && !roof.includes(name));
const inApp = (name) => `./app/${name}`;
const above = (floor) => folders.filter((name) => !floors.slice(0, floors.indexOf(floor) + 1).includes(name));

/** Areas open each other by route name. Only these import from another one. */
const exceptions = { tabs: areas };

const zones = [
  ...floors.slice(1).map((floor) => ({ target: inApp(floor), from: above(floor).map(inApp) })),
  ...areas.map((area) => ({
    target: inApp(area),
    from: [...areas, ...roof]
      .filter((other) => other !== area && !exceptions[area]?.includes(other))
      .map(inApp),
  })),
  // The app reaches the phone through its core.
  { target: folders.filter((name) => name !== 'core').map(inApp), from: './phone' },
  { target: './app', from: './back-office' },
  {
    target: './phone',
    from: './app',
    except: ['./assets', './core/theme', './core/time', './core/typing', './domain'],
  },
  { target: './phone', from: './back-office' },
  { target: './back-office', from: './app', except: ['./domain'] },
  // Both draw the same land.
  { target: './back-office', from: './phone', except: ['./maps/scenery', './maps/geometry'] },
];

/** A method of all lists, of one object such as `Math`, or a name that is known everywhere. */
const restricted = Object.entries(lacking).map(([path, instead]) => {
  const [property, object] = path.split('.').reverse();
  const message = `Phones don't know it: write ${instead}.`;
  if (!object) return { name: property, message };
  return { ...(object !== 'prototype' && { object }), property, message };
});

module.exports = [
  ...expo,
  { ignores: ['dist-*', 'node_modules', 'android', 'ios'] },
  { files: ['jest.*.js'], languageOptions: { globals: { jest: 'readonly', beforeEach: 'readonly' } } },
  {
    // The type check and `scripts/cycles.mjs` see to these in a moment; the linter took a minute for them.
    files: ['**/*.{ts,tsx}'],
    rules: {
      'import/namespace': 'off',
      'import/no-unresolved': 'off',
      'import/no-named-as-default-member': 'off',
    },
  },
  {
    // Who waits for nothing says so with `void`.
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true } },
    rules: { '@typescript-eslint/no-floating-promises': 'error' },
  },
  {
    files: ['**/*.{ts,tsx}'],
    ignores: ['**/*.test.*', '**/testing/**', 'bench/bare/**'],
    rules: {
      // Or somebody reads "undefined套", and two records share a name that ends in "undefined".
      '@typescript-eslint/restrict-template-expressions': [
        'error',
        { allowNumber: true, allowNullish: false },
      ],
      'import/no-restricted-paths': ['error', { zones }],
      '@typescript-eslint/no-require-imports': 'off',
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'NewExpression[callee.name="Error"] :matches(Literal[value=/[一-鿿]/], TemplateElement[value.raw=/[一-鿿]/])',
          message: 'A text for the broker needs the class Explained. He never reads what an Error says.',
        },
        {
          selector: "JSXAttribute[name.name='keyboardDismissMode']",
          message: 'Spread `dragHidesKeyboard`: in browsers this one takes the focus at every scroll.',
        },
        {
          selector:
            "ImportDeclaration[source.value=/^react-native/][importKind!='type'] > ImportSpecifier[imported.name='ScrollView'][importKind!='type']",
          message:
            'Take that of core/theme. With this one the first tap after typing only closes the keyboard.',
        },
        {
          selector:
            "JSXOpeningElement:matches([name.name=/^(Flat|Flash|Section|Virtualized)List$/], [name.property.name=/^(ScrollView|FlatList)$/]):not(:has(> JSXAttribute[name.name='keyboardShouldPersistTaps']))",
          message:
            'Add `keyboardShouldPersistTaps="handled"`, or the first tap after typing only closes the keyboard.',
        },
        {
          selector: "ImportSpecifier[importKind!='type'][imported.name='TextInput']",
          message:
            'Take a `TextEntry`: an iPhone ends a half-written Chinese word if the app limits or changes the text.',
        },
      ],
    },
  },
  {
    files: ['app/**/*.{ts,tsx}', 'phone/**/*.{ts,tsx}'],
    ignores: ['**/*.web.*', '**/*.test.*', '**/testing/**'],
    rules: {
      'no-restricted-properties': ['error', ...restricted.filter(({ property }) => property)],
      'no-restricted-globals': ['error', ...restricted.filter(({ name }) => name)],
    },
  },
  {
    // Plain Node runs these as they are: it drops the types, but looks for nothing and guesses nothing.
    files: ['app/domain/**/*.ts', 'back-office/**/*.ts', 'phone/maps/scenery/*.ts'],
    ignores: ['**/*.test.*', '**/testing/**'],
    rules: {
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
      'no-restricted-imports': [
        'error',
        { patterns: [{ regex: '^@?(react|expo)', message: 'Plain TypeScript only: screens know React.' }] },
      ],
      'no-restricted-syntax': [
        'error',
        {
          selector: ':matches(ImportDeclaration, ExportNamedDeclaration)[source.value=/^[.](?!.*[.]ts$)/]',
          message: 'Plain Node reads this file: name the imported one with its ".ts".',
        },
        {
          selector:
            'CallExpression[callee.name=/With$/] > :matches(MemberExpression[object.name=/^(query|body)$/], MemberExpression[object.property.name=/^(query|body)$/]).arguments',
          message:
            "Whoever asks may not have it: take what the area's whose.ts gives out, as `houseToRead(ask, id)`.",
        },
      ],
    },
  },
];
