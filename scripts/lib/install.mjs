import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { root } from './processes.mjs';

const stamp = `${root}/node_modules/.installed-lock`;

/** Installs the project's packages when they are missing or older than the lock file. */
export function installWhatIsMissing() {
  const lock = readFileSync(`${root}/package-lock.json`, 'utf8');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  console.log('Installing packages…');
  // One that breaks off leaves packages of both lock files.
  rmSync(stamp, { force: true });
  // The packages' own runtime comes with them, so npm's remarks about the machine's Node say nothing here.
  // The lock file names each package exactly, so one that is on the machine needs no question to the registry.
  // Older versions of npm would write it anew in their own way.
  const { status } = spawnSync('npm', ['install', '--no-save', '--loglevel=error', '--prefer-offline'], {
    cwd: root,
    stdio: 'inherit',
  });
  if (status !== 0) {
    console.error('The packages could not be installed; npm said why above.');
    process.exit(1);
  }
  writeFileSync(stamp, lock);
}
