import { useState } from 'react';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { useBookingSubmission } from '../../components';
import { singleSteps } from '../../state/dashboardWays';
import type { ScheduleRequest, SchedulingResult } from '../../state/records';
import { tellBooked } from '../../state/tellBooked';
import { BookingDraft } from '../BookingDraft';
import type { SinglePerson } from '../SingleBookingParams';
import { splitPhone } from './splitPhone';

/** Sends the booking, one at a time. */
export function useBooking(params: SinglePerson) {
  const customer = useCustomer();
  const [isRefused, setRefused] = useState(false);
  const isOwn = params.forMe && customer;
  const scheduleCustomerName = (isOwn ? customer.name : params.nameState) ?? '';

  /** Whoever has given up this booking meanwhile, perhaps for another one, hears of it where they are. */
  function handleAnswer(answer: SchedulingResult | undefined, isFlowOpen: boolean) {
    if (!answer?.success) {
      if (isFlowOpen) Container.get(BookingDraft).handleRefusal();
      setRefused(true);
      tell(answer?.message || Localized.strings.schedule.registerStep5.failed);
      return;
    }
    if (!isFlowOpen) {
      tellBooked();
      return;
    }
    Container.get(BookingDraft).clear();
    Navigation.endFlow(Navigation.keyOf(singleSteps), singleSteps, 'ScheduleRegisterSuccessPage', {
      ...params,
      scheduleName: scheduleCustomerName,
      schedulePhone: params.phoneState,
    });
  }

  const { ddd, number } = splitPhone(params.phoneState);
  const request: ScheduleRequest = {
    scheduleCustomerCpf: (isOwn ? customer.cpf : params.cpfState) ?? '',
    scheduleCustomerEmail: params.emailState,
    scheduleCustomerName,
    scheduleCustomerPhone: number,
    scheduleCustomerPhoneDdd: ddd,
    scheduleDate: params.scheduleDate,
    scheduleHour: params.scheduleHour,
    serviceId: params.service.id,
    storeId: params.store.id,
    customerIdMerfo: '',
  };
  const { isSending, tell, book } = useBookingSubmission({
    firstStep: 'ScheduleRegisterStep1',
    send: (provider, ...hooks) => provider.createSchedule(request, ...hooks),
    onAnswer: handleAnswer,
  });
  return { isSending, isRefused, book };
}
