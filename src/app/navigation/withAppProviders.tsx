import { ThemeLayer, ThemeProvider } from '@zq-bc/design-system';
import { packageLayer, reportFailuresTo } from '@zq-bc/ports';
import type { ComponentType } from 'react';
import { DoseNotices } from '~/app/adherence';
import { BenviraProvider } from '~/app/benefits';
import { OrderWatch } from '~/app/checkout';
import { MaxymiserProvider } from '~/app/core/ab-content';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { NetworkStatusProvider } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { PriceProvider } from '~/app/core/region';
import { SearchProvider } from '~/app/core/search';
import { AsyncStorageProvider, AuthProvider, UserProvider } from '~/app/core/session';
import { APP_THEME } from '~/app/core/theme';
import { ReminderNotices } from '~/app/reminders';
import { AppUnavailableProvider } from './update/AppUnavailableProvider';
import { AppUpdateProvider } from './update/AppUpdateProvider';

/** State containers that begin their work when the app starts. They are made in this order. */
const startingContainers = [
  UserProvider,
  AppUpdateProvider,
  NetworkStatusProvider,
  SearchProvider,
  MaxymiserProvider,
  PriceProvider,
  AppUnavailableProvider,
  GlobalAddressProvider,
  AsyncStorageProvider,
  AuthProvider,
  BenviraProvider,
  OrderWatch,
  DoseNotices,
  ReminderNotices,
];

/** Starts the containers that work from the start, and puts the brand's theme around the root component. */
export function withAppProviders(Root: ComponentType): ComponentType {
  reportFailuresTo(captureException);
  packageLayer.begin();
  for (const container of startingContainers) Container.get<object>(container);
  const theme = Container.get(APP_THEME);

  return () => (
    <ThemeProvider theme="calmiquor">
      <ThemeLayer theme={theme}>
        <Root />
      </ThemeLayer>
    </ThemeProvider>
  );
}
