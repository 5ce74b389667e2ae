// Our customers' time zone.
process.env.TZ = 'America/Sao_Paulo';

const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { transform } = require('jest-expo/jest-preset');

// Kept transforms name the files that these indexes named then (`scripts/lib/directImports.cjs`).
const packageIndexes = createHash('sha1');
for (const name of ['@zq-bc/design-system', '@zq-bc/ports'])
  packageIndexes.update(readFileSync(require.resolve(name)));

// The code as phones get it. The compiler keeps values between two drawings: what follows nothing then grows old in tests
// too. Their engine knows classes, `async` and the like, which would take a third of the tests' time to write out.
for (const [, options] of Object.values(transform)) {
  if (options?.caller) Object.assign(options.caller, { supportsReactCompiler: true, engine: 'hermes' });
}

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  transform,
  globals: { packageIndexes: packageIndexes.digest('hex') },
  // The first test of a file that draws the whole app also loads it, on a busy machine too.
  testTimeout: 60_000,
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  clearMocks: true,
  testPathIgnorePatterns: ['/node_modules/', '/journeys/', '/dist/'],
  setupFiles: [
    '<rootDir>/src/testing/phoneEngine.ts',
    'react-native-gesture-handler/jestSetup',
    '<rootDir>/src/testing/setup.ts',
  ],
  moduleNameMapper: {
    // There is no phone here, so tests take what a browser gives.
    '^~/platform/(connectivity|documentScanner|keychain|localNotifications|push|storage)$':
      '<rootDir>/src/platform/$1.web',
    '^~/(.*)$': '<rootDir>/src/$1',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|@shopify/flash-list|react-native-svg|crypto-es|micro-rsa-dsa-dh|@noble|@apollo/client|rxjs)/?)',
  ],
};
