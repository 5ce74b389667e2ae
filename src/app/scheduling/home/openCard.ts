import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { toPackage } from '~/app/core/navigation';
import { openLogin } from '~/app/core/session';
import type { ScheduleBannerCard } from '../state/records';
import { ScheduleProvider } from '../state/ScheduleProvider';

/** Leads where a card says: to the scheduling package while that is switched on, else to this room's own pages. */
export function openCard(card: ScheduleBannerCard, isLogged: boolean): void {
  const { title, url, analyticsLabel } = card;
  if (analyticsLabel) {
    const { EVENT, EVENT_CATEGORY, EVENT_ACTION } = ANALYTICS_STRINGS.SCHEDULE.HOME_APP.CARD;
    const event = { eventCategory: EVENT_CATEGORY, eventAction: EVENT_ACTION, eventLabel: analyticsLabel };
    Container.get(AnalyticsService).sendEvent(EVENT, event, PriorityLevelEvent.LEVEL_SCHEDULING);
  }
  if (!isLogged) {
    openLogin();
    return;
  }
  const provider = Container.get(ScheduleProvider);
  const isForPackage = provider.state.enable_micro_healthhub && !url.startsWith('https://');
  const ofPackage = toPackage('healthhub/healthhub-home', 'HealthHubController', health =>
    health.navigate(url, { category: url, categoryName: title }),
  );
  if (isForPackage && ofPackage) ofPackage();
  else void provider.navigationSchedule({ data: card, isLogged });
}
