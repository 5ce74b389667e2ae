import { addToSlot, getHoursAvailableToSchedule, keepFree } from '@zq-bc-healthhub/business-impl/contracts';
import { useEffect, useEffectEvent, useState } from 'react';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { BookingDraft } from '../../single/BookingDraft';
import type { ScheduleSlot } from '../../state/records';
import { ScheduleProvider } from '../../state/ScheduleProvider';
import type { ChosenDay } from '../MultiBookingParams';

interface Choice {
  storeId?: string;
  slots: readonly ScheduleSlot[];
}

/** The hours that the chosen store has on the chosen day, and those that are picked. */
export function useHours({ service, dateSelected, numberOfSchedule }: ChosenDay) {
  const [{ storeId, slots }, setChoice] = useState<Choice>({ slots: [] });
  const { data, loading, error } = useContainer(ScheduleProvider, state => state.scheduleGetAvailableDays);
  const refusals = useContainer(BookingDraft, state => state.refusals);

  const load = async (id: string) => {
    const period = { date: dateSelected.date, storeId: id, multi: numberOfSchedule, serviceId: service };
    const days = await Container.get(ScheduleProvider)
      .getAvailableDays(period)
      .catch(() => undefined);
    if (!days) return;
    const hours = getHoursAvailableToSchedule(days, dateSelected.date);
    // Another store's hours say nothing of what was picked.
    setChoice(last => (last.storeId === id ? { ...last, slots: keepFree(last.slots, hours) } : last));
  };
  // After a refused booking the hours are others.
  const reload = useEffectEvent(() => {
    if (storeId) void load(storeId);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each refusal asks anew
  useEffect(() => reload(), [refusals]);

  return {
    storeId,
    /** `undefined`: none. Its hours are asked for, and none is picked yet. */
    choose(id?: string) {
      if (id === storeId) return;
      setChoice({ storeId: id, slots: [] });
      if (id) void load(id);
    },
    slots,
    addToSlot: (slot: ScheduleSlot) =>
      setChoice(last => ({ ...last, slots: addToSlot(last.slots, slot, numberOfSchedule) })),
    hours: getHoursAvailableToSchedule(data ?? [], dateSelected.date),
    isLoading: loading,
    hasFailed: error !== undefined,
    retry: () => storeId && void load(storeId),
  };
}

export type Hours = ReturnType<typeof useHours>;
