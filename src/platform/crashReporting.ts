import { report } from './events';

/** Sends an error that the app survived. */
export function recordError(error: Error): void {
  report('crash', { kind: 'error', name: error.name, message: error.message, stack: error.stack });
}

/** A line that travels with the next crash report. */
export function log(line: string): void {
  report('crash', { kind: 'log', line });
}

export function setUserId(id: string): void {
  report('crash', { kind: 'user', id });
}

export function setAttribute(key: string, value: string): void {
  report('crash', { kind: 'attribute', key, value });
}
