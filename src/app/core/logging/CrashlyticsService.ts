import * as crashReporting from '~/platform/crashReporting';
import { Container } from '../container';
import { CRASHLYTICS_STRINGS } from './crashlyticsStrings';
import { maskSecrets, maskText } from './maskSecrets';

const { logType } = CRASHLYTICS_STRINGS;

/** The crash service: errors that the app survived, and short lines that travel with the next report. */
export class CrashlyticsService {
  recordError(error: unknown): void {
    const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
    crashReporting.recordError({ name, message: maskText(message), stack: stack && maskText(stack) });
  }

  setUserProperty(id: string): void {
    crashReporting.setUserId(id);
  }

  logEvent(value: unknown): void {
    this.write(logType.event, JSON.stringify(value));
  }

  logNavigation(value: unknown): void {
    this.write(logType.navigation, JSON.stringify(value));
  }

  logApiCall(value: unknown): void {
    this.write(logType.api, JSON.stringify(value));
  }

  logError(text: string): void {
    this.write(logType.error, text);
  }

  log(key: string, value: unknown): void {
    crashReporting.setAttribute(key, maskText(JSON.stringify(value)));
    crashReporting.recordError(new Error(key));
  }

  private write(type: string, payload: string): void {
    crashReporting.log(`${type}: ${maskText(payload)}`);
  }
}

/** Records a failure that was caught and is not shown. */
export function captureException(error: unknown): void {
  Container.get(CrashlyticsService).recordError(error);
}

interface ErrorLog {
  errorName: string;
  data?: object;
  errorDetails?: unknown;
}

export function logException({ errorName, data, errorDetails }: ErrorLog): void {
  const service = Container.get(CrashlyticsService);
  try {
    const plain = JSON.parse(JSON.stringify({ ...data }));
    service.logError(JSON.stringify({ error: errorName, errorDetails, data: maskSecrets(plain) }));
  } catch {
    service.logError(JSON.stringify({ error: errorName }));
  }
}
