import { useEffect, useEffectEvent, useState } from 'react';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { ScheduleProvider } from '../../state/ScheduleProvider';
import { BookingDraft } from '../BookingDraft';
import type { SingleDay } from './SingleDay';

/** The days and hours that a store has free. After a refused booking they are others, so they are asked for anew. */
export function useStoreDays(storeId: string, onFirstDays: (days: readonly SingleDay[]) => void) {
  const [days, setDays] = useState<readonly SingleDay[]>();
  const [isLoading, setLoading] = useState(true);
  const refusals = useContainer(BookingDraft, state => state.refusals);

  const load = useEffectEvent(async () => {
    setLoading(true);
    await Container.get(ScheduleProvider).getAvailableScheduleDaysQuery(storeId, answer => {
      const found = answer.listAvailableSchedulesV2;
      if (!found?.length) return;
      setDays(found);
      if (!days) onFirstDays(found);
    });
    setLoading(false);
  });
  const [tries, setTries] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these asks once more
  useEffect(() => void load(), [refusals, tries]);

  return { days, isLoading, retry: () => setTries(count => count + 1) };
}
