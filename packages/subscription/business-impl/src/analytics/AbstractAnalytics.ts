import type { Analytics } from '@zq-bc/ports';
import type { ScreenAnalytics } from '../../analyticsContracts';

interface AnalyticsEvent {
  name: string;
  params: Record<string, unknown>;
}

/** The events of a screen family; one that tells of a product is made from it. */
export abstract class AbstractAnalytics<Key extends string, Data extends unknown[] = []>
  implements ScreenAnalytics<Key, Data>
{
  protected abstract readonly events: Readonly<Record<Key, (...data: Data) => AnalyticsEvent>>;

  constructor(private readonly analytics: Analytics) {}

  send(event: Key, ...data: Data): void {
    if (!event) throw new Error('No event name provided');
    const { name, params } = this.events[event](...data);
    void this.analytics.logEvent(name, params);
  }
}
