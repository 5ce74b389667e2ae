import type { Analytics } from '@zq-bc/ports';
import type { AdherenceEvents, AnalyticsAdherenceController } from '../../contracts';
import { adherenceEvents, type Detail, type Group, type Text } from '../analytics/adherenceEvents';

const fill = (text: Text, detail: Detail) => (typeof text === 'function' ? text(detail) : text);

export class AnalyticsAdherenceControllerImpl implements AnalyticsAdherenceController {
  constructor(private readonly analytics: Analytics) {}

  getEvent<Name extends keyof AdherenceEvents>(
    group: Name,
    key: AdherenceEvents[Name],
  ): (detail?: Detail) => Promise<void> {
    const { events, screenKey, ...ofGroup }: Group<string> = adherenceEvents[group];
    return async detail => {
      const event = events[key];
      if (!event) return;
      const [name, screen, label, category, action] = event;
      await this.analytics.logEvent(fill(name, detail), {
        [screenKey]: fill(screen, detail),
        eventCategory: category ?? ofGroup.category,
        eventAction: action ?? ofGroup.action,
        eventLabel: label ?? fill(name, detail),
      });
    };
  }
}
