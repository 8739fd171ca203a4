const { moduleNameMapper } = require('../jest.config');

/** The tests that drive the browser build against the local server. */
/** @type {import('jest').Config} */
module.exports = {
  rootDir: '..',
  testMatch: ['<rootDir>/e2e/**/*.test.ts'],
  testEnvironment: 'node',
  transform: { '\\.m?[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
  moduleNameMapper,
  // Each has a browser, which keeps two processors busy.
  maxWorkers: '50%',
};
