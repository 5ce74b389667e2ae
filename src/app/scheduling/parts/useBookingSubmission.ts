/*
 * Runs the sending of a booking and keeps the message that the page shows about it. A success goes
 * to onAnswer; a refusal or a thrown error goes through fail, which sets the lasting message and
 * flashes one too. When the outcome is in doubt, coming back asks the provider what became of the
 * booking.
 */
import { useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { type FlashMessageLayoutType, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageName } from '~/app/core/page';
import { useRetryOnReturn } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import type { BookingHooks } from '../state/bookOnce';
import type { SchedulingResult } from '../state/records';
import { ScheduleProvider } from '../state/ScheduleProvider';

interface BookingSubmission {
  /** The booking is under way as long as this page is open. */
  firstStep: PageName;
  /**
   * Answers through the two hooks; a rejected promise is treated as a general error.
   */
  send: (
    provider: ScheduleProvider,
    ...hooks: [BookingHooks['onSuccess'], BookingHooks['onError']]
  ) => Promise<void>;
  onAnswer: (result: SchedulingResult | undefined, isFlowOpen: boolean) => void;
  typeOfLayout?: FlashMessageLayoutType;
}

/** Sends a booking, one at a time. What the customer must know to get it done stays on the page. */
export function useBookingSubmission({ firstStep, send, onAnswer, typeOfLayout }: BookingSubmission) {
  const [isSending, submit] = useSubmission();
  const [problem, setProblem] = useState<{ message: string; isInDoubt?: boolean }>();
  const texts = Localized.strings.scheduleFlow.privacyNotice;
  const provider = Container.get(ScheduleProvider);

  // In doubt, the page keeps the text about the doubt while the flash message shows what came with
  // the answer.
  const fail = (message: string, isInDoubt?: boolean) => {
    setProblem({ message: isInDoubt ? texts.inDoubt : message, isInDoubt });
    FlashMessageService.show({ type: FlashMessageType.Error, message, typeOfLayout });
  };
  const book = async () => {
    setProblem(undefined);
    // The watch begins before the request and is read when the answer comes, so onAnswer learns
    // whether the flow is still open at that moment.
    const isFlowOpen = Navigation.watch(firstStep);
    try {
      await send(
        provider,
        ({ saveScheduling }) => onAnswer(saveScheduling, isFlowOpen()),
        ({ message, isInDoubt }) => fail(message, isInDoubt),
      );
    } catch (error) {
      captureException(error);
      fail(texts.genericError);
    }
  };
  const lookAgain = async () => {
    const isFlowOpen = Navigation.watch(firstStep);
    const isMade = await provider.settleBooking();
    // Still unknown: the problem stays in doubt, and the next return asks again.
    if (isMade === undefined) return;
    setProblem({ message: texts.notMade });
    if (isMade) onAnswer({ success: true, message: null }, isFlowOpen());
  };
  // False turns the retry off unless a problem is in doubt. Looking again goes through the same
  // submit as booking, so isSending covers both.
  useRetryOnReturn(problem?.isInDoubt === true && (() => void submit(lookAgain)));

  return { isSending, problem: problem?.message, book: () => void submit(book) };
}
