const { readdirSync } = require('node:fs');
const { defineConfig, globalIgnores } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

/** From the lowest to the highest. A floor uses those below it and knows none above. */
const floors = [
  ['device', 'utils', 'services', 'store'],
  ['components'],
  ['business'],
  ['srceens'],
  ['app'],
].map((floor) => floor.map((folder) => `./src/${folder}`));

/** What the lowest floor may take from above all the same: colours, the toast, a type. */
const exceptions = ['theme.ts', 'Toast/Toast.tsx', 'Table/columns.ts'];

const upwards = floors.flatMap((floor, i) => {
  const above = floors.slice(i + 1).flat();
  return floor.flatMap((target) =>
    above.map((from) => ({
      target,
      from,
      except: i === 0 && from === './src/components' ? exceptions.map((file) => `./${file}`) : [],
      message: 'Floors: device, utils, services, store < components < business < srceens < app.',
    })),
  );
});

/** A feature uses no other feature. The supplier portal is several, with a kit of their own. */
const walls = (folder, shared = []) =>
  readdirSync(folder, { withFileTypes: true })
    .filter((entry) => entry.isDirectory() && !shared.includes(entry.name))
    .map(({ name }) => ({
      target: `./${folder}/${name}`,
      from: `./${folder}`,
      except: [name, ...shared].map((open) => `./${open}`),
      message: 'What two features need belongs to a floor below them.',
    }));

const buttons = [
  {
    selector: 'ImportSpecifier[imported.name=/^Touchable/]',
    message: 'A phone’s screen reader finds no button in it: take `Pressable`.',
  },
  {
    selector: 'JSXOpeningElement[name.name="Pressable"] JSXAttribute[name.name="hitSlop"]',
    message: 'A browser ignores `hitSlop`: take `SmallPressable`.',
  },
  {
    selector:
      'JSXOpeningElement[name.name=/^(Small)?Pressable$/]:not(:has(> JSXAttribute[name.name=/^(role|aria-hidden)$/])):not(:has(> JSXSpreadAttribute))',
    message: 'Say what it is by its `role`, or take `TouchArea` around controls of their own.',
  },
  {
    selector: 'JSXAttribute[name.name=/^aria-(pressed|current)$/]',
    message: 'Phones don’t know it: spread `pressedIf(…)`.',
  },
  {
    selector:
      'JSXOpeningElement:has(> JSXAttribute[name.name="role"][value.value="tab"]):not(:has(> JSXAttribute[name.name="tabIndex"]))',
    message:
      'One stop for the tab key: `tabIndex={isOpen ? 0 : -1}`. In a "tablist", arrows do the rest.',
  },
];

/**
 * The oldest browsers are iOS 15.4 and Chrome 94. They know ES2022, and the compiler reports whatever is
 * newer (`lib` in tsconfig.json). This is what they or the phones' own engine lack of it.
 */
const engines = [
  {
    selector:
      'MemberExpression[object.name="Intl"][property.name=/^(PluralRules|ListFormat|RelativeTimeFormat|Segmenter|DisplayNames)$/]',
    message: 'Phones have no such part of Intl.',
  },
  {
    selector: 'Literal[regex.pattern=/\\(\\?<[=!]/]',
    message: 'Safari before 16.4 stops at a regular expression that looks behind.',
  },
  {
    selector: 'NewExpression[callee.name="Date"] > Literal[value=/\\//]',
    message: 'Phones read dates with dashes only.',
  },
];

module.exports = defineConfig([
  expo,
  {
    rules: {
      'import/no-named-as-default-member': 'off',
      'no-duplicate-imports': ['error', { allowSeparateTypeImports: true }],
      'no-restricted-syntax': ['error', ...buttons],
      'import/no-restricted-paths': [
        'error',
        {
          zones: [
            ...upwards,
            ...walls('src/srceens'),
            ...walls('src/srceens/oms', ['components']),
            { target: './src', from: ['./gateway', './tests'], message: 'The app knows neither.' },
          ],
        },
      ],
    },
  },
  {
    files: ['src/**'],
    rules: {
      'no-restricted-syntax': ['error', ...buttons, ...engines],
      'no-restricted-imports': [
        'error',
        {
          name: 'expo-router',
          importNames: ['useLocalSearchParams', 'useGlobalSearchParams'],
          message: 'It changes texts such as "100%25棉": take `useRouteTexts`.',
        },
        {
          name: 'react-native',
          importNames: ['Pressable'],
          message: 'Take the app’s own: a double tap does only one thing there.',
        },
      ],
    },
  },
  // What runs at every start. In `no-restricted-imports` itself, this list would replace the one above.
  {
    files: [
      'src/{services,store,utils}/**',
      'src/device/withoutSecrets.ts',
      'src/device/browser/**',
      'src/components/{Avatar,Button,Empty,Icon,Layout,Portal,Sheet,Text,Toast}/**',
      'src/business/{Auth,UserSetting}/**',
      'src/srceens/{Message,Shell,Workbench}/**',
      'src/srceens/oms/Home/**',
    ],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          name: 'es-toolkit',
          message:
            'All of it would run: take the function alone, as from `es-toolkit/array/uniqBy`.',
        },
      ],
    },
  },
  {
    files: ['jest.setup.js', 'tests/phone/setup.js'],
    languageOptions: { globals: { jest: 'readonly' } },
  },
  // Playwright hands its fixtures on through a function called `use`, which is no hook.
  {
    files: ['tests/**'],
    rules: { 'react-hooks/rules-of-hooks': 'off', 'no-empty-pattern': 'off' },
  },
  globalIgnores(['dist*', '.expo', 'android', 'ios', 'scripts/assets']),
]);
