import { useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { Container } from '~/app/core/container';
import { AN_EXPLANATION, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { useCustomer } from '~/app/core/session';
import { singleSteps } from '../../state/dashboardWays';
import type { ScheduleRequest, SchedulingResult } from '../../state/records';
import { ScheduleProvider } from '../../state/ScheduleProvider';
import { tellBooked } from '../../state/tellBooked';
import { BookingDraft } from '../BookingDraft';
import type { SinglePerson } from '../SingleBookingParams';
import { splitPhone } from './splitPhone';

/** Sends the booking, one at a time. */
export function useBooking(params: SinglePerson) {
  const customer = useCustomer();
  const [isSending, submit] = useSubmission();
  const [isRefused, setRefused] = useState(false);

  /** Whoever has given up this booking meanwhile, perhaps for another one, hears of it where they are. */
  function handleAnswer(
    answer: SchedulingResult | undefined,
    scheduleName: string,
    isStillOpen: () => boolean,
  ) {
    if (!answer?.success) {
      if (isStillOpen()) Container.get(BookingDraft).handleRefusal();
      setRefused(true);
      FlashMessageService.show({
        type: FlashMessageType.Error,
        message: answer?.message || 'Não foi possível fazer o agendamento.',
        messageDuration: AN_EXPLANATION,
        offsetHeight: 70,
      });
      return;
    }
    if (!isStillOpen()) {
      tellBooked();
      return;
    }
    Container.get(BookingDraft).clear();
    Navigation.endFlow(singleSteps, 'ScheduleRegisterSuccessPage', {
      ...params,
      scheduleName,
      schedulePhone: params.phoneState,
    });
  }

  async function book() {
    const isOwn = params.forMe && customer;
    const { ddd, number } = splitPhone(params.phoneState);
    const request: ScheduleRequest = {
      scheduleCustomerCpf: (isOwn ? customer.cpf : params.cpfState) ?? '',
      scheduleCustomerEmail: params.emailState,
      scheduleCustomerName: (isOwn ? customer.name : params.nameState) ?? '',
      scheduleCustomerPhone: number,
      scheduleCustomerPhoneDdd: ddd,
      scheduleDate: params.scheduleDate,
      scheduleHour: params.scheduleHour,
      serviceId: params.service.id,
      storeId: params.store.id,
      customerIdMerfo: '',
    };
    const isStillOpen = Navigation.watch('ScheduleRegisterStep1');
    await Container.get(ScheduleProvider).createSchedule(
      request,
      answer => handleAnswer(answer.saveScheduling, request.scheduleCustomerName, isStillOpen),
      ({ message }) => FlashMessageService.show({ type: FlashMessageType.Error, message }),
    );
  }
  return { isSending, isRefused, book: () => void submit(book) };
}
