import * as crashReporting from '~/platform/crashReporting';
import { Container } from '../container';
import { CRASHLYTICS_STRINGS } from './crashlyticsStrings';

const { logType } = CRASHLYTICS_STRINGS;

/** The crash service: errors that the app survived, and short lines that travel with the next report. */
export class CrashlyticsService {
  recordError(error: unknown): void {
    crashReporting.recordError(error instanceof Error ? error : new Error(String(error)));
  }

  setUserProperty(id: string): void {
    crashReporting.setUserId(id);
  }

  logEvent(value: unknown): void {
    crashReporting.log(`${logType.event}: ${JSON.stringify(value)}`);
  }

  logNavigation(value: unknown): void {
    crashReporting.log(`${logType.navigation}: ${JSON.stringify(value)}`);
  }

  logApiCall(value: unknown): void {
    crashReporting.log(`${logType.api}: ${JSON.stringify(value)}`);
  }

  logError(text: string): void {
    crashReporting.log(`${logType.error}: ${text}`);
  }

  log(key: string, value: unknown): void {
    crashReporting.setAttribute(key, JSON.stringify(value));
    crashReporting.recordError(new Error(key));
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
    service.logError(JSON.stringify({ error: errorName, errorDetails, data: { ...data } }));
  } catch {
    service.logError(JSON.stringify({ error: errorName }));
  }
}
