// Every check of the project, from a fresh clone on. Ends with one line that counts the tests.
import { mkdirSync, readFileSync } from 'node:fs';
import { brands, buildRelease, sizeOfFirstScript } from './lib/build.mjs';
import { findChromium } from './lib/chromium.mjs';
import { installWhatIsMissing } from './lib/install.mjs';
import { root, run } from './lib/processes.mjs';

installWhatIsMissing();
mkdirSync(`${root}/dist`, { recursive: true });

/** What a visitor may have to load before the first screen can begin. A new feature's code belongs into its pages. */
const FIRST_SCRIPT_LIMIT = 480_000;

const counts = { passed: 0, failed: 0, skipped: 0 };
let green = true;

function report(name, ok, output = '') {
  console.log(`${ok ? '✓' : '✗'} ${name}`);
  if (!ok) {
    green = false;
    console.log(output);
  }
  return ok;
}

async function check(name, command, args) {
  const { ok, output } = await run(command, args, { quiet: true });
  return report(name, ok, output);
}

async function newcomersStart() {
  // It stands on a package that may just have been installed.
  const { showFirstScreen } = await import('./lib/firstScreen.mjs');
  const { ok, output } = await showFirstScreen(chromium);
  return report('npm start', ok, output);
}

function firstScript() {
  const size = Math.max(...brands.map(sizeOfFirstScript));
  const remark = `${size} bytes compressed, and ${FIRST_SCRIPT_LIMIT} are allowed: load more of it with its page.`;
  return report('size of the first script', size <= FIRST_SCRIPT_LIMIT, remark);
}

async function unitTests() {
  // The builds, which do one thing after another, go first.
  const { ok, output } = await run(
    'nice',
    ['jest', '--silent', '--maxWorkers=80%', '--json', '--outputFile=dist/jest.json'],
    { quiet: true },
  );
  const result = JSON.parse(readFileSync(`${root}/dist/jest.json`, 'utf8'));
  counts.passed += result.numPassedTests;
  counts.failed += result.numFailedTests + result.numRuntimeErrorTestSuites;
  counts.skipped += result.numPendingTests;
  return report('tests', ok, output);
}

async function journeys() {
  const { ok, output } = await run(
    'playwright',
    ['test', '--config', 'journeys/playwright.config.ts', '--retries=1'],
    { quiet: true },
  );
  const { stats } = JSON.parse(readFileSync(`${root}/dist/journeys.json`, 'utf8'));
  if (stats.flaky > 0)
    console.log(`Some journeys need a look, they passed at the second try only:\n${output}`);
  counts.passed += stats.expected + stats.flaky;
  counts.failed += stats.unexpected;
  counts.skipped += stats.skipped;
  return report('journeys', ok, output);
}

const chromium = findChromium();
if (!chromium)
  console.log(
    'No Chromium or Chrome found: install one (Debian: apt-get install chromium-headless-shell) to play the journeys.',
  );

async function release() {
  const isBuilt = report('release build for the web', await buildRelease('web'));
  if (isBuilt) firstScript();
  return isBuilt;
}

const releaseOfOwnApp = async () =>
  report("release build of the loyalty programme's own app", await buildRelease('web', { DIST: 'app' }));

// Each leaves some of the machine idle, so they run side by side. The journeys need the release build, and quiet.
const [isBuilt, isOwnAppBuilt] = await Promise.all([
  chromium && release(),
  chromium && releaseOfOwnApp(),
  chromium && newcomersStart(),
  check('types', 'tsc', ['--noEmit']),
  check('lint', 'biome', ['check']),
  check('documents against the schema', 'npm', ['run', 'codegen', '--', '--check']),
  unitTests(),
]);

if (chromium) {
  if (isBuilt && isOwnAppBuilt) await journeys();
} else {
  console.log('The journeys did not run: there is no browser.');
  if (process.env.CI) green = false;
}

console.log(`\n${counts.passed} passed, ${counts.failed} failed, ${counts.skipped} skipped`);
process.exit(green ? 0 : 1);
