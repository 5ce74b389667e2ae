/*
 * Sends the analytics of the scheduling flow. Screen views and events go through one helper, which
 * gives them the same priority level.
 */
import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

interface ScheduleEvent {
  screenName: string;
  category: string;
  action?: string;
  label: string;
}

const send = (name: string, params: object) =>
  Container.get(AnalyticsService).sendEvent(name, params, PriorityLevelEvent.LEVEL_SCHEDULING);

export function sendScreenView(screenName: string): void {
  send('screenView', { screenName });
}

/**
 * The action falls back to 'clicou' when it is left out; pass one for anything but a press.
 */
export function sendScheduleEvent(
  name: string,
  { screenName, category, action = 'clicou', label }: ScheduleEvent,
): void {
  send(name, { screenName, eventCategory: category, eventAction: action, eventLabel: label });
}
