import { Container } from '~/app/core/container';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { ScheduleProvider } from './ScheduleProvider';

/** For whoever has given up a booking before its answer came, perhaps for another one. They may be looking at the list. */
export function tellBooked(): void {
  const message = Localized.strings.scheduleFlow.success.title;
  FlashMessageService.show({ type: FlashMessageType.Success, message });
  void Container.get(ScheduleProvider).fetchUserSchedules(true);
}
