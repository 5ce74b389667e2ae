import { useEffect } from 'react';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useSelector } from '../../store/store';
import { JoinZoltAffiliate } from './JoinZoltAffiliate';
import { JoinZoltPage } from './JoinZoltPage';

/** How points are earned */
export function JoinZolt() {
  const { affiliates } = useSelector(state => state.configFeatureReducer.configFeature);
  const { analyticsZQEvent } = useAnalytics();
  useEffect(() => void analyticsZQEvent('screenView', '/zolt/juntar-zolt'), [analyticsZQEvent]);
  return affiliates ? <JoinZoltAffiliate /> : <JoinZoltPage />;
}
