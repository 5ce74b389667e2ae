import { run } from './processes.mjs';

export const brands = ['CALMITOV', 'CALMIQUOR'];

/** Writes a release bundle to dist/<platform>/<brand>. The web build finds its back end where it is served from. */
export async function buildRelease(platform, brand) {
  const folder = `dist/${platform}/${brand.toLowerCase()}`;
  const env = { CI: '1', APP_NAME: brand, ...(platform === 'web' ? { BACKEND_URL: '{origin}' } : {}) };
  const { ok, output } = await run('expo', ['export', '--platform', platform, '--output-dir', folder], {
    env,
    quiet: true,
  });
  if (!ok) console.error(output);
  return ok;
}
