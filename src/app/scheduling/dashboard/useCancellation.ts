import { useSubmission } from '@zq-bc/ports';
import { timezoneOffset } from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType, showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { systemAlert } from '~/platform/systemAlert';
import { formatMoment } from '../details/bookingTexts';
import type { ScheduledService } from '../state/records';
import { ScheduleProvider } from '../state/ScheduleProvider';
import { dashboardEvents } from './dashboardEvents';

/** Cancels the booking. False when it stands. */
async function cancelScheduling(scheduleId: string): Promise<boolean> {
  const answer = await mutate(
    'cancel-scheduling',
    { scheduleId },
    {
      async whenLost(ask) {
        const toCome = { futureSchedules: true, timezoneOffset: timezoneOffset() };
        const { listUserSchedules } = await ask('list-user-schedules', toCome);
        const isStillThere = listUserSchedules.scheduledServices.some(({ id }) => id === scheduleId);
        return isStillThere ? undefined : { cancelScheduling: { success: true, message: null } };
      },
      isNo: ({ cancelScheduling }) => !cancelScheduling?.success,
    },
  );
  if (answer?.cancelScheduling?.success === false) {
    const message = answer.cancelScheduling.message ?? undefined;
    showError(message);
    return false;
  }
  return answer !== undefined;
}

export type Cancellation = ReturnType<typeof useCancellation>;

/** Asks whether a booking is to be cancelled, and does it. */
export function useCancellation(screenName: string) {
  const [cancelling, setCancelling] = useState<string>();
  const [, submit] = useSubmission();

  async function handleConfirm(scheduleId: string) {
    dashboardEvents.cancellationConfirmed(screenName);
    setCancelling(scheduleId);
    const isCancelled = await cancelScheduling(scheduleId);
    setCancelling(undefined);
    if (!isCancelled) return;
    Container.get(ScheduleProvider).removeUserFutureSchedule(scheduleId);
    FlashMessageService.show({
      type: FlashMessageType.Success,
      message: Localized.strings.schedule.dashboard.cancelAlert.done,
      offsetHeight: 0,
    });
  }

  function handleScheduleCancel(booking: ScheduledService) {
    const { title, description } = Localized.strings.schedule.dashboard.cancelAlert;
    const { id, serviceName, scheduleCustomerName } = booking;
    // Bookings of one family look alike.
    const which = [serviceName, scheduleCustomerName, formatMoment(booking)].filter(Boolean).join('\n');
    systemAlert(title, `${which}\n\n${description}`, [
      {
        text: Localized.strings.general.confirm,
        style: 'destructive',
        onPress: () => void submit(() => handleConfirm(id)),
      },
      { text: Localized.strings.schedule.dashboard.cancelAlert.leave, style: 'cancel' },
    ]);
  }

  return { cancelling, handleScheduleCancel };
}
