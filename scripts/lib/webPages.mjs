import { cpSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { root, run } from './processes.mjs';

/** Stands in a web build where the brand's settings belong. */
export const SETTINGS_MARK = '@settings@';

const SCRIPTS = '/_expo/static/js/web/';
const isText = name => /\.(js|html)$/.test(name);

/**
 * The bundler names a script after the page that it holds and all of its content, and repeats that name wherever the page
 * is opened. A few letters of the hash do as well, and make the first script 20 kB lighter.
 */
export function shortenNames(folder) {
  const taken = new Map();
  for (const name of readdirSync(folder + SCRIPTS)) {
    const hash = /([0-9a-f]{32})\.js$/.exec(name)?.[1];
    if (!hash) continue;
    let length = 5;
    while (taken.has(hash.slice(0, length))) length += 1;
    taken.set(hash.slice(0, length), name);
  }
  const shortNames = new Map([...taken].map(([short, name]) => [SCRIPTS + name, `/js/${short}.js`]));
  const pattern = new RegExp(`${SCRIPTS}[\\w.-]+\\.js`, 'g');
  renameSync(folder + SCRIPTS, `${folder}/js`);
  rmSync(`${folder}/_expo`, { recursive: true });
  for (const [long, short] of shortNames) renameSync(folder + long.replace(SCRIPTS, '/js/'), folder + short);
  for (const file of ['index.html', ...readdirSync(`${folder}/js`).map(name => `js/${name}`)].filter(
    isText,
  )) {
    const text = readFileSync(`${folder}/${file}`, 'utf8');
    const shorter = text.replaceAll(pattern, long => shortNames.get(long) ?? long);
    if (shorter !== text) writeFileSync(`${folder}/${file}`, shorter);
  }
}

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
