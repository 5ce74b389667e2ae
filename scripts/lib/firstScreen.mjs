import { chromium } from '@playwright/test';
import { freePort, start } from './processes.mjs';

const TIME = 180_000;

/** Resolves with the address that `npm start` prints. */
function readAddress(child, note) {
  return new Promise((resolve, reject) => {
    const listen = text => {
      note(text);
      const address = /^ *The app .*: (http\S+)/m.exec(text);
      if (address) resolve(address[1]);
    };
    child.stdout.setEncoding('utf8').on('data', listen);
    child.stderr.setEncoding('utf8').on('data', listen);
    child.on('exit', code => reject(new Error(`npm start ended with ${code}`)));
  });
}

/** Starts the app as the README tells newcomers to, and waits for its first screen. */
export async function showFirstScreen(executablePath) {
  let output = '';
  const note = text => {
    output += `${text}\n`;
  };
  const port = await freePort(4900);
  const child = start('npm', ['start'], {
    // Newcomers are no build machine, and the development server works differently there.
    env: { CI: undefined, PORT: String(port) },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  const browser = await chromium.launch({ executablePath });
  try {
    const address = await readAddress(child, note);
    const page = await browser.newPage();
    page.on('pageerror', error => note(error.message));
    page.on('console', message => message.type() === 'error' && note(message.text()));
    await page.goto(address, { timeout: TIME });
    // Not by its role: what explains the page to first-time visitors may lie over it by now.
    await page.locator('[role=tab]').nth(4).waitFor({ timeout: TIME });
    return { ok: true, output };
  } catch (error) {
    return { ok: false, output: output + error };
  } finally {
    await browser.close();
    // One that ended by itself has said why.
    if (child.exitCode === null) process.kill(-child.pid, 'SIGTERM');
  }
}
