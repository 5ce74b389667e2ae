export { AnalyticsService } from './AnalyticsService';
export { ANALYTICS_STRINGS, SCREEN_NAME } from './analyticsStrings';
export { NewHomePageAnalytics } from './NewHomePageAnalytics';
export { PriorityLevelEvent } from './priorityLevelEvent';
export { SendEventScreen } from './SendEventScreen';
export { sendAttributionEvent } from './sendAttributionEvent';
export { sendEvent } from './sendEvent';
export { setTagifyOptions, tagifyMiddleware, tagifyOptions } from './tagify';
