const { resolveBabelOptions } = require('jest-expo/src/resolveBabelOptions');

// Dates are read in the users' own time zone, wherever the tests run.
process.env.TZ = 'Asia/Shanghai';

/** @type {import('jest').Config} */
const common = {
  resolver: 'react-native-worklets/jest/resolver',
  // Many packages ship untranspiled code or pictures: transform them all, but for the compilers.
  transformIgnorePatterns: [
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/react-native-worklets/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
};

/** The whole app on the components of one kind of phone. */
function phone(platform) {
  const preset = `jest-expo/${platform}`;
  const { transform } = require(`${preset}/jest-preset`);
  const scripts = '\\.[jt]sx?$';
  const [babel, { caller }] = transform[scripts];
  const options = {
    // The preset looks for a Babel configuration, and the project has none.
    ...resolveBabelOptions(),
    plugins: [require.resolve('./tests/phone/importAtOnce')],
    caller: { ...caller, supportsReactCompiler: true },
  };
  return {
    ...common,
    preset,
    transform: { ...transform, [scripts]: [babel, options] },
    testMatch: ['<rootDir>/tests/phone/*.test.tsx'],
    setupFiles: ['<rootDir>/tests/phone/setup.js'],
  };
}

module.exports = {
  projects: [
    {
      ...common,
      displayName: 'unit',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/{src,gateway}/**/*.test.{ts,tsx}'],
      setupFiles: ['<rootDir>/jest.setup.js'],
    },
    phone('android'),
    phone('ios'),
  ],
};
