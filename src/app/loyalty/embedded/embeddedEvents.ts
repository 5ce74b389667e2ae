import type App from '@zq-bc/loyalty-app';
import type { ComponentProps } from 'react';
import { AnalyticsService, sendEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

type Functions = Pick<
  ComponentProps<typeof App>,
  'analyticsZQFunction' | 'setUserPropertyZQFunction' | 'setLogPurchaseZQFunction'
>;

const analytics = () => Container.get(AnalyticsService);

/** Passes on what the programme's own app tells analytics. */
export const embeddedEvents: Functions = {
  analyticsZQFunction: (name, params) => sendEvent(name, params as object),
  setUserPropertyZQFunction: (name, value) => analytics().setUserProperty(name, String(value)),
  setLogPurchaseZQFunction: purchase => analytics().sendPurchase(purchase as never),
};
