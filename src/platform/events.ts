import { askBackend } from './localBackend';

type EventService =
  | 'ab-content'
  | 'ads'
  | 'analytics'
  | 'attribution'
  | 'campaigns'
  | 'crash'
  | 'in-app-messages'
  | 'loyalty'
  | 'marketing-cloud'
  | 'monitoring';

const BATCH_EVERY = 1000;
const waiting = new Map<EventService, object[]>();

function send(service: EventService): void {
  const events = waiting.get(service);
  waiting.delete(service);
  // Events are worth no retry: without a connection they are lost.
  askBackend(`events/${service}`, { body: events, timeout: 10_000 }).catch(() => {});
}

/** Hands an event to one of the vendors' services; they go out together, and nobody waits for them. */
export function report(service: EventService, event: object): void {
  const stamped = { at: Date.now(), ...event };
  const events = waiting.get(service);
  if (events) {
    events.push(stamped);
    return;
  }
  waiting.set(service, [stamped]);
  setTimeout(send, BATCH_EVERY, service);
}
