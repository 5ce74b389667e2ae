// Measures the release build beside a bare page of the same toolkit. Numbers to look at, not a test.
import { gzipSync } from 'node:zlib';
import { chromium } from '@playwright/test';
import { buildRelease } from './lib/build.mjs';
import { findChromium } from './lib/chromium.mjs';
import { installWhatIsMissing } from './lib/install.mjs';
import { measureList } from './lib/measure-list.mjs';
import { freePort, run, start, stopAll, waitFor } from './lib/processes.mjs';

installWhatIsMissing();
const bare = await run('expo', ['export', '--platform', 'web', '--output-dir', 'dist/web/bare'], {
  env: { CI: '1', APP_ENTRY: 'bench/bare' },
  quiet: true,
});
if (!bare.ok || !(await buildRelease('web', 'CALMITOV'))) process.exit(1);

async function serve(folder, from) {
  const port = await freePort(from);
  start('node', ['backend/server.ts'], { env: { PORT: String(port), STATIC_DIR: folder }, stdio: 'ignore' });
  const url = `http://localhost:${port}`;
  await waitFor(`${url}/remote-config`);
  return url;
}

const browser = await chromium.launch({ executablePath: findChromium() });

/** Opens the page as a first-time visitor; gives the time until `usable` shows and the compressed script bytes. */
async function open(url, usable) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const scripts = [];
  page.on('response', answer => {
    if (answer.url().endsWith('.js')) scripts.push(answer.body());
  });
  const began = performance.now();
  await page.goto(url);
  await page.locator(usable).first().waitFor();
  const time = performance.now() - began;
  const bytes = (await Promise.all(scripts)).reduce((sum, body) => sum + gzipSync(body).length, 0);
  return { context, page, time, bytes };
}

async function median(url, usable) {
  const times = [];
  let bytes = 0;
  for (let i = 0; i < 9; i += 1) {
    const opened = await open(url, usable);
    times.push(opened.time);
    bytes = opened.bytes;
    await opened.context.close();
  }
  return { time: times.sort((a, b) => a - b)[4], bytes };
}

const bareUrl = await serve('dist/web/bare', 4700);
const appUrl = await serve('dist/web/calmitov', 4720);
const barePage = await median(bareUrl, '[data-testid=usable]');
const app = await median(appUrl, '[role=tab]');

console.log(`first usable screen   ${(app.time / barePage.time).toFixed(2)} times the bare page (aim: 1.5)`);
console.log(
  `script until then     ${Math.round(app.bytes / 1000)} kB compressed (aim: 600; bare page: ${Math.round(barePage.bytes / 1000)})`,
);
