export { CrashlyticsService, captureException, logException } from './CrashlyticsService';
export { CRASHLYTICS_STRINGS } from './crashlyticsStrings';
export { LogService } from './LogService';
