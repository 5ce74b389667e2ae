import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { navigate } from '../core/navigation';
import { useAnalytics } from '../providers/AnalyticsProvider';
import { useAuth } from '../providers/AuthProvider';

/** For screens about the member. Visitors are sent on; each time it comes to the front, `path` has been viewed. */
export function useMemberPage(path: string): void {
  const { isLogged } = useAuth();
  const { trackScreenView } = useAnalytics();

  const sendVisitorsOn = useEffectEvent(() => {
    if (!isLogged) navigate('Welcome');
  });
  useEffect(() => sendVisitorsOn(), []);

  useFocusEffect(useCallback(() => void trackScreenView('page_view', path), [trackScreenView, path]));
}
