import { AN_EXPLANATION, showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import type { ScheduleService } from '../../state/records';
import { singleBookingEvents } from '../singleBookingEvents';

/** Tells of the choice, and tells the customer what to know about it. None of that keeps them from going on. */
export function announceService({ name, disableForeign, serviceDetails }: ScheduleService, type: string) {
  singleBookingEvents.serviceChosen(type, name);
  if (disableForeign) singleBookingEvents.serviceRestricted(type, name);
  // One message at a time is shown, so both notices stand in one.
  const notices = [
    disableForeign && Localized.strings.schedule.registerStep1.notEverywhere,
    serviceDetails?.alert,
  ].filter(Boolean);
  if (notices.length === 0) return;
  showError(notices.join(' '), { messageDuration: AN_EXPLANATION, offsetHeight: 80 });
}
