import { useEffect } from 'react';
import { useAnalytics } from '../../providers/AnalyticsProvider';

/** Reports to the shop that a screen of the token's has opened. */
export function useScreenReport(ScreenName: string): void {
  const { analyticsZQEvent } = useAnalytics();
  useEffect(() => void analyticsZQEvent('kep_coin', { ScreenName }), [analyticsZQEvent, ScreenName]);
}
