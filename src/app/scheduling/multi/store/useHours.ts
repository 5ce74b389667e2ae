import { useMinute } from '@zq-bc/ports';
import { addToSlot, hoursAt, keepFree } from '@zq-bc-healthhub/business-impl/contracts';
import { useEffect, useEffectEvent, useState } from 'react';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { BookingDraft } from '../../single/BookingDraft';
import type { ScheduleSlot } from '../../state/records';
import { ScheduleProvider } from '../../state/ScheduleProvider';
import type { ChosenDay } from '../MultiBookingParams';

interface Choice {
  storeId?: string;
  picked: readonly ScheduleSlot[];
}

/** The hours that the chosen store has on the chosen day, and those that are picked. */
export function useHours({ service, dateSelected, numberOfSchedule }: ChosenDay) {
  const [{ storeId, picked }, setChoice] = useState<Choice>({ picked: [] });
  const { data, loading, error } = useContainer(ScheduleProvider, state => state.scheduleGetAvailableDays);
  const refusals = useContainer(BookingDraft, state => state.refusals);
  const hours = hoursAt(useMinute(), data ?? [], dateSelected.date);
  const slots = keepFree(picked, hours);

  const load = (id: string) => {
    const period = { date: dateSelected.date, storeId: id, multi: numberOfSchedule, serviceId: service };
    Container.get(ScheduleProvider)
      .getAvailableDays(period)
      .catch(() => {});
  };
  // After a refused booking the hours are others.
  const reload = useEffectEvent(() => {
    if (storeId) load(storeId);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each refusal asks anew
  useEffect(() => reload(), [refusals]);

  return {
    storeId,
    /** `undefined`: none. Its hours are asked for, and none is picked yet. */
    choose(id?: string) {
      if (id === storeId) return;
      setChoice({ storeId: id, picked: [] });
      if (id) load(id);
    },
    slots,
    /** One that was picked is over, or somebody else has taken it. */
    isHourGone: data !== null && slots.length < picked.length,
    addToSlot: (slot: ScheduleSlot) =>
      setChoice(last => ({
        ...last,
        picked: addToSlot(keepFree(last.picked, hours), slot, numberOfSchedule),
      })),
    hours,
    isLoading: loading,
    hasFailed: error !== undefined,
    retry: () => storeId && load(storeId),
  };
}

export type Hours = ReturnType<typeof useHours>;
