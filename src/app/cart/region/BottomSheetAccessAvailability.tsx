import { BottomSheet } from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { useCloseOnBack } from '~/app/components/header';
import { VBox, VSeparator } from '~/app/components/layout';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { AccessAvailabilityProvider } from './AccessAvailabilityProvider';
import type { RegionalProduct } from './regionalProducts';

export interface SheetParams {
  products?: readonly RegionalProduct[];
  /** Quotes shipping for the postal code. */
  setZipcodeShipping?: (zipCode: string) => void;
}

function report(event: string, eventLabel: string): void {
  const params = { eventCategory: 'access_availability', eventAction: 'clicou', eventLabel };
  Container.get(AnalyticsService).sendEvent(event, params);
}

function DeliveryChoice({ params, routeKey }: { params: SheetParams; routeKey: string }) {
  const region = Container.get(AccessAvailabilityProvider);
  const { title, deliveryAtStore, deliveryAtHome } = Localized.strings.accessAvailability.bottomSheet;
  const events = ANALYTICS_STRINGS.ACCESS_AVAILABILITY;

  const close = () => {
    if (Navigation.close(routeKey)) params.setZipcodeShipping?.(region.state.zipcode);
  };
  const choosePickUp = async () => {
    report(events.BOTTOM_SHEET_BUY_AND_PICKUP_CLICK, 'buy_and_pickup');
    await region.setDeliveryAtHome(false);
    close();
  };
  const chooseHome = async () => {
    report(events.BOTTOM_SHEET_DELIVERY_AT_HOME_CLICK, 'delivery_at_home');
    await region.setDeliveryAtHome(true);
    await region.shouldValidateCart(params.products ?? []);
    close();
  };
  useCloseOnBack(true, close);

  return (
    <BottomSheet title={title} onClose={choosePickUp}>
      <VBox>
        <VSeparator />
        <Button.Secondary expanded text={deliveryAtStore} onTap={choosePickUp} />
        <VSeparator small />
        <Button.Text expanded text={deliveryAtHome} onTap={chooseHome} />
        <VSeparator />
      </VBox>
    </BottomSheet>
  );
}

/** Asks how a cart with products that only some regions get shall reach the customer. */
export class BottomSheetAccessAvailability extends AppPageComponent<PageProps<SheetParams>> {
  override render() {
    const { params = {}, key } = this.props.route;
    return <DeliveryChoice params={params} routeKey={key} />;
  }
}
