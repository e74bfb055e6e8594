require('@shopify/flash-list/jestSetup');

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// What is drawn later may have to wait for its modules on a busy machine. The library as a whole would slow every test.
require('@testing-library/react-native/build/config').configure({ asyncUtilTimeout: 15_000 });
