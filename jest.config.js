// Far from the cloud's zone, unless another is asked for: what reads its times by the device's clock fails.
process.env.TZ ??= 'America/New_York';

// Packages that ship source which Node can't read as it is.
const untranslated = ['qr/', 'expo', '@expo', 'react-native', '@react-native', '@noble', 'yoga-layout'];

const common = {
  transformIgnorePatterns: [`/node_modules/(?!(${untranslated.join('|')}))`],
  modulePathIgnorePatterns: ['<rootDir>/dist/', '<rootDir>/\\.cache/'],
  moduleNameMapper: { '^@deployment$': '<rootDir>/deployment/local.ts' },
};

const app = {
  ...common,
  displayName: 'app',
  preset: 'jest-expo/ios',
  setupFiles: ['<rootDir>/jest.setup.js'],
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
};

const node = {
  ...common,
  testEnvironment: 'node',
  transform: {
    '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web', isServer: true } }],
  },
};

const cloud = { ...node, displayName: 'cloud', testMatch: ['<rootDir>/{cloud,deployment}/**/*.test.ts'] };

// Only `npm run journeys` runs these: it makes the bundle and names its folder in JOURNEYS.
const journeys = { ...node, displayName: 'journeys', testMatch: ['<rootDir>/e2e/**/*.test.ts'] };

// What phones get, without a phone: `npm test` makes their bundles and names the folder in PHONES.
const phones = {
  ...node,
  displayName: 'phones',
  testMatch: ['<rootDir>/phones/**/*.test.ts'],
  setupFilesAfterEnv: ['<rootDir>/phones/setup.ts'],
  // In place of `import.meta`, by which the layout engine asks where it lies.
  globals: { __ExpoImportMetaRegistry: { url: '' } },
};

const apart = [process.env.JOURNEYS && journeys, process.env.PHONES && phones].filter(Boolean);
// A machine that does much else at the same time is no fault, so there is time enough.
module.exports = apart.length
  ? { testTimeout: 180_000, projects: apart }
  : { testTimeout: 30_000, projects: [app, cloud] };
