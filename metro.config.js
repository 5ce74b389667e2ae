const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { getConfig } = require('expo/config');

const config = getDefaultConfig(__dirname);

// The development server writes the app's settings into the bundle, so those with other settings must not share a cache.
const settings = process.env.APP_MANIFEST ?? getConfig(__dirname, { skipSDKVersionRequirement: true }).exp;
// So does what `scripts/lib/directImports.cjs` reads.
const version = createHash('sha1').update(JSON.stringify(settings));
for (const name of ['@zq-bc/design-system', '@zq-bc/ports'])
  version.update(readFileSync(require.resolve(name)));
config.cacheVersion = version.digest('hex');

// The barcode reader of browsers that have none of their own.
config.resolver.assetExts.push('wasm');

// In releases, modules run when they are first used, not all of them before the first screen. The development server
// splits bundles in a way that can't do without the early ones.
config.transformer.getTransformOptions = async (_entries, { dev }) => ({
  transform: { inlineRequires: !dev },
});

// Browsers know classes; libraries that ask get the smaller code.
config.resolver.unstable_conditionsByPlatform.web.push('es2015');

/**
 * What the navigator does without on phones too, and two animated lists that nobody draws. They would bring all of the web's
 * components into the first script.
 */
const unused = /^(\.\.\/InteractionManager|\.\/components\/Animated(Flat|Section)List)$/;

/** In browsers it helps rxjs with their streams alone, and nobody hands it any. */
const isForStreams = (name, { originModulePath }) =>
  name === 'tslib' && originModulePath.includes('/rxjs/dist/esm/');

const replaced = {
  // The client only reads and writes documents; schemas and their execution stay out of the bundle.
  graphql: 'graphql/language',
};
// The loyalty programme's own app, the gallery and the bench stand in the shop's place; its bundle knows nothing of them.
const dist = settings.extra?.environment.DIST ?? process.env.DIST;
const entry = process.env.APP_ENTRY || (dist === 'app' && 'zolt/start');
if (entry) replaced['~/app/start'] = path.join(__dirname, entry);

config.resolver.resolveRequest = (context, name, platform) =>
  unused.test(name) || isForStreams(name, context)
    ? { type: 'empty' }
    : context.resolveRequest(context, replaced[name] ?? name, platform);

module.exports = config;
