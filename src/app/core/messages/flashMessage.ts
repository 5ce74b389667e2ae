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

export interface FlashMessageParams {
  message?: string;
  type?: FlashMessageType;
  /** Milliseconds; by default `Long` with a link and `Short` without. */
  messageDuration?: number;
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

export function flashMessageDuration({ messageDuration, link }: FlashMessageParams): number {
  return messageDuration || (link ? FlashMessageDuration.Long : FlashMessageDuration.Short);
}
