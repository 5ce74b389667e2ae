import {
  type NavigationAction,
  NavigationContainer,
  NavigationIndependentTree,
  type NavigationState,
} from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { expiredNoticeStorage } from '../core/clients';
import { goBack, navigationRef, openRoot, startNavigating } from '../core/navigation';
import { Statusbar } from '../kit/Statusbar';
import { platform } from '../platform';
import { AppProvider } from '../providers/AppProvider';
import type { HostParams } from '../providers/ParamsProvider';
import { Routes } from '../routes/Routes';
import { ParamsController } from './ParamsController';

export interface AppProps extends Omit<Partial<HostParams>, 'member'> {
  /** The member's CPF, eleven digits. */
  memberNumber?: string;
  setUserPropertyZQFunction?: HostParams['userPropertyZQFunction'];
  setLogPurchaseZQFunction?: HostParams['logPurchaseZQFunction'];
}

/** The programme's own app, inside a shop's page. */
export function App({
  memberNumber,
  setUserPropertyZQFunction,
  setLogPurchaseZQFunction,
  ...params
}: AppProps) {
  const openScreens = useRef(0);

  useEffect(() => {
    expiredNoticeStorage.setItem('false').catch(() => {});
    const close = openRoot();
    const stopListening = platform().onBackButton(() => {
      goBack();
      return true;
    });
    return () => {
      stopListening();
      close();
    };
  }, []);

  const noteClosing = (state?: NavigationState) => {
    const count = state?.routes.length ?? 0;
    if (count < openScreens.current) platform().onScreenClosed();
    openScreens.current = count;
  };
  /** No screen lies behind this one but the host's. */
  const leave = ({ type }: NavigationAction) => {
    if (type === 'GO_BACK') params.onGoBack?.();
  };

  return (
    <AppProvider>
      <Statusbar />
      <NavigationIndependentTree>
        <NavigationContainer
          ref={navigationRef}
          documentTitle={{ enabled: false }}
          onReady={startNavigating}
          onStateChange={noteClosing}
          onUnhandledAction={leave}
        >
          <ParamsController
            {...params}
            member={memberNumber}
            userPropertyZQFunction={setUserPropertyZQFunction}
            logPurchaseZQFunction={setLogPurchaseZQFunction}
          />
          <Routes />
        </NavigationContainer>
      </NavigationIndependentTree>
    </AppProvider>
  );
}
