/*
 * Searches the app's source text for picture names and looks each up in both brands, then tests
 * the lookup itself on odd paths.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { calmiquorAsset, calmitovAsset, findPicture } from '.';

const source = path.join(__dirname, '..');
/**
 * Tests are left out, as they name paths that must not be found.
 */
const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter(
  file => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file),
);

test('every picture that the app names is there in both brands', () => {
  const named = files.flatMap(file =>
    [
      ...readFileSync(path.join(source, file), 'utf8').matchAll(
        /'((?:icon|image|background)\.[\w.[\]-]+\w\]?)'/g,
      ),
    ].map(([, name]) => name as string),
  );
  const missing = named.filter(
    name => !findPicture(calmitovAsset, name) || !findPicture(calmiquorAsset, name),
  );
  // Without this, a pattern that matched nothing would leave the missing list empty and pass.
  expect(named.length).toBeGreaterThan(20);
  expect(missing).toEqual([]);
});

test('a path in brackets, one that is a group, and one that leads nowhere', () => {
  expect(findPicture(calmitovAsset, 'image.custom.benvira[greenBack]')).toBeDefined();
  expect(findPicture(calmitovAsset, 'icon.custom')).toBeUndefined();
  // Objects inherit a constructor, which must not count as a picture.
  expect(findPicture(calmitovAsset, 'icon.custom.constructor')).toBeUndefined();
});
