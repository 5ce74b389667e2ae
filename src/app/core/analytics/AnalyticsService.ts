import * as analytics from '~/platform/analytics';
import { CRASHLYTICS_STRINGS, captureException, logException } from '../logging';
import { ANALYTICS_STRINGS } from './analyticsStrings';
import { isSent, type PriorityLevelEvent } from './priorityLevelEvent';

const { minLength, maxLength, invalidCharsRegex, invalidPrefix } = ANALYTICS_STRINGS.eventName;
const nameError = CRASHLYTICS_STRINGS.error.analytics.eventName;

/** What a customer does, as the analytics service is told. */
export class AnalyticsService {
  private readonly userProperties = new Map<string, string>();

  /** Sends an event if its level is sent at all. A failure is recorded and stays here. */
  sendEvent(name: string, params?: object, level?: PriorityLevelEvent): void {
    if (!isSent(level)) return;
    try {
      const cleaned = this.cleanEventName(name);
      this.validateEventName(cleaned);
      analytics.logEvent(cleaned, params);
    } catch (error) {
      captureException(error);
    }
  }

  sendPurchase(params: object, level?: PriorityLevelEvent): void {
    if (!isSent(level)) return;
    try {
      analytics.logPurchase(params);
    } catch {
      // A purchase that can't be counted is no concern of the customer's.
    }
  }

  /** Without an id, as at logout, the user is forgotten. */
  setUserId(id?: string | number | null): void {
    console.log('userId ===> ', id);
    analytics.setUserId(id === null || id === undefined ? null : String(id));
  }

  /** Keeps the property and sends all that were ever set, in the order of their first setting. */
  setUserProperty(name: string, value: string): void {
    this.userProperties.set(name, value);
    for (const [known, held] of this.userProperties) analytics.setUserProperty(known, held);
  }

  cleanEventName(name?: string | null): string {
    return name?.trim() ?? '';
  }

  /** Reports a name that the analytics service would refuse, and fails. */
  validateEventName(name: string): void {
    const { details } = nameError;
    const errorDetails: string[] = [];
    if (name.length < minLength || name.length > maxLength) {
      errorDetails.push(details.length(name.length, minLength, maxLength));
    }
    if (name && !invalidCharsRegex.test(name)) errorDetails.push(details.char);
    if (invalidPrefix.some(prefix => name.startsWith(prefix))) errorDetails.push(details.prefix);
    if (errorDetails.length === 0) return;
    logException({ errorName: nameError.name, data: { eventName: name }, errorDetails });
    throw new Error(nameError.name);
  }
}
