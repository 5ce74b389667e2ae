import { use } from 'react';
import { PageStart, useStablePlace } from '~/app/components/stable-place';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { OrderProvider } from '~/app/orders';
import { HomeButton } from './HomeButton';

/** The way to an order that hasn't arrived yet. */
export function OrderTracker() {
  const isLogged = Boolean(useCustomer());
  const hasOrder = useContainer(OrderProvider, state => state.hasOrderInProgress);
  const askedFor = useContainer(OrderProvider, state => state.orderAskedFor);
  const hasPlace = useStablePlace(isLogged && hasOrder, askedFor);
  // It comes together with what stands below it.
  if (use(PageStart) || !hasPlace) return null;
  const { trackingOrder, trackingOrderTestID } = Localized.strings.home;
  return (
    <HomeButton
      title={trackingOrder}
      testID={trackingOrderTestID}
      onTap={() => Navigation.navigate('OrderListPage')}
    />
  );
}
