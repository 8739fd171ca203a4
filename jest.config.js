/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  setupFiles: ['<rootDir>/src/testing/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/src/testing/patience.ts'],
  testMatch: ['**/*.test.ts?(x)'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/'],
  // The first file that starts the whole app also waits for all of it to be compiled: a minute of work for one processor.
  testTimeout: 300_000,
  // An app that has started has timers without an end.
  forceExit: true,
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@themes/(.*)$': '<rootDir>/packages/native_tokens/src/themes/$1',
    '^@demo/(.*)$': '<rootDir>/demo-server/$1',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@reduxjs|react-redux|redux|redux-saga|@redux-saga|typed-redux-saga|reselect|immer|htmlparser2|dom|entities))',
  ],
};
