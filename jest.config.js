// Dates are read in the users' own time zone, wherever the tests run.
process.env.TZ = 'Asia/Shanghai';

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,gateway}/**/*.test.{ts,tsx}'],
  setupFiles: ['<rootDir>/jest.setup.js'],
  resolver: 'react-native-worklets/jest/resolver',
  // Many packages ship untranspiled code or pictures: transform them all, but for the compilers.
  transformIgnorePatterns: [
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/react-native-worklets/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
};
