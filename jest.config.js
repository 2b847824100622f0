// Node reads the time zone once, before any test file could set it.
process.env.TZ = 'America/Los_Angeles';

const { TODAY } = require('./scripts/jest/today');

const esModules = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-native-masked-view',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  '@react-navigation/.*',
  '@gorhom/.*',
  '@shopify/flash-list',
  'react-navigation',
  'lottie-react-native',
  'react-redux',
  'date-fns',
  'hono',
  '@hono',
].join('|');

module.exports = {
  preset: 'jest-expo/ios',
  testMatch: ['<rootDir>/src/**/*.test.ts?(x)', '<rootDir>/backend/**/*.test.ts'],
  setupFiles: [
    '<rootDir>/scripts/jest/setup.ts',
    '<rootDir>/scripts/jest/phone.ts',
    'react-native-gesture-handler/jestSetup',
  ],
  setupFilesAfterEnv: ['<rootDir>/scripts/jest/afterEnv.ts'],
  fakeTimers: { now: TODAY },
  // In a fresh clone the first test that opens a screen waits until the app is compiled.
  testTimeout: 60_000,
  moduleNameMapper: {
    '^react-native-worklets$': '<rootDir>/node_modules/react-native-worklets/lib/module/mock',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  // The native projects made there bring copies of package.json.
  modulePathIgnorePatterns: ['<rootDir>/.velmor/'],
  transformIgnorePatterns: [`/node_modules/(?!(${esModules}))`],
};
