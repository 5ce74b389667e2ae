import { Container } from '~/app/core/container';
import { toPackage } from '~/app/core/navigation';
import { openLogin } from '~/app/core/session';
import type { ScheduleBannerCard } from '../state/records';
import { ScheduleProvider } from '../state/ScheduleProvider';
import { scheduleHomeEvents } from './scheduleHomeEvents';

/** Leads where a card says: to the scheduling package while that is switched on, else to this room's own pages. */
export function openCard(card: ScheduleBannerCard, isLogged: boolean): void {
  const { title, url, analyticsLabel } = card;
  if (analyticsLabel) scheduleHomeEvents.cardPressed(analyticsLabel);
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
