import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import { gzipSync } from 'node:zlib';
import { findChromium } from './chromium.mjs';
import { freePort, root } from './processes.mjs';

const STARTS = 11;
const TIME = 30_000;

/** Runs in the page: tells when `usable` first shows, and which scripts have come by then. */
function probe(usable, reportTo) {
  history.replaceState(null, '', '/');
  const changes = new MutationObserver(() => {
    if (!document.querySelector(usable)?.getClientRects().length) return;
    changes.disconnect();
    const time = performance.now();
    const scripts = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
    const paths = scripts.map(({ name }) => new URL(name).pathname);
    void fetch(reportTo, { method: 'POST', mode: 'no-cors', body: JSON.stringify({ time, paths }) });
  });
  changes.observe(document, { childList: true, subtree: true });
}

/**
 * The median time from opening a web build to its first usable screen, for first-time visitors. The page tells it by
 * itself: a browser that is being watched by developer tools is slower, and the more so the larger the script.
 */
export async function measureStart(folder, url, usable) {
  let report;
  const listener = createServer((request, response) => {
    let body = '';
    request.on('data', text => (body += text));
    request.on('end', () => {
      response.end();
      report?.(JSON.parse(body));
    });
  });
  const port = await freePort(4800);
  listener.listen(port);

  const script = `<script>(${probe})(${JSON.stringify(usable)}, 'http://localhost:${port}')</script>`;
  const page = readFileSync(`${root}/${folder}/index.html`, 'utf8').replace('<head>', `<head>${script}`);
  writeFileSync(`${root}/${folder}/start.html`, page);
  // The browser has got over its own start by the time it opens the page.
  const waiting = `data:text/html,<script>setTimeout(() => (location = '${url}/start.html'), 1000)</script>`;

  const starts = [];
  while (starts.length < STARTS) {
    const profile = mkdtempSync(`${tmpdir()}/start-`);
    const answer = new Promise((resolve, reject) => {
      report = resolve;
      setTimeout(() => reject(new Error(`${folder} shows no ${usable}`)), TIME).unref();
    });
    const flags = ['--headless=new', '--no-sandbox', '--no-first-run', '--window-size=390,844'];
    const browser = spawn(findChromium(), [...flags, `--user-data-dir=${profile}`, waiting], {
      stdio: 'ignore',
      detached: true,
    });
    try {
      starts.push(await answer);
    } finally {
      const ended = new Promise(resolve => browser.on('exit', resolve));
      process.kill(-browser.pid, 'SIGKILL');
      await ended;
      rmSync(profile, { recursive: true, force: true, maxRetries: 5, retryDelay: 100 });
    }
  }
  listener.close();
  rmSync(`${root}/${folder}/start.html`);

  const { time, paths } = starts.sort((a, b) => a.time - b.time)[Math.floor(STARTS / 2)];
  const size = path => gzipSync(readFileSync(`${root}/${folder}${path}`)).length;
  return { time, bytes: paths.reduce((sum, path) => sum + size(path), 0) };
}
