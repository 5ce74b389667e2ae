import { useEffect, useEffectEvent, useState } from 'react';
import { Container } from '~/app/core/container';
import type { ScheduleService } from '../../state/records';
import { ScheduleProvider } from '../../state/ScheduleProvider';

/** The services of one type: those that are known already, or else what the back end says. */
export function useServices(type: string, known?: readonly ScheduleService[]) {
  const [services, setServices] = useState(known);
  const [isLoading, setLoading] = useState(!known);
  const [hasFailed, setFailed] = useState(false);

  const load = async () => {
    setLoading(true);
    const provider = Container.get(ScheduleProvider);
    const found = await provider.filterServices(type);
    setFailed(!provider.state.scheduleServices);
    if (found) setServices(found);
    setLoading(false);
  };
  const start = useEffectEvent(() => {
    if (!services) void load();
  });
  useEffect(() => start(), []);

  return { services: services ?? [], isLoading, hasFailed, retry: load };
}
