// Our customers' time zone.
process.env.TZ = 'America/Sao_Paulo';

const { transform } = require('jest-expo/jest-preset');

// The code as phones get it. The compiler keeps values between two drawings: what follows nothing then grows old in tests
// too. Their engine knows classes, `async` and the like, which would take a third of the tests' time to write out.
for (const [, options] of Object.values(transform)) {
  if (options?.caller) Object.assign(options.caller, { supportsReactCompiler: true, engine: 'hermes' });
}

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  transform,
  // The first test of a file that draws the whole app also loads it, on a busy machine too.
  testTimeout: 60_000,
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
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
