import type { LocalNotification, NotificationChannel, NotificationPress } from './localNotifications';
import { openStore } from './storage';

interface Scheduled {
  notification: LocalNotification;
  time: number;
}

/** The longest time that a browser's timer can wait. */
const LONGEST_WAIT = 2 ** 31 - 1;

const store = openStore('local-notifications');
const listeners = new Set<(press: NotificationPress) => void>();
const shown = new Map<string, { notification: LocalNotification; banner: Notification }>();
const channels = new Set<string>();
let timer: ReturnType<typeof setTimeout> | undefined;

const readScheduled = (): Scheduled[] => JSON.parse(store.get('scheduled') ?? '[]');

function writeScheduled(scheduled: Scheduled[]): void {
  store.set('scheduled', JSON.stringify(scheduled));
  waitForNext(scheduled);
}

/** A browser schedules nothing by itself: notifications come while the page is open, missed ones when it opens. */
function waitForNext(scheduled: Scheduled[]): void {
  clearTimeout(timer);
  if (scheduled.length === 0) return;
  const next = Math.min(...scheduled.map(({ time }) => time));
  timer = setTimeout(showDue, Math.min(Math.max(next - Date.now(), 0), LONGEST_WAIT));
}

function showDue(): void {
  const scheduled = readScheduled();
  const isDue = ({ time }: Scheduled) => time <= Date.now();
  for (const { notification } of scheduled.filter(isDue)) void show(notification);
  writeScheduled(scheduled.filter(entry => !isDue(entry)));
}

export async function requestPermission(): Promise<boolean> {
  return 'Notification' in globalThis && (await Notification.requestPermission()) === 'granted';
}

export async function createChannel({ id }: NotificationChannel): Promise<void> {
  channels.add(id);
}

export async function hasChannel(id: string): Promise<boolean> {
  return channels.has(id);
}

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

export async function schedule(notification: LocalNotification, date: Date): Promise<void> {
  const others = readScheduled().filter(entry => entry.notification.id !== notification.id);
  writeScheduled([...others, { notification, time: date.getTime() }]);
}

export async function getScheduled(): Promise<LocalNotification[]> {
  return readScheduled().map(({ notification }) => notification);
}

export async function getShown(): Promise<LocalNotification[]> {
  return [...shown.values()].map(({ notification }) => notification);
}

export async function cancel(id: string): Promise<void> {
  writeScheduled(readScheduled().filter(({ notification }) => notification.id !== id));
}

export async function cancelAll(): Promise<void> {
  writeScheduled([]);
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

waitForNext(readScheduled());
