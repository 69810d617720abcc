const { readdirSync } = require('node:fs');
const { defineConfig, globalIgnores } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

// Who may import whom: routes → features → what is shared. A feature uses no other feature.
const features = readdirSync('src/srceens');
const shared = ['components', 'services', 'store', 'utils', 'device'];

module.exports = defineConfig([
  expo,
  {
    rules: {
      'import/no-named-as-default-member': 'off',
      'import/no-restricted-paths': [
        'error',
        {
          zones: [
            ...shared.map((folder) => ({
              target: `./src/${folder}`,
              from: ['./src/srceens', './src/app'],
              message: 'What is shared knows no feature.',
            })),
            { target: './src/srceens', from: './src/app', message: 'Features know no route.' },
            ...features.map((name) => ({
              target: `./src/srceens/${name}`,
              from: './src/srceens',
              except: [`./${name}`],
              message: 'What two features need belongs to src/components or src/utils.',
            })),
            { target: './src', from: ['./gateway', './tests'], message: 'The app knows neither.' },
          ],
        },
      ],
    },
  },
  { files: ['jest.setup.js'], languageOptions: { globals: { jest: 'readonly' } } },
  // Playwright hands its fixtures on through a function called `use`, which is no hook.
  {
    files: ['tests/**'],
    rules: { 'react-hooks/rules-of-hooks': 'off', 'no-empty-pattern': 'off' },
  },
  globalIgnores(['dist*', '.expo', 'android', 'ios', 'scripts/assets']),
]);
