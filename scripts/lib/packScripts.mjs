import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

const SCRIPTS = '/_expo/static/js/web/';
/** What a page has to fetch before it can be drawn */
const LIST = new RegExp(`\\["${SCRIPTS}[^\\]]+\\]`, 'g');
const NAME = new RegExp(`${SCRIPTS}[\\w.-]+\\.js`, 'g');

/** One more file takes as long as so many more bytes in another. */
const COST_OF_A_FILE = 5000;

/** What all pages together save when two files are one, though some then load what only others need. */
function gainOfJoining(one, other) {
  const both = [...one.pages].filter(page => other.pages.has(page)).length;
  const needless = one.bytes * (other.pages.size - both) + other.bytes * (one.pages.size - both);
  return both * COST_OF_A_FILE - needless;
}

/** Puts files together for as long as that helps, the best pairs first. */
function join(files) {
  const pairs = files.flatMap((one, index) =>
    files.slice(index + 1).map(other => ({ one, other, gain: gainOfJoining(one, other) })),
  );
  const joined = new Set();
  const larger = [];
  for (const { one, other, gain } of pairs.sort((a, b) => b.gain - a.gain)) {
    if (gain <= 0) break;
    if (joined.has(one) || joined.has(other)) continue;
    joined.add(one).add(other);
    larger.push({
      paths: [...one.paths, ...other.paths],
      bytes: one.bytes + other.bytes,
      pages: new Set([...one.pages, ...other.pages]),
    });
  }
  if (larger.length === 0) return files;
  return join([...files.filter(file => !joined.has(file)), ...larger]);
}

/**
 * The bundler makes a file of whatever the same pages share, so that one page fetches up to a hundred, and names each after
 * all of its content wherever it is wanted. Fewer files with short names load sooner, and make the first script lighter.
 */
export function packScripts(folder) {
  const contents = new Map(
    readdirSync(folder + SCRIPTS).map(name => [
      SCRIPTS + name,
      readFileSync(folder + SCRIPTS + name, 'utf8'),
    ]),
  );
  const pages = [...contents.values()].flatMap(text => text.match(LIST) ?? []).map(list => JSON.parse(list));
  const files = [...contents].map(([path, text]) => ({
    paths: [path],
    bytes: gzipSync(text).length,
    pages: new Set(pages.filter(page => page.includes(path))),
  }));
  const isShared = ({ paths: [path] }) => path.startsWith(`${SCRIPTS}__shared`);

  const shortNames = new Map();
  const taken = new Set();
  const packed = [...files.filter(file => !isShared(file)), ...join(files.filter(isShared))].map(
    ({ paths }) => {
      const hash = createHash('sha1').update(paths.join()).digest('hex');
      let length = 5;
      while (taken.has(hash.slice(0, length))) length += 1;
      taken.add(hash.slice(0, length));
      for (const path of paths) shortNames.set(path, `/js/${hash.slice(0, length)}.js`);
      return paths;
    },
  );
  const shorten = text =>
    text
      .replaceAll(LIST, list =>
        JSON.stringify([...new Set(JSON.parse(list).map(path => shortNames.get(path)))]),
      )
      .replaceAll(NAME, path => shortNames.get(path) ?? path);

  rmSync(`${folder}/_expo`, { recursive: true });
  mkdirSync(`${folder}/js`);
  for (const paths of packed)
    writeFileSync(
      folder + shortNames.get(paths[0]),
      paths.map(path => shorten(contents.get(path))).join('\n'),
    );
  const index = `${folder}/index.html`;
  writeFileSync(index, shorten(readFileSync(index, 'utf8')));
}
