import { useSubmission } from '@zq-bc/ports';
import { AlreadyBookedError, bookingNotices } from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';
import { Container } from '~/app/core/container';
import type { RequestFailure } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import {
  type FlashMessageLayoutType,
  FlashMessageService,
  FlashMessageType,
  showError,
} from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageName } from '~/app/core/page';
import { useRetryOnReturn } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import type { BookingHooks } from '../state/bookOnce';
import { showNewBooking } from '../state/dashboardWays';
import type { SchedulingResult } from '../state/records';
import { ScheduleProvider } from '../state/ScheduleProvider';

/** What the page's messages ask for */
const due = 'book';

interface BookingSubmission {
  /** The booking is under way as long as this page is open. */
  firstStep: PageName;
  send: (
    provider: ScheduleProvider,
    ...hooks: [BookingHooks['onSuccess'], BookingHooks['onError']]
  ) => Promise<void>;
  onAnswer: (result: SchedulingResult | undefined, isFlowOpen: boolean) => void;
  typeOfLayout?: FlashMessageLayoutType;
}

/** Sends a booking. What keeps it from being made stands on the page until it is. */
export function useBookingSubmission({ firstStep, send, onAnswer, typeOfLayout }: BookingSubmission) {
  const [isSending, submit] = useSubmission();
  const [isInDoubt, setInDoubt] = useState(false);
  const texts = Localized.strings.scheduleFlow.privacyNotice;
  const provider = Container.get(ScheduleProvider);

  const tell = (message: string) => showError(message, { due, typeOfLayout });
  const tellFailure = (failure: RequestFailure | AlreadyBookedError) => {
    if (failure instanceof AlreadyBookedError) {
      // There it can be cancelled.
      showNewBooking();
      FlashMessageService.show({ type: FlashMessageType.Info, message: failure.message }, true);
      return;
    }
    setInDoubt(failure.isInDoubt);
    tell(failure.isInDoubt ? bookingNotices.inDoubt : failure.message);
  };
  const book = async () => {
    const isFlowOpen = Navigation.watch(firstStep);
    setInDoubt(false);
    FlashMessageService.settle(due);
    try {
      await send(provider, ({ saveScheduling }) => onAnswer(saveScheduling, isFlowOpen()), tellFailure);
    } catch (error) {
      captureException(error);
      tell(texts.genericError);
    }
  };
  const lookAgain = async () => {
    const isFlowOpen = Navigation.watch(firstStep);
    const isMade = await provider.settleBooking(tellFailure);
    if (isMade === undefined) return;
    setInDoubt(false);
    if (isMade) onAnswer({ success: true, message: null }, isFlowOpen());
    else tell(bookingNotices.notMade);
  };
  useRetryOnReturn(isInDoubt && (() => void submit(lookAgain)));

  return { isSending, tell, book: () => void submit(book) };
}
