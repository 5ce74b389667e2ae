import { useEffect, useLayoutEffect, useState } from 'react';
import { Analytics } from '../core/Analytics';
import { useSelector } from '../store/store';
import { useAuth } from './AuthProvider';
import { createProvider } from './createProvider';
import { useParams } from './ParamsProvider';
import { useUser } from './UserProvider';

function useAnalyticsValue(): Analytics {
  const params = useParams();
  const { isLogged } = useAuth();
  const { LoyMemberId, StatusCode } = useUser().user;
  const balance = useSelector(state => state.balance.balance);
  // The same for as long as the programme is open, so that effects can name its operations.
  const [analytics] = useState(() => new Analytics());

  // Before the screens' effects, which already report.
  useLayoutEffect(() => {
    analytics.source = params;
  }, [analytics, params]);

  useEffect(() => {
    if (isLogged === false) void analytics.forget();
    else if (LoyMemberId && StatusCode && balance) {
      void analytics.identify(String(LoyMemberId), balance, StatusCode);
    }
  }, [analytics, isLogged, LoyMemberId, StatusCode, balance]);

  const { Adjust } = params;
  useEffect(() => {
    if (!Adjust) return;
    const started = analytics.initAdjust();
    return () => void started.then(end => end());
  }, [analytics, Adjust]);

  return analytics;
}

export const [AnalyticsProvider, useAnalytics, AnalyticsContext] = createProvider(useAnalyticsValue);
