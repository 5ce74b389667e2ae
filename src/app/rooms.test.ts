import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const base = new Set(['components', 'core', 'data', 'navigation', 'packages-host']);
const rooms = readdirSync(__dirname, { withFileTypes: true })
  .filter(entry => entry.isDirectory() && !base.has(entry.name))
  .map(({ name }) => name);

/** The rooms that a room's code imports from. */
function findNeeds(room: string): string[] {
  const files = readdirSync(path.join(__dirname, room), { recursive: true, encoding: 'utf8' });
  const code = files
    .filter(file => /(?<!\.test)\.tsx?$/.test(file))
    .map(file => readFileSync(path.join(__dirname, room, file), 'utf8'));
  const imported = code.flatMap(text => [...text.matchAll(/'~\/app\/([\w-]+)/g)].map(([, name]) => name));
  return rooms.filter(name => name !== room && imported.includes(name));
}

test('no room depends on one that depends on it', () => {
  const left = new Map(rooms.map(room => [room, findNeeds(room)]));
  expect(left.get('home')).toContain('catalogue');
  let free: string[];
  do {
    free = [...left.keys()].filter(room => !left.get(room)?.some(other => left.has(other)));
    for (const room of free) left.delete(room);
  } while (free.length > 0);
  expect(Object.fromEntries(left)).toEqual({});
});

test('a room is there at the start without its components', () => {
  const indexes = rooms.filter(room => existsSync(path.join(__dirname, room, 'index.ts')));
  const drawn = indexes.flatMap(room => {
    const index = readFileSync(path.join(__dirname, room, 'index.ts'), 'utf8');
    const files = [...index.matchAll(/^export \{[^}]*\} from '\.(.+)'/gm)].map(([, name]) => room + name);
    return files.filter(name => existsSync(path.join(__dirname, `${name}.tsx`)));
  });
  // The app's root draws this one; the others belong into a `shared.ts`.
  expect(drawn).toEqual(['home/campaign/BannerMCP']);
});

test('no two files differ by capitals alone: some machines take them for one', () => {
  const root = path.join(__dirname, '../..');
  const names = ['src', 'packages'].flatMap(folder =>
    readdirSync(path.join(root, folder), { recursive: true, encoding: 'utf8' })
      .filter(file => /\.tsx?$/.test(file))
      .map(file => path.join(folder, file.replace(/\.tsx?$/, ''))),
  );
  const written = new Map(names.map(name => [name.toLowerCase(), name]));
  expect(names.filter(name => written.get(name.toLowerCase()) !== name)).toEqual([]);
});
