import { cpSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { root, run } from './processes.mjs';

/** Stands in a web build where the brand's settings belong. */
export const SETTINGS_MARK = '@settings@';

/** What the app reads of its configuration. */
export async function readSettings(env) {
  const { output } = await run('expo', ['config', '--type', 'public', '--json'], { env, quiet: true });
  const { name, slug, version, scheme, extra } = JSON.parse(output.slice(output.indexOf('{')));
  return { name, slug, version, scheme, extra };
}

/** Makes a web build that of a brand. */
export function putSettingsIn(folder, settings) {
  const page = `${folder}/index.html`;
  writeFileSync(
    page,
    readFileSync(page, 'utf8').replace(/<title>.*?<\/title>/, `<title>${settings.name}</title>`),
  );
  cpSync(`${root}/src/assets/${settings.slug}/favicon.ico`, `${folder}/favicon.ico`);
  const text = JSON.stringify(JSON.stringify(settings));
  const scripts = readdirSync(`${folder}/js`).map(name => `${folder}/js/${name}`);
  const home = scripts.find(script => readFileSync(script, 'utf8').includes(`"${SETTINGS_MARK}"`));
  // The bench's bare pages read no settings.
  if (!home) return;
  writeFileSync(
    home,
    readFileSync(home, 'utf8').replace(`"${SETTINGS_MARK}"`, () => text),
  );
}
