import { useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { Container } from '~/app/core/container';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { useCustomer } from '~/app/core/session';
import type { ScheduleRequest, SchedulingResult } from '../../state/records';
import { ScheduleProvider } from '../../state/ScheduleProvider';
import { BookingDraft } from '../BookingDraft';
import type { SinglePerson } from '../SingleBookingParams';
import { splitPhone } from './splitPhone';

const steps = ['ScheduleRegisterStep1', 'ScheduleRegisterStep5Modal'];

/** Sends the booking, one at a time. */
export function useBooking(params: SinglePerson) {
  const customer = useCustomer();
  const [isSending, submit] = useSubmission();
  const [isRefused, setRefused] = useState(false);

  function handleAnswer(answer: SchedulingResult | undefined, scheduleName: string) {
    if (!answer?.success) {
      Container.get(BookingDraft).handleRefusal();
      setRefused(true);
      FlashMessageService.show({
        type: FlashMessageType.Error,
        message: answer?.message || 'Não foi possível fazer o agendamento.',
        messageDuration: 8000,
        offsetHeight: 70,
      });
      return;
    }
    Container.get(BookingDraft).clear();
    const isShown = Navigation.endFlow(steps, 'ScheduleRegisterSuccessPage', {
      ...params,
      scheduleName,
      schedulePhone: params.phoneState,
    });
    // Whoever has left meanwhile hears of it where they are.
    if (!isShown)
      FlashMessageService.show({
        type: FlashMessageType.Success,
        message: 'Agendamento realizado com sucesso!',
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
    await Container.get(ScheduleProvider).createSchedule(
      request,
      answer => handleAnswer(answer.saveScheduling, request.scheduleCustomerName),
      ({ message }) => FlashMessageService.show({ type: FlashMessageType.Error, message }),
    );
  }
  return { isSending, isRefused, book: () => void submit(book) };
}
