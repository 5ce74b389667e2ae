import { findChromium } from './chromium.mjs';

/** What a phone far from the next antenna adds to each answer. */
const LATENCY = 300;
const QUIET = 1500;
const FIRST_START = 4000;
/** Waits for news, and for nothing else. */
const WATCH = '/remote-documents/watch';

const isForBackend = request =>
  new URL(request.url()).port !== '' &&
  !/\.(js|css|ttf|woff2?|png|svg|ico|html)$|^\/$/.test(new URL(request.url()).pathname) &&
  request.resourceType() !== 'document' &&
  request.resourceType() !== 'image';

/** How many answers had to be waited for one after the other. */
function countRounds(requests) {
  let rounds = 0;
  let end = 0;
  for (const request of requests.sort((a, b) => a.end - b.end)) {
    if (request.begin < end) continue;
    rounds += 1;
    end = request.end;
  }
  return rounds;
}

/** What a logged-in customer of five years makes the app ask, on a slow line: the requests of each step of a purchase. */
export async function measureTraffic(url) {
  const { chromium } = await import('@playwright/test');
  await fetch(`${url}/control/settings`, { method: 'PUT', body: JSON.stringify({ pastWeeks: 260 }) });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  const seen = ['@Lgpd:neverToAppearAgain', 'global-address-tooltip-displayed', 'addressTooltipHasBeenSeen'];
  await context.addInitScript(keys => {
    for (const key of keys) localStorage.setItem(`plain-storage/${key}`, 'true');
  }, seen);
  const page = await context.newPage();
  const press = name => page.getByRole('button', { name, exact: true }).last().click();
  await page.goto(`${url}/login`);
  await page.getByLabel('CPF ou e-mail', { exact: true }).fill('marina@exemplo.com');
  await page.getByLabel('Senha', { exact: true }).fill('marina123');
  await press('Entrar');
  await page.frameLocator('iframe').getByRole('checkbox').check();
  await page.getByRole('tab').first().waitFor();
  // What the first start finds out, such as the region, the second one knows.
  await page.waitForTimeout(FIRST_START);

  const running = new Map();
  let finished = [];
  let lastChange = 0;
  context.on('request', request => {
    if (!isForBackend(request)) return;
    running.set(request, performance.now());
    lastChange = performance.now();
  });
  context.on('requestfinished', async request => {
    const begin = running.get(request);
    if (begin === undefined) return;
    running.delete(request);
    const end = performance.now();
    lastChange = end;
    const { requestBodySize, responseBodySize } = await request.sizes();
    finished.push({
      path: new URL(request.url()).pathname,
      begin,
      end,
      up: requestBodySize,
      down: responseBodySize,
    });
  });
  await context.route(
    address => new URL(address).origin === new URL(url).origin,
    async route => {
      if (isForBackend(route.request())) await new Promise(resolve => setTimeout(resolve, LATENCY));
      await route.continue().catch(() => {});
    },
  );

  const steps = [];
  async function measure(name, act) {
    finished = [];
    const began = performance.now();
    await act();
    const time = performance.now() - began;
    lastChange = performance.now();
    while (performance.now() - lastChange < QUIET) await page.waitForTimeout(100);
    const sum = size => finished.reduce((total, request) => total + request[size], 0);
    const asked = finished.filter(({ path }) => path !== WATCH && !path.startsWith('/events/'));
    steps.push({
      name,
      time,
      requests: finished.length,
      rounds: countRounds(asked),
      down: sum('down'),
      up: sum('up'),
    });
  }
  await measure('second start, home', async () => {
    await page.goto(url);
    await page.getByRole('tab').first().waitFor();
  });
  await measure('product, from a link', async () => {
    await page.goto(`${url}/product?sku=106000`);
    await page.getByRole('button', { name: 'Comprar', exact: true }).last().waitFor();
  });
  await press('Comprar');
  await measure('cart', async () => {
    await press('Botão Ver cesta');
    await page.getByRole('button', { name: 'Continuar', exact: true }).last().waitFor();
  });
  await measure('checkout', async () => {
    await press('Continuar');
    await page.getByRole('radio', { name: /^Receber em casa/ }).waitFor();
  });
  await browser.close();
  return steps;
}
