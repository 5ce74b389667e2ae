import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Body, H3 } from '~/app/components/typography';
import { addTestId, formatAddress, handleAddressAdjustment } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import type { Address } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { CheckoutProvider } from '../CheckoutProvider';

interface AddressSelectionProps {
  address?: Address;
  /** The purchase is billed to the address. */
  billing?: boolean;
  onChangeAddress: () => void;
  onCreateAddress: () => void;
  /** Notes below the address */
  children?: ReactNode;
}

/** The address that a purchase is for, and the way to another one. */
export function AddressSelection({ address, billing, children, ...actions }: AddressSelectionProps) {
  const texts = Localized.strings.components.delivery;
  const ids = Localized.strings.automationTestId.address;
  const canEdit = useContainer(CheckoutProvider, state => state.enableCheckoutAddressEdit);
  if (!address) {
    const { new: add, newDescription } = billing ? texts.billingAddress : texts.address;
    return (
      <View style={{ gap: 12 }}>
        <Body>{newDescription}</Body>
        {children}
        <Button.Primary
          small
          expanded
          text={add}
          onTap={actions.onCreateAddress}
          {...addTestId(ids.buttonNewAddress)}
        />
      </View>
    );
  }
  const { adjustmentDescription, adjustmentButtonText, newOther, other } = texts.address;
  const lacksSomething = handleAddressAdjustment(address);
  return (
    <View style={{ gap: 12 }}>
      <View>
        {!lacksSomething && <H3>{address.name}</H3>}
        <Body>{lacksSomething ? adjustmentDescription : formatAddress(address)}</Body>
      </View>
      {children}
      <Button.Secondary
        small
        expanded
        text={lacksSomething ? adjustmentButtonText : canEdit ? newOther : other}
        onTap={actions.onChangeAddress}
        {...addTestId(lacksSomething ? ids.buttonChooseAddress : ids.buttonChooseOtherAddress)}
      />
    </View>
  );
}
