import { useEffect } from 'react';
import { useAnalytics } from '../../providers/AnalyticsProvider';

export const toInteraction = (eventCategory: string, eventAction: string, eventLabel: string) => ({
  eventCategory,
  eventAction,
  eventLabel,
});

/** Reports to the shop that a step has opened, and gives what reports the taps on it. */
export function useReports(screenName: string) {
  const { analyticsZQEvent } = useAnalytics();
  useEffect(() => void analyticsZQEvent('screenView', { screenName }), [analyticsZQEvent, screenName]);
  return (...interaction: Parameters<typeof toInteraction>) =>
    void analyticsZQEvent('interaction', toInteraction(...interaction));
}
