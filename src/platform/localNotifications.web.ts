import { openStore } from '~/platform/storage';
import type {
  LocalNotification,
  NotificationChannel,
  NotificationPress,
  ScheduledNotification,
} from './localNotifications';

/** The longest time that a browser's timer can wait. */
const LONGEST_WAIT = 2 ** 31 - 1;

const store = openStore('local-notifications');
const listeners = new Set<(press: NotificationPress) => void>();
const shown = new Map<string, { notification: LocalNotification; banner: Notification }>();
let timer: ReturnType<typeof setTimeout> | undefined;

const readScheduled = (): ScheduledNotification[] => JSON.parse(store.get('scheduled') ?? '[]');

function writeScheduled(scheduled: ScheduledNotification[]): void {
  store.set('scheduled', JSON.stringify(scheduled));
  waitForNext(scheduled);
}

/** A browser schedules nothing by itself: notifications come while the page is open, missed ones when it opens. */
function waitForNext(scheduled: ScheduledNotification[]): void {
  clearTimeout(timer);
  if (scheduled.length === 0) return;
  const next = Math.min(...scheduled.map(({ time }) => time));
  timer = setTimeout(showDue, Math.min(Math.max(next - Date.now(), 0), LONGEST_WAIT));
}

function showDue(): void {
  const scheduled = readScheduled();
  const isDue = ({ time }: ScheduledNotification) => time <= Date.now();
  for (const notification of scheduled.filter(isDue)) void show(notification);
  writeScheduled(scheduled.filter(entry => !isDue(entry)));
}

export async function requestPermission(): Promise<boolean> {
  return 'Notification' in globalThis && (await Notification.requestPermission()) === 'granted';
}

export async function createChannel(_: NotificationChannel): Promise<void> {}

export async function show(notification: LocalNotification): Promise<void> {
  if (!('Notification' in globalThis) || Notification.permission !== 'granted') return;
  const banner = new Notification(notification.title, { body: notification.body, tag: notification.id });
  banner.onclick = () => {
    window.focus();
    banner.close();
    for (const listener of listeners) listener({ notification, foreground: true });
  };
  shown.set(notification.id, { notification, banner });
}

export async function reschedule(
  gone: string[] | 'all',
  coming: ScheduledNotification[],
): Promise<unknown[]> {
  const replaced = new Set([...gone, ...coming.map(({ id }) => id)]);
  const kept = gone === 'all' ? [] : readScheduled().filter(({ id }) => !replaced.has(id));
  writeScheduled([...kept, ...coming]);
  return [];
}

export async function getScheduled(): Promise<ScheduledNotification[]> {
  return readScheduled();
}

export async function canBeExact(): Promise<boolean> {
  return true;
}

export async function askToBeExact(): Promise<boolean> {
  return true;
}

export async function getShown(): Promise<LocalNotification[]> {
  return [...shown.values()].map(({ notification }) => notification);
}

export async function dismiss(id: string): Promise<void> {
  shown.get(id)?.banner.close();
  shown.delete(id);
}

export async function dismissAll(): Promise<void> {
  for (const id of [...shown.keys()]) await dismiss(id);
}

export function onPress(listener: (press: NotificationPress) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** What a journey can't press: `dispatchEvent(new CustomEvent('press-notice', { detail: { title, action } }))` does. */
globalThis.addEventListener?.('press-notice', event => {
  const { title, action } = (event as CustomEvent<{ title: string; action?: string }>).detail;
  const notification = readScheduled().find(scheduled => scheduled.title === title);
  if (notification) for (const listener of listeners) listener({ notification, action, foreground: true });
});

waitForNext(readScheduled());
