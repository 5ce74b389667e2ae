// Starts the local back end and the app, or with --gallery the team's gallery of components.
import { installWhatIsMissing } from './lib/install.mjs';
import { freePort, start, stopAll, waitFor } from './lib/processes.mjs';

const gallery = process.argv.includes('--gallery');
installWhatIsMissing();

const backendPort = await freePort(Number(process.env.PORT ?? 4000));
const appPort = await freePort(Number(process.env.APP_PORT ?? 8081));
const localBackend = `http://localhost:${backendPort}`;
/** The shell names another one, or this one as a phone finds it. */
const backend = process.env.BACKEND_URL ?? localBackend;

const developerTools = { ENABLE_DEVELOPER_TOOLS: process.env.ENABLE_DEVELOPER_TOOLS ?? '1' };

const children = [
  start('node', ['--watch-path=backend', '--watch-preserve-output', 'backend/server.ts'], {
    env: { PORT: String(backendPort) },
  }),
  start('expo', ['start', '--port', String(appPort)], {
    env: { BACKEND_URL: backend, ...developerTools, ...(gallery ? { APP_ENTRY: 'gallery/start' } : {}) },
    stdio: ['ignore', 'pipe', 'inherit'],
  }),
];
for (const child of children) {
  child.on('exit', code => {
    stopAll();
    process.exit(code ?? 1);
  });
}

// The bundler's own greeting speaks of phones and QR codes; what matters is said below.
children[1].stdout.on('data', text => {
  if (/error|warn|LOG|Bundl/i.test(text)) process.stdout.write(text);
});

const address = `http://localhost:${appPort}`;
if (!(await waitFor(`${address}/status`)) || !(await waitFor(`${localBackend}/remote-config`))) {
  console.error('The app did not start in time.');
  stopAll();
  process.exit(1);
}
const app = process.env.DIST === 'app' ? 'ZOLT' : (process.env.APP_NAME ?? 'CALMITOV');
console.log(`
  ${gallery ? 'The gallery' : `The app (${app})`}: ${address}
  Its back end: ${backend}   (customers to log in with: backend/README.md)
  Ctrl-C ends both.
`);
