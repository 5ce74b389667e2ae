import { takeMessagePlace } from '@zq-bc/ports';
import { Container } from '../container';
import { LogService } from '../logging';
import {
  FlashMessageLayoutType,
  type FlashMessageParams,
  FlashMessageType,
  flashMessageDuration,
} from './flashMessage';

/** Nothing when another message has taken the place of the last one. */
type Subscriber = (params?: FlashMessageParams) => void;

/** Long enough for a page that opens in the same step to be the one that shows the message. */
const DELAY = 300;

/** Hands short messages to the customer from anywhere; the banner of the visible page draws them. */
export class FlashMessageService {
  static state: FlashMessageParams = {};
  private static readonly subscribers = new Set<Subscriber>();
  private static readonly whoWait = new Set<(due: string) => void>();
  /** Begins the messages that are yet to come and may be settled before. */
  private static readonly toCome = new Map<string, ReturnType<typeof setTimeout>>();

  static show(params: FlashMessageParams, delayed = false): void {
    if (delayed) {
      const timer = setTimeout(() => FlashMessageService.show(params), DELAY);
      const { due, until = due } = params;
      if (until) FlashMessageService.toCome.set(until, timer);
      return;
    }
    FlashMessageService.logMessage(params);
    FlashMessageService.state = { ...params };
    if (params.typeOfLayout !== FlashMessageLayoutType.INVISIBLE) {
      const duration = flashMessageDuration(params);
      const leave = takeMessagePlace(() => FlashMessageService.hide(), duration < 0);
      if (duration > 0) setTimeout(leave, duration);
    }
    for (const subscriber of FlashMessageService.subscribers) subscriber(params);
  }

  /** For when the message no longer holds */
  static readonly hide = (): void => {
    for (const subscriber of FlashMessageService.subscribers) subscriber();
  };

  static onStateChange(callback: Subscriber): () => void {
    const subscriber: Subscriber = params => callback(params);
    FlashMessageService.subscribers.add(subscriber);
    return () => {
      FlashMessageService.subscribers.delete(subscriber);
    };
  }

  /** What a message asked the customer for is done. */
  static settle(due: string): void {
    clearTimeout(FlashMessageService.toCome.get(due));
    for (const tell of FlashMessageService.whoWait) tell(due);
    if (FlashMessageService.state.until === due) FlashMessageService.hide();
  }

  static onSettled(callback: (due: string) => void): () => void {
    FlashMessageService.whoWait.add(callback);
    return () => {
      FlashMessageService.whoWait.delete(callback);
    };
  }

  static logMessage(params: FlashMessageParams): void {
    const log = Container.get(LogService);
    const context = { ...params };
    if (params.type === FlashMessageType.Error) log.logError(`FlashMessage--${params.message}`, '', context);
    else log.eventCustom({ event: 'FlashMessage', context });
  }
}
