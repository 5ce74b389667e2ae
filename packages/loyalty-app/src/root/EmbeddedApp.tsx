import { useEffect } from 'react';
import { expiredNoticeStorage } from '../core/clients';
import { Statusbar } from '../kit/Statusbar';
import { AppProvider } from '../providers/AppProvider';
import type { AppProps } from './App';
import { ParamsController } from './ParamsController';
import { ScreenTree } from './ScreenTree';

/** The programme's app inside a shop's page. */
export function EmbeddedApp({
  memberNumber,
  setUserPropertyZQFunction,
  setLogPurchaseZQFunction,
  analytics: _analytics,
  remoteConfig: _remoteConfig,
  ...params
}: AppProps) {
  useEffect(() => void expiredNoticeStorage.setItem('false').catch(() => {}), []);

  return (
    <AppProvider>
      <Statusbar />
      <ScreenTree onLeave={params.onGoBack}>
        <ParamsController
          {...params}
          member={memberNumber}
          userPropertyZQFunction={setUserPropertyZQFunction}
          logPurchaseZQFunction={setLogPurchaseZQFunction}
        />
      </ScreenTree>
    </AppProvider>
  );
}
