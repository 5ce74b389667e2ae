import { ANALYTICS_STRINGS, sendEvent } from '../analytics';

type MessageData = Record<string, unknown>;

const { NOTIFICATION_OPENED, NOTIFICATION_RECEIVED } = ANALYTICS_STRINGS.NOTIFICATIONS;

/** The messages that are counted, and shown also while the app is in front. */
export const isFlagged = (data?: MessageData) => data?.flag === 'zolt' || data?.flag === 'adherence';

function countFlagged(event: string, data?: MessageData): void {
  if (isFlagged(data) && data?.analytics) sendEvent(`${event}_${data.analytics}`);
}

/** What analytics hears of the back end's messages. */
export const pushEvents = {
  received: (data?: MessageData) => countFlagged(NOTIFICATION_RECEIVED, data),

  opened(data?: MessageData): void {
    countFlagged(NOTIFICATION_OPENED, data);
    sendEvent(NOTIFICATION_OPENED);
  },
};
