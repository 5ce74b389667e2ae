import { clock, useNow } from '@zq-bc/ports';
import { useState } from 'react';
import { Container } from '~/app/core/container';
import { useVisitEffect } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { ScheduleProvider } from '../../state/ScheduleProvider';
import { bookableDays } from './bookableDays';

/** The days that can be booked, and the one that the customer has in mind: the first while they haven't chosen. */
export function useBookableDays() {
  const answer = useContainer(ScheduleProvider, state => state.maxDaysToSchedule);
  const isLoading = useContainer(ScheduleProvider, state => state.isLoadingMaxDaysToSchedule);
  const [chosen, chooseDay] = useState<string>();
  const retry = () => void Container.get(ScheduleProvider).getMaxDaysToSchedule();
  // Whoever comes back to the page may come on another day, and each has a latest hour of its own.
  useVisitEffect(retry, [useNow(clock.today)]);
  const listed = useNow(() => (answer ? bookableDays(answer.getMaxDaysToSchedule).join() : ''));
  const days = listed ? listed.split(',') : [];
  const day = chosen && days.includes(chosen) ? chosen : days[0];
  return { days, day, chooseDay, isLoading: isLoading && !answer, retry };
}
