import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import { useDeliveryAddress } from '../page/useCheckout';
import { AddressSelection } from './AddressSelection';
import { changeDeliveryAddress, createDeliveryAddress } from './addDeliveryAddress';
import { OtherZipCode } from './OtherZipCode';
import { SubscriptionShippingNote } from './SubscriptionShippingNote';

/** Where the purchase goes. */
export const DeliveryAddress = () => (
  <Ground>
    <AddressSelection
      address={useDeliveryAddress()}
      onChangeAddress={changeDeliveryAddress}
      onCreateAddress={createDeliveryAddress}
    >
      <SubscriptionShippingNote />
    </AddressSelection>
    <OtherZipCode />
  </Ground>
);

const Ground = styled(View)(({ color, spacing }) => ({
  padding: spacing.gutter,
  backgroundColor: color.white,
}));
