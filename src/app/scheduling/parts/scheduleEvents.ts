import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

interface ScheduleEvent {
  screenName: string;
  eventCategory: string;
  eventAction: string;
  eventLabel: string;
}

const send = (name: string, params: object) =>
  Container.get(AnalyticsService).sendEvent(name, params, PriorityLevelEvent.LEVEL_SCHEDULING);

export function sendScreenView(screenName: string): void {
  send('screenView', { screenName });
}

export function sendScheduleEvent(name: string, event: ScheduleEvent): void {
  send(name, event);
}
