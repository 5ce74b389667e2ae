import { BottomSheet } from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { useCloseOnBack } from '~/app/components/header';
import { VBox, VSeparator } from '~/app/components/layout';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { freightEvents } from '../freightEvents';
import { AccessAvailabilityProvider } from './AccessAvailabilityProvider';
import type { RegionalProduct } from './regionalProducts';

export interface SheetParams {
  products?: readonly RegionalProduct[];
  /** Quotes shipping for the postal code. */
  setZipcodeShipping?: (zipCode: string) => void;
}

/** Asks how a cart with products that only some regions get shall reach the customer. */
export function BottomSheetAccessAvailability({ route }: PageProps<'BottomSheetAccessAvailability'>) {
  const { products = [], setZipcodeShipping } = route.params ?? {};
  const region = Container.get(AccessAvailabilityProvider);
  const { title, deliveryAtStore, deliveryAtHome } = Localized.strings.accessAvailability.bottomSheet;

  const close = () => {
    if (Navigation.close(route.key)) setZipcodeShipping?.(region.state.zipcode);
  };
  const choosePickUp = async () => {
    freightEvents.pickUpChosen();
    await region.setDeliveryAtHome(false);
    close();
  };
  const chooseHome = async () => {
    freightEvents.homeChosen();
    await region.setDeliveryAtHome(true);
    await region.shouldValidateCart(products);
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
