import { existsSync } from 'node:fs';

/** The first is made for tests, and takes two thirds of the others' time. */
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];
const elsewhere = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];

/** The Chromium or Chrome of this machine, or nothing. CHROMIUM names one directly. */
export function findChromium() {
  const folders = (process.env.PATH ?? '').split(':');
  const onPath = names.flatMap(name => folders.map(folder => `${folder}/${name}`));
  return [process.env.CHROMIUM, ...onPath, ...elsewhere].find(path => path && existsSync(path));
}
