import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import { useDeliveryAddress, useIsPickedUp } from '../page/useCheckout';
import { AddressSelection } from './AddressSelection';
import { changeDeliveryAddress, createDeliveryAddress } from './addDeliveryAddress';
import { OtherZipCode } from './OtherZipCode';
import { SubscriptionShippingNote } from './SubscriptionShippingNote';

/** Where the purchase goes. What waits in a store needs no address there. */
export function DeliveryAddress() {
  const address = useDeliveryAddress();
  const isPickedUp = useIsPickedUp();
  return (
    <Ground>
      {isPickedUp && !address ? (
        <SubscriptionShippingNote />
      ) : (
        <AddressSelection
          address={address}
          onChangeAddress={changeDeliveryAddress}
          onCreateAddress={createDeliveryAddress}
        >
          <SubscriptionShippingNote />
        </AddressSelection>
      )}
      <OtherZipCode />
    </Ground>
  );
}

const Ground = styled(View)(({ color, spacing }) => ({
  padding: spacing.gutter,
  backgroundColor: color.white,
}));
