import { defineConfig } from '@playwright/test';
import { findChromium } from '../scripts/lib/chromium.mjs';
import type { BrandOption } from './journey';

/** It has no brand of the shop's. */
const ownApp = 'loyalty-app.spec.ts';

export default defineConfig<BrandOption>({
  testDir: '.',
  outputDir: '../dist/journeys',
  reporter: [['list'], ['json', { outputFile: '../dist/journeys.json' }]],
  fullyParallel: true,
  workers: '100%',
  timeout: 240_000,
  expect: { timeout: 30_000 },
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
    screenshot: 'only-on-failure',
    // A sixth of the journeys' time goes into one. `--trace on` takes it of a journey that failed.
    trace: 'off',
    // No page lives long enough here for the optimising compilers to be worth their time.
    launchOptions: { executablePath: findChromium(), args: ['--js-flags=--no-opt --no-maglev'] },
  },
  projects: [
    { name: 'Calmitov', testIgnore: ownApp, use: { brand: 'calmitov' } },
    { name: 'Calmiquor', testIgnore: ownApp, use: { brand: 'calmiquor' } },
    { name: 'Zolt', testMatch: ownApp, use: { brand: 'zolt' } },
  ],
});
