import { readingTime } from '@zq-bc/ports';

export enum FlashMessageType {
  Success = 'success',
  Error = 'error',
  Info = 'info',
  LgpdUpdate = 'lgpdUpdate',
}

export enum FlashMessageLayoutType {
  DEFAULT = 'default',
  MODERN = 'modern',
  /** Logged and timed like any other message, but never seen. */
  INVISIBLE = 'invisible',
}

/** Milliseconds. An indefinite message stays until the customer closes it. */
export enum FlashMessageDuration {
  Short = 3000,
  Long = 4000,
  VeryLong = 10000,
  Indefinite = -1,
}

/** For "copied", which nobody has to read. */
export const A_GLANCE: number = 800;

/** For why something can't be booked. */
export const AN_EXPLANATION: number = 8000;

export interface FlashMessageParams {
  message?: string;
  type?: FlashMessageType;
  /** Normally left out: an error then stays until it is closed, anything else as long as it takes to read. */
  messageDuration?: FlashMessageDuration;
  /**
   * What the message asks the customer to do, such as the operation to send again. It then stands on its page until
   * `FlashMessageService.settle` says that this is done, or the customer closes it.
   */
  due?: string;
  /** What makes a short message untrue before its time is over; `FlashMessageService.settle` takes it away, too. */
  until?: string;
  typeOfLayout?: FlashMessageLayoutType;
  icon?: string;
  /** Label of a link at the end of the banner, drawn only together with `onLinkTap`. */
  link?: string;
  onLinkTap?: () => void;
  /** Points between the page's bottom edge and the banner; by default the page decides. */
  offsetHeight?: number;
  hasPaddingBottom?: boolean;
  accessibilityLabel?: string;
}

/** Keeps a message clear of the bottom bar. */
export const getDefaultOffsetHeight = () => 60;

export function flashMessageDuration({ messageDuration, type, message, link }: FlashMessageParams): number {
  if (messageDuration) return messageDuration;
  if (type === FlashMessageType.Error) return FlashMessageDuration.Indefinite;
  return readingTime(message, link ? FlashMessageDuration.Long : FlashMessageDuration.Short);
}
