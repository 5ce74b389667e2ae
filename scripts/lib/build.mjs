import { readFileSync, writeFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { root, run } from './processes.mjs';

export const brands = ['CALMITOV', 'CALMIQUOR'];

// Leaves out of the web build what nobody imports, a fifth of the script that a visitor waits for, and exports names as
// values: nothing exported changes later.
const slim = {
  EXPO_UNSTABLE_TREE_SHAKING: '1',
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_LIVE_BINDINGS: '0',
};

/** Writes a release bundle to dist/<platform>/<brand>. The web build finds its back end where it is served from. */
export async function buildRelease(platform, brand) {
  const folder = `dist/${platform}/${brand.toLowerCase()}`;
  const env = {
    CI: '1',
    APP_NAME: brand,
    ...(platform === 'web' ? { BACKEND_URL: '{origin}', ...slim } : {}),
  };
  const { ok, output } = await run('expo', ['export', '--platform', platform, '--output-dir', folder], {
    env,
    quiet: true,
  });
  if (!ok) console.error(output);
  if (ok && platform === 'web') fetchEarly(folder);
  return ok;
}

const readPage = folder => readFileSync(`${root}/${folder}/index.html`, 'utf8');

const readFirstScripts = folder =>
  [...readPage(folder).matchAll(/<script src="([^"]+)"/g)].map(([, path]) =>
    readFileSync(`${root}/${folder}${path}`),
  );

/** Names in the page what the first script will ask for at once, so that browsers fetch it meanwhile. */
function fetchEarly(folder) {
  const script = readFirstScripts(folder).join('\n');
  const files = ['AppProvider', 'laterStrings'].flatMap(module => {
    // Each deferred import stands with the list of its files.
    const list = new RegExp(`\\["[^\\]]*/${module}-[^\\]]*"\\]`).exec(script);
    if (!list) throw new Error(`The first script doesn't fetch ${module} any more.`);
    return JSON.parse(list[0]);
  });
  const links = files.map(file => `<link rel="preload" as="script" href="${file}" />`);
  writeFileSync(
    `${root}/${folder}/index.html`,
    readPage(folder).replace('</head>', `${links.join('')}</head>`),
  );
}

/** The compressed bytes of the scripts that a brand's web page runs: what loads before anything else can. */
export function sizeOfFirstScript(brand) {
  const scripts = readFirstScripts(`dist/web/${brand.toLowerCase()}`);
  return scripts.reduce((sum, script) => sum + gzipSync(script).length, 0);
}
