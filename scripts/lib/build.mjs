import { readFileSync } from 'node:fs';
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

/**
 * Writes a release bundle to dist/<platform>/<brand>, or that of another `entry` to dist/<platform>/<entry>. The web
 * build finds its back end where it is served from.
 */
export async function buildRelease(platform, brand, entry) {
  const folder = `dist/${platform}/${entry ?? brand.toLowerCase()}`;
  const env = {
    CI: '1',
    APP_NAME: brand,
    APP_ENTRY: entry,
    ...(platform === 'web' ? { BACKEND_URL: '{origin}', ...slim } : {}),
  };
  const { ok, output } = await run('expo', ['export', '--platform', platform, '--output-dir', folder], {
    env,
    quiet: true,
  });
  if (!ok) console.error(output);
  return ok;
}

/** The compressed bytes of the scripts that a brand's web page runs: what loads before anything else can. */
export function sizeOfFirstScript(brand) {
  const folder = `${root}/dist/web/${brand.toLowerCase()}`;
  const scripts = readFileSync(`${folder}/index.html`, 'utf8').matchAll(/<script src="([^"]+)"/g);
  return [...scripts].reduce((sum, [, path]) => sum + gzipSync(readFileSync(folder + path)).length, 0);
}
