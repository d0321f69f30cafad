process.env.TZ = 'Asia/Ho_Chi_Minh';

module.exports = {
  preset: 'jest-expo/android',
  // Unlike the default, this outlives a restart of the machine.
  cacheDirectory: 'node_modules/.cache/jest',
  transformIgnorePatterns: [
    '/node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts|@react-navigation/.*|@shopify/flash-list|react-redux))',
  ],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // Jest can't read their modules.
    '^(d3-.*)$': '<rootDir>/node_modules/$1/dist/$1.js',
  },
  testEnvironment: '<rootDir>/tests/environment.js',
  setupFilesAfterEnv: ['<rootDir>/tests/setup.ts'],
  roots: ['<rootDir>/src', '<rootDir>/dev'],
  testTimeout: 60_000,
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
};
