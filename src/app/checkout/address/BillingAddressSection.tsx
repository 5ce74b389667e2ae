import { View } from 'react-native';
import { Form, Validators } from '~/app/components/form';
import { H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation, toPage } from '~/app/core/navigation';
import { useFocusEffect } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { type Address, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { AddressSelection } from './AddressSelection';
import { deliveryAddressEvents } from './deliveryAddressEvents';
import { toAddressChoice, toNewAddress } from './packageAddresses';

/** Asks whom a purchase is billed to that goes nowhere, since it waits in a store. */
export function BillingAddressSection() {
  const byDefault = useContainer(UserProvider, state => state.defaultAddress);
  const visit = Container.get(CheckoutPageProvider);
  const chosen = useContainer(visit, state => state.billingAddress);
  const isOther = chosen && chosen.id !== byDefault?.id;
  const address = (isOther ? chosen : byDefault) ?? undefined;
  const setChosen = (billingAddress?: Address) => visit.setState({ billingAddress });
  useFocusEffect(() => {
    if (isOther) void visit.renewBillingAddress();
  });
  const { label, required } = Localized.strings.checkout.billingAddress;
  function change() {
    const toList = toPage('AddressListPage', { selectedAddress: address, onAddressTap: setChosen });
    (toAddressChoice(setChosen, address) ?? toList)?.();
  }
  function add() {
    deliveryAddressEvents.newBillingWanted();
    const toNew = toNewAddress(setChosen);
    if (toNew) toNew();
    else Navigation.showModal('AddressCreatePage', { handleSuccess: setChosen });
  }
  return (
    <Ground>
      <H1>{label}</H1>
      <Form.Field
        name="billingAddressId"
        initialValue={address && String(address.id)}
        validators={[Validators.Required(required)]}
      >
        <AddressSelection billing address={address} onChangeAddress={change} onCreateAddress={add} />
      </Form.Field>
    </Ground>
  );
}

const Ground = styled(View)(({ color, spacing }) => ({
  rowGap: spacing.small,
  marginTop: spacing.small,
  padding: spacing.gutter,
  backgroundColor: color.white,
}));
