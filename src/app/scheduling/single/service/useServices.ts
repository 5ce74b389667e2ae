import { useEffect, useEffectEvent, useState } from 'react';
import { Container } from '~/app/core/container';
import type { ScheduleService } from '../../state/records';
import { ScheduleProvider } from '../../state/ScheduleProvider';

/** The services of one type: those that are known already, or else what the back end says. */
export function useServices(type: string, known?: readonly ScheduleService[]) {
  const [services, setServices] = useState(known);
  const [isLoading, setLoading] = useState(!known);

  const load = async () => {
    setLoading(true);
    const found = await Container.get(ScheduleProvider).filterServices(type);
    if (found) setServices(found);
    setLoading(false);
  };
  const start = useEffectEvent(() => {
    if (!services) void load();
  });
  useEffect(() => start(), []);

  return { services: services ?? [], isLoading, retry: load };
}
