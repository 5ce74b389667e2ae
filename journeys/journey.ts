import { type ChildProcess, spawn } from 'node:child_process';
import { test as base, expect, type Page } from '@playwright/test';
import { freePort, root, waitFor } from '../scripts/lib/processes.mjs';
import { watchForBarriers } from './accessibility';
import { watchScrolling } from './scrolling';

export type Brand = 'calmitov' | 'calmiquor' | 'zolt';
export interface BrandOption {
  brand: Brand;
}

/** The local back end of one worker, which also serves the release build. */
export class Backend {
  constructor(readonly url: string) {}

  private async send(method: string, path: string, body?: object): Promise<unknown> {
    const answer = await fetch(this.url + path, {
      method,
      headers: { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${method} ${path}: ${answer.status}`);
    return answer.json();
  }

  /** Makes an operation fail, answer late or lose its connection. */
  misbehave(rule: { operation: string; kind: string; status?: number; delay?: number; times?: number }) {
    return this.send('POST', '/control/misbehave', rule);
  }
  reset() {
    return this.send('POST', '/control/reset');
  }
  operations() {
    return this.send('GET', '/control/operations') as Promise<{ name: string; variables: object }[]>;
  }
  setDocument(path: string, data: object | null) {
    return this.send('PUT', `/remote-documents/${path}`, data ?? undefined);
  }
  changeSettings(settings: object) {
    return this.send('PUT', '/control/settings', settings);
  }
  setRemoteConfig(values: object) {
    return this.send('PUT', '/remote-config', values);
  }
}

const firstPort = 4200;

interface WorkerFixtures extends BrandOption {
  served: Backend;
}

export const test = base.extend<{ backend: Backend }, WorkerFixtures>({
  brand: ['calmitov', { option: true, scope: 'worker' }],

  page: async ({ page }, use) => {
    const barriers = await watchForBarriers(page);
    const thrown: Error[] = [];
    page.on('pageerror', error => thrown.push(error));
    const outOfReach = await watchScrolling(page);
    await refuseAlert(page);
    await use(page);
    expect(barriers).toEqual([]);
    expect(thrown).toEqual([]);
    expect(outOfReach, 'scrolled, though no finger can').toEqual([]);
  },

  served: [
    async ({ brand }, use, { workerIndex }) => {
      const port = await freePort(firstPort + workerIndex * 10);
      const server: ChildProcess = spawn('node', ['backend/server.ts'], {
        cwd: root,
        env: {
          ...process.env,
          APP_NAME: brand.toUpperCase(),
          PORT: String(port),
          STATIC_DIR: `dist/web/${brand}`,
        },
        stdio: ['ignore', 'ignore', 'inherit'],
      });
      const url = `http://localhost:${port}`;
      if (!(await waitFor(`${url}/remote-config`))) throw new Error('The local back end did not start');
      await use(new Backend(url));
      server.kill();
    },
    { scope: 'worker' },
  ],

  // Also for those who never speak to it: the worker's last journey may have left something behind.
  backend: [
    async ({ served }, use) => {
      await served.reset();
      await use(served);
    },
    { auto: true },
  ],

  baseURL: async ({ served }, use) => use(served.url),

  /** What lies over a page once has been seen: the invitation to the consents, and the hints. */
  storageState: async ({ served }, use) => {
    const seen = [
      '@Lgpd:neverToAppearAgain',
      'global-address-tooltip-displayed',
      'addressTooltipHasBeenSeen',
    ];
    const localStorage = seen.map(key => ({ name: `plain-storage/${key}`, value: 'true' }));
    await use({ cookies: [], origins: [{ origin: served.url, localStorage }] });
  },
});

/** In September the loyalty programme opens with an alert of points that are about to end, after each login. */
async function refuseAlert(page: Page) {
  const never = page.getByRole('link', { name: 'Não visualizar novamente' });
  await page.addLocatorHandler(never, () => never.tap());
}

/** The box stands still in its frame while the window around it may still be rising, so a tap could miss it. */
export async function passRobotCheck(page: Page) {
  await page.locator('iframe').tap({ trial: true });
  await page.frameLocator('iframe').getByRole('checkbox').tap();
}

export { expect };
