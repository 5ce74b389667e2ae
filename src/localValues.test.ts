import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const root = path.join(__dirname, '..');

/** What stands for something of the real world: sites, telephone numbers, mailboxes, apps' ids. */
const invented = [
  /[\w-]+\.example\b/,
  /\b(0800|4004|4003)[ -]?\d{3}/,
  /[\w.]+@(?!exemplo\.com)[\w-]+\.(com|br|example)\b/,
  /\bbr\.(example|exemplo)\./,
  /\b10000000\d\d\b/,
];

const folders = ['src', 'packages', 'zolt'];
const files = folders.flatMap(folder =>
  readdirSync(path.join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter(
      file => /(?<!\.test|\.generated)\.tsx?$/.test(file) && !/node_modules|(^|[\\/])testing[\\/]/.test(file),
    )
    .map(file => path.join(folder, file)),
);

test('values for development stand in environment.ts, which keeps them out of production', () => {
  expect(files.length).toBeGreaterThan(2000);
  const found = files.flatMap(file => {
    const text = readFileSync(path.join(root, file), 'utf8');
    return invented.flatMap(kind => kind.exec(text)?.[0] ?? []).map(value => `${file}: ${value}`);
  });
  expect(found).toEqual([]);
});
