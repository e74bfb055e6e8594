require('./scripts/no-settings');

const { transformIgnorePatterns } = require('jest-expo/jest-preset');

const esm = 'immer|@reduxjs|react-redux|@shopify|until-async';

// The agency's own time zone, in its workers, too.
process.env.TZ = 'Europe/Istanbul';

module.exports = {
  preset: 'jest-expo/android',
  setupFiles: ['./jest.setup.js'],
  // The first test of a file may have to wait for its modules on a busy machine.
  testTimeout: 20_000,
  clearMocks: true,
  // The status bar takes back what it has set in the test before. Handing Node a played one would stop all real ones.
  fakeTimers: { doNotFake: ['setImmediate', 'clearImmediate'] },
  roots: ['<rootDir>/src', '<rootDir>/local-services'],
  // Tests run without a phone: each facility's browser form stands in for its phone form. Only drawings need a browser
  // for that.
  moduleNameMapper: { '^@/platform/((?!svg$)[a-z-]+)$': '<rootDir>/src/platform/$1/index.web' },
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) => pattern.replace('(?!(', `(?!(${esm}|`)),
};
