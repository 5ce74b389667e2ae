import type { Analytics } from '@zq-bc/ports';
import type { AnalyticsAccountController } from '../../contracts';
import { accountEvents } from './accountEvents';

export class AnalyticsAccountControllerImpl implements AnalyticsAccountController {
  constructor(private readonly analytics: Analytics) {}

  getEvent(group: string, key: string) {
    const events = accountEvents[group]?.[key];
    if (!events) throw new Error(`No event "${key}" in "${group}"`);
    return async (values: Record<string, string> = {}) => {
      const list = typeof events === 'function' ? events(values) : events;
      await Promise.all(list.map(([name, params = {}]) => this.analytics.logEvent(name, params)));
    };
  }
}
