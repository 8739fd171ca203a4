const { moduleNameMapper } = require('../jest.config');

/** Runs the browser build against the local server. */
/** @type {import('jest').Config} */
module.exports = {
  rootDir: '..',
  testMatch: ['<rootDir>/e2e/**/*.test.ts'],
  testEnvironment: 'node',
  transform: { '\\.m?[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
  moduleNameMapper,
  // Each test file starts a browser, which keeps two processor cores busy.
  maxWorkers: '50%',
};
