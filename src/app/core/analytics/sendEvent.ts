import { Container } from '../container';
import { AnalyticsService } from './AnalyticsService';

/** Tells the analytics service. Only the files that name a room's events call it. */
export const sendEvent: AnalyticsService['sendEvent'] = (...event) =>
  Container.get(AnalyticsService).sendEvent(...event);
