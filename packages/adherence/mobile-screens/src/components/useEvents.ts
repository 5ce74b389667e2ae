import { useRefInject } from '@zq-bc/ports';
import type { AdherenceEvents } from '@zq-bc-adherence/business-impl/contracts';

/** Sends what the customer does on a screen; the event may tell of a step or the like. */
export function useEvents<Group extends keyof AdherenceEvents>(group: Group) {
  const analytics = useRefInject('AnalyticsAdherenceController');
  return (event: AdherenceEvents[Group], detail?: string | number | boolean): void =>
    void analytics.getEvent(group, event)(detail);
}
