import { report } from './events';

interface MonitoredUser {
  id?: string;
  name?: string;
  email?: string;
}

export function startResource(key: string, kind: string, name: string, attributes: object): void {
  report('monitoring', { type: 'resource-start', key, kind, name, ...attributes });
}

export function stopResource(key: string, status: number, attributes: object): void {
  report('monitoring', { type: 'resource-stop', key, status, ...attributes });
}

export function addAction(action: object): void {
  report('monitoring', { type: 'action', ...action });
}

export function logError(message: string, source: string, context: unknown): void {
  report('monitoring', { type: 'error', message, source, context });
}

export function startView(name: string): void {
  report('monitoring', { type: 'view', name });
}

/** An empty record says that nobody is logged in. */
export function setUser(user: MonitoredUser): void {
  report('monitoring', { type: 'user', user });
}

export function setAttributes(attributes: object): void {
  report('monitoring', { type: 'attributes', attributes });
}
