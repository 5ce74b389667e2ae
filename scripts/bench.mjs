// Measures the release build beside a bare page of the same toolkit. Numbers to look at, not a test.
import { buildRelease } from './lib/build.mjs';
import { findChromium } from './lib/chromium.mjs';
import { installWhatIsMissing } from './lib/install.mjs';
import { freePort, start, waitFor } from './lib/processes.mjs';
import { measureStart } from './lib/startTime.mjs';
import { measureTraffic } from './lib/traffic.mjs';

const PAGE_CHANGES = 50;
/** What a thumb's fling reaches, in points a second. */
const FLING = 5000;
const FLING_TIME = 4000;
const FLINGS = 5;

const kB = ({ bytes }) => `${Math.round(bytes / 1000)} kB`;

installWhatIsMissing();
const { chromium } = await import('@playwright/test');
for (const entry of ['bench/bare', 'bench/libraries', undefined])
  if (!(await buildRelease('web', { entry }))) process.exit(1);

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
const bareUrl = await serve('dist/web/bench/bare');
const librariesUrl = await serve('dist/web/bench/libraries');
const appUrl = await serve('dist/web/calmitov');

const traffic = await measureTraffic(appUrl);
console.log('\nOn a line that adds 300 ms to each answer, a customer of five years waits for and sends');
for (const { name, time, requests, rounds, down, up } of traffic)
  console.log(
    `${name.padEnd(21)} ${Math.round(time)} ms, ${requests} requests in ${rounds} rounds, ${kB({ bytes: down })} down, ${kB({ bytes: up })} up`,
  );
if (process.argv.includes('--traffic')) process.exit(0);

const TAB = '[role=tab]';
const bare = await measureStart('dist/web/bench/bare', bareUrl, '[data-testid=usable]');
const libraries = await measureStart('dist/web/bench/libraries', librariesUrl, TAB);
const app = await measureStart('dist/web/calmitov', appUrl, TAB);
const browser = await chromium.launch({ executablePath: findChromium() });
const studio = await browser.newPage();
await studio.goto(`${bareUrl}/remote-config`);

const photographs = new Map();

/** The local back end's drawing as a bitmap. Real products are photographed, which costs a browser far less. */
function photograph(address) {
  const { pathname } = new URL(address);
  if (!photographs.has(pathname)) photographs.set(pathname, studio.evaluate(drawBitmap, pathname));
  return photographs.get(pathname);
}

async function drawBitmap(src) {
  const drawing = Object.assign(new Image(), { src });
  await drawing.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width: 400, height: 400 });
  canvas.getContext('2d').drawImage(drawing, 0, 0, 400, 400);
  return canvas.toDataURL('image/jpeg').split(',')[1];
}

/** Opens an address as a first-time visitor and waits until `usable` shows. */
async function open(url, usable) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  await context.route('**/pictures/products/*', async route => {
    const body = Buffer.from(await photograph(route.request().url()), 'base64');
    await route.fulfill({ contentType: 'image/jpeg', body });
  });
  const page = await context.newPage();
  await page.goto(url);
  await page.locator(usable).first().waitFor();
  return { context, page };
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
  await context.unrouteAll({ behavior: 'ignoreErrors' });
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

const bareList = await medianDroppedFrames(`${bareUrl}/#list`, '[data-testid=usable]');
const appList = await medianDroppedFrames(`${appUrl}/searchresults?term=a`, 'img[src*="/products/"]:visible');
const { page } = await open(appUrl, TAB);
// What explains a page to a first-time visitor lies over its tabs.
const explained = page.getByRole('button', { name: 'Entendi' });
await page.addLocatorHandler(explained, () => explained.click());
const before = await memoryAfter(page, 5);
const after = await memoryAfter(page, PAGE_CHANGES);

const percent = share => `${(share * 100).toFixed(1)} %`;
const times = other => `${(app.time / other.time).toFixed(2)} times`;
console.log(`
first usable screen   after ${Math.round(app.time)} ms: ${times(libraries)} a page with the same libraries (aim: 1.2), ${times(bare)} a bare page
script until then     ${kB(app)} compressed (aim: 460 kB; the page with the same libraries: ${kB(libraries)})
frames dropped        ${percent(appList)} while products scroll (aim: no more than a bare list: ${percent(bareList)})
memory                ${before.toFixed(1)} MB, after ${PAGE_CHANGES} page changes ${after.toFixed(1)} MB
`);
process.exit(0);
