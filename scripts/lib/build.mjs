import { cpSync, readFileSync, rmSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { packScripts } from './packScripts.mjs';
import { root, run } from './processes.mjs';
import { putSettingsIn, readSettings, SETTINGS_MARK } from './webPages.mjs';

export const brands = ['CALMITOV', 'CALMIQUOR'];

// Leaves out of the web build what nobody imports, a fifth of the script that a visitor waits for, and exports names as
// values: nothing exported changes later.
const slim = {
  EXPO_UNSTABLE_TREE_SHAKING: '1',
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_LIVE_BINDINGS: '0',
};

async function exportBundle(platform, folder, env) {
  const { ok, output } = await run('expo', ['export', '--platform', platform, '--output-dir', folder], {
    env: { CI: '1', ...env },
    quiet: true,
  });
  if (!ok) console.error(output);
  return ok;
}

/**
 * Writes the release bundles of both brands to dist/<platform>/<brand>, those of the loyalty programme's own app to
 * dist/<platform>/zolt, or those of another `entry` to dist/<platform>/<entry>. The code is the same for both brands: on
 * phones the settings come with the project, and in web pages, which find their back end where they are served from, they
 * are put in afterwards.
 */
export async function buildRelease(platform, { entry, DIST = process.env.DIST } = {}) {
  const brandFolders = DIST === 'app' ? ['zolt'] : brands.map(brand => brand.toLowerCase());
  const folders = entry ? [entry] : brandFolders;
  const [first, ...others] = folders.map(folder => `${root}/dist/${platform}/${folder}`);
  const isWeb = platform === 'web';
  const env = { APP_ENTRY: entry, DIST, ...(isWeb && { APP_MANIFEST: SETTINGS_MARK, ...slim }) };
  rmSync(first, { recursive: true, force: true });
  if (!(await exportBundle(platform, first, env))) return false;

  if (isWeb) packScripts(first);
  for (const folder of others) {
    rmSync(folder, { recursive: true, force: true });
    cpSync(first, folder, { recursive: true });
  }
  if (isWeb) {
    const pages = [first, ...others].map(async (folder, index) =>
      putSettingsIn(folder, await readSettings({ APP_NAME: brands[index], DIST, BACKEND_URL: '{origin}' })),
    );
    await Promise.all(pages);
  }
  return true;
}

/** The compressed bytes of the scripts that a brand's web page runs: what loads before anything else can. */
export function sizeOfFirstScript(brand) {
  const folder = `${root}/dist/web/${brand.toLowerCase()}`;
  const scripts = readFileSync(`${folder}/index.html`, 'utf8').matchAll(/<script src="([^"]+)"/g);
  return [...scripts].reduce((sum, [, path]) => sum + gzipSync(readFileSync(folder + path)).length, 0);
}
