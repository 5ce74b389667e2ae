import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.woff2': 'font/woff2',
};

/** A file of the web build; the app's own addresses, which have no extension, all get its page. */
export async function readStaticFile(folder: string, path: string) {
  // A normalised absolute path has no way out of the folder.
  const name = normalize(decodeURIComponent(path));
  const extension = extname(name);
  const content = await readFile(join(folder, extension ? name : 'index.html')).catch(() => undefined);
  return content && { type: types[extension || '.html'] ?? 'application/octet-stream', content };
}
