import { zipCodeInText } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Body, H3 } from '~/app/components/typography';
import { addTestId, formatAddress, handleAddressAdjustment } from '~/app/core/format';
import { PlaceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';
import { type Address, UserProvider } from '~/app/core/session';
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
  const zipCode = useContainer(PlaceProvider, state => state.zipCode);
  const hasOthers = useContainer(UserProvider, state => Boolean(state.defaultAddress)) && !billing;
  if (!address) {
    const { new: add, newDescription } = billing ? texts.billingAddress : texts.address;
    const { noneThere, noneChosen, other } = texts.address;
    const AddButton = hasOthers ? Button.Secondary : Button.Primary;
    return (
      <View style={{ gap: 12 }}>
        {hasOthers ? (
          <Body>{zipCode ? noneThere(zipCodeInText(zipCode)) : noneChosen}</Body>
        ) : (
          <Body>{newDescription}</Body>
        )}
        {children}
        {hasOthers && (
          <Button.Primary
            small
            expanded
            text={other}
            onTap={actions.onChangeAddress}
            {...addTestId(ids.buttonChooseOtherAddress)}
          />
        )}
        <AddButton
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
