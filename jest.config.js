require('./testZone');

const { transformIgnorePatterns } = require('jest-expo/web/jest-preset');

module.exports = {
  // The first test of a file also pays for translating the code that it loads.
  testTimeout: 60_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/web',
      testEnvironment: '<rootDir>/jest.environment.js',
      roots: ['<rootDir>/src'],
      setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
      // It comes as modules, which Jest has to translate first.
      transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
        pattern.replace('(?!(', '(?!(@shopify/flash-list|'),
      ),
      moduleNameMapper: { '\\.bin$': '<rootDir>/jest.preparedFile.js', '^@/(.*)$': '<rootDir>/src/$1' },
    },
    {
      displayName: 'server',
      testEnvironment: 'node',
      roots: ['<rootDir>/server'],
    },
  ],
};
