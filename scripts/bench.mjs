// Measures the release build beside a bare page of the same toolkit. Numbers to look at, not a test.
import { gzipSync } from 'node:zlib';
import { buildRelease } from './lib/build.mjs';
import { findChromium } from './lib/chromium.mjs';
import { installWhatIsMissing } from './lib/install.mjs';
import { freePort, run, start, waitFor } from './lib/processes.mjs';

const STARTS = 9;
const PAGE_CHANGES = 50;
/** What a thumb's fling reaches, in points a second. */
const FLING = 5000;
const FLING_TIME = 4000;
const FLINGS = 5;

installWhatIsMissing();
const { chromium } = await import('@playwright/test');
const bareBuild = await run('expo', ['export', '--platform', 'web', '--output-dir', 'dist/web/bare'], {
  env: { CI: '1', APP_ENTRY: 'bench/bare' },
  quiet: true,
});
if (!bareBuild.ok || !(await buildRelease('web', 'CALMITOV'))) process.exit(1);

async function serve(folder) {
  const port = await freePort(4700);
  start('node', ['backend/server.ts'], {
    env: { PORT: String(port), STATIC_DIR: folder },
    stdio: 'ignore',
  });
  const url = `http://localhost:${port}`;
  await waitFor(`${url}/remote-config`);
  return url;
}
const bareUrl = await serve('dist/web/bare');
const appUrl = await serve('dist/web/calmitov');
const browser = await chromium.launch({ executablePath: findChromium() });

/** Opens an address as a first-time visitor and waits until `usable` shows. */
async function open(url, usable) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  const page = await context.newPage();
  const scripts = [];
  page.on('response', answer => {
    if (answer.url().endsWith('.js')) scripts.push(answer.body().catch(() => ''));
  });
  const began = performance.now();
  await page.goto(url);
  await page.locator(usable).first().waitFor();
  const time = performance.now() - began;
  const bytes = (await Promise.all([...scripts])).reduce((sum, body) => sum + gzipSync(body).length, 0);
  return { context, page, time, bytes };
}

async function medianStart(url, usable) {
  const starts = [];
  for (let i = 0; i < STARTS; i += 1) {
    const { context, time, bytes } = await open(url, usable);
    starts.push({ time, bytes });
    await context.close();
  }
  return starts.sort((a, b) => a.time - b.time)[Math.floor(STARTS / 2)];
}

/** Flings through a list; gives the share of frames that came too late. */
async function droppedFrames(url, usable) {
  const { context, page } = await open(url, usable);
  await page.waitForTimeout(1500);
  await page.evaluate(() => {
    window.frames_ = [];
    const note = time => {
      window.frames_.push(time);
      requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
  });
  await page.mouse.move(195, 500);
  const began = performance.now();
  for (let scrolled = 0; scrolled < (FLING * FLING_TIME) / 1000; ) {
    await page.waitForTimeout(16);
    const distance = ((performance.now() - began) * FLING) / 1000 - scrolled;
    await page.mouse.wheel(0, distance);
    scrolled += distance;
  }
  const times = await page.evaluate(() => window.frames_);
  await context.close();
  const gaps = times.slice(1).map((time, i) => time - times[i]);
  const late = gaps.reduce((sum, gap) => sum + Math.max(0, Math.round(gap / 16.7) - 1), 0);
  return late / (late + gaps.length);
}

async function medianDroppedFrames(url, usable) {
  const flings = [];
  for (let i = 0; i < FLINGS; i += 1) flings.push(await droppedFrames(url, usable));
  return flings.sort((a, b) => a - b)[Math.floor(FLINGS / 2)];
}

async function memoryAfter(page, changes) {
  for (let i = 0; i < changes; i += 1)
    await page
      .getByRole('tab')
      .nth((i + 1) % 5)
      .click();
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  return usedSize / 1e6;
}

const bare = await medianStart(bareUrl, '[data-testid=usable]');
const app = await medianStart(appUrl, '[role=tab]');
const bareList = await medianDroppedFrames(`${bareUrl}/#list`, '[data-testid=usable]');
const appList = await medianDroppedFrames(`${appUrl}/searchresults?term=a`, 'img[src*="/products/"]:visible');
const { page } = await open(appUrl, '[role=tab]');
// What explains a page to a first-time visitor lies over its tabs.
await page.getByRole('button', { name: 'Fechar aviso' }).click();
const explained = page.getByRole('button', { name: 'Entendi' });
await page.addLocatorHandler(explained, () => explained.click());
const before = await memoryAfter(page, 5);
const after = await memoryAfter(page, PAGE_CHANGES);

const percent = share => `${(share * 100).toFixed(1)} %`;
const kB = bytes => `${Math.round(bytes / 1000)} kB`;
console.log(`
first usable screen   ${(app.time / bare.time).toFixed(2)} times the bare page's (aim: 1.5)
script until then     ${kB(app.bytes)} compressed (aim: 600 kB; the bare page: ${kB(bare.bytes)})
frames dropped        ${percent(appList)} while products scroll (aim: no more than a bare list: ${percent(bareList)})
memory                ${before.toFixed(1)} MB, after ${PAGE_CHANGES} page changes ${after.toFixed(1)} MB
`);
process.exit(0);
