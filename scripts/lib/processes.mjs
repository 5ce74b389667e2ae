import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url)).replace(/\/$/, '');
const bin = `${root}/node_modules/.bin`;

/** The environment for the project's own tools: its own Node first, and no calls home. */
export function toolEnvironment(variables = {}) {
  return {
    ...process.env,
    PATH: `${bin}:${process.env.PATH}`,
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    ...variables,
  };
}

const running = new Set();

/** Starts one of the project's tools. Whatever it started itself ends with it. */
export function start(command, args, { env, stdio = 'inherit' } = {}) {
  const child = spawn(command, args, { cwd: root, env: toolEnvironment(env), stdio, detached: true });
  running.add(child);
  child.on('exit', () => running.delete(child));
  return child;
}

export function stopAll() {
  for (const { pid } of running) {
    try {
      process.kill(-pid, 'SIGTERM');
    } catch {
      // It has ended by itself.
    }
  }
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(signal, () => {
    stopAll();
    process.exit(130);
  });
}
process.on('exit', stopAll);

/** Runs a tool to its end and gives back its output and whether it succeeded. */
export function run(command, args, { env, quiet = false } = {}) {
  return new Promise(resolve => {
    const child = start(command, args, {
      env,
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : ['ignore', 'inherit', 'inherit'],
    });
    let output = '';
    child.stdout?.on('data', text => (output += text));
    child.stderr?.on('data', text => (output += text));
    child.on('error', error => resolve({ ok: false, output: String(error) }));
    child.on('close', code => resolve({ ok: code === 0, output }));
  });
}

function isFree(port) {
  return new Promise(resolve => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });
}

export async function freePort(wanted) {
  for (let port = wanted; port < wanted + 100; port += 1) {
    if (await isFree(port)) return port;
  }
  throw new Error(`No free port from ${wanted} on`);
}

export async function waitFor(url, seconds = 60) {
  for (const end = Date.now() + seconds * 1000; Date.now() < end; ) {
    const answered = await fetch(url).then(
      answer => answer.ok,
      () => false,
    );
    if (answered) return true;
    await new Promise(resolve => setTimeout(resolve, 200));
  }
  return false;
}
