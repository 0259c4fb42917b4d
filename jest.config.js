// Packages that come as ES modules or with Flow types.
const esm =
  'node_modules/(?!((@?react-native|expo|@expo|react-redux|@reduxjs|redux|reselect|immer|dayjs)[^/]*)/)';

const assets = { '\\.(png|jpg|gif|ttf|mp4)$': '<rootDir>/scripts/jest/asset.js' };

module.exports = {
  projects: [
    {
      displayName: 'logic', // plain TypeScript, nothing of React Native; services are the browser's twins
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{app,backend,tools}/**/*.test.ts'],
      moduleFileExtensions: ['web.ts', 'ts', 'js', 'json'],
      setupFiles: ['<rootDir>/scripts/jest/logic.ts'],
      transform: { ...assets, '\\.[jt]sx?$': 'babel-jest' },
      transformIgnorePatterns: [esm],
    },
    {
      displayName: 'screens',
      preset: 'jest-expo/ios',
      testMatch: ['<rootDir>/app/**/*.test.tsx'],
      setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/scripts/jest/screens.tsx'],
      transform: assets,
      transformIgnorePatterns: [esm],
      moduleNameMapper: { '^(.*/platform/[^/]+)$': ['$1.web', '$1'] },
    },
    {
      displayName: 'browser', // Chromium against dist/
      testEnvironment: 'node',
      testMatch: ['<rootDir>/e2e/**/*.test.ts'],
    },
  ],
};
