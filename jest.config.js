/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  testEnvironment: '<rootDir>/src/testing/environment.js',
  setupFiles: ['<rootDir>/src/testing/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/src/testing/timeouts.ts'],
  testMatch: ['**/*.test.ts?(x)'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@themes/(.*)$': '<rootDir>/packages/native_tokens/src/themes/$1',
    '^@demo/(.*)$': '<rootDir>/demo-server/$1',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@reduxjs|react-redux|redux|redux-saga|@redux-saga|typed-redux-saga|reselect|immer|htmlparser2|dom|entities))',
  ],
};
