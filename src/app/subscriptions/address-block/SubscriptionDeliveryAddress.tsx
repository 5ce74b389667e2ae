import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { zipCodeInText } from '@zq-bc/ports';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Container } from '~/app/core/container';
import { FlashMessageLayoutType, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { type Address, openLogin, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { SubscriptionCartProvider } from '../cart/SubscriptionCartProvider';
import { Label } from '../components/Label';
import { SubscriptionDeliveryTitle } from './SubscriptionDeliveryTitle';

interface SubscriptionDeliveryAddressProps {
  address?: Address;
  onChange: (address?: Address) => void;
  testID?: string;
}

const linesOf = ({ street, number, zipCode, district, city, state }: Address) => [
  `${street}, ${number}`,
  `${zipCodeInText(zipCode)} - ${district}`,
  `${city} - ${state}`,
];

/** Where a new subscription goes: first to the customer's default address, then wherever they say. */
export function SubscriptionDeliveryAddress(props: SubscriptionDeliveryAddressProps) {
  const { address, onChange, testID = 'subscription-delivery-address' } = props;
  const session = Container.get(UserProvider);
  const cart = Container.get(SubscriptionCartProvider);
  const { deliveryAddress: texts, accessibility } = Localized.strings.subscriptions.customizeSubscription;

  async function trySetDefaultAddress() {
    if (!session.isLogged()) return;
    const held = cart.getAddress();
    if (held?.zipCode) {
      onChange(held);
      return;
    }
    const { defaultAddress: stored } = session.state;
    onChange(stored);
    cart.setAddress(stored);
    if (stored?.zipCode) return;
    await session.getUserAddress();
    // The customer may have chosen one meanwhile.
    if (!cart.getAddress()?.zipCode) onChange(session.state.defaultAddress);
  }
  const begin = useEffectEvent(trySetDefaultAddress);
  useEffect(() => void begin(), []);

  function handleAddressTap(chosen?: Address) {
    onChange(chosen);
    cart.setAddress(chosen);
    if (!chosen) return;
    const { addressMessage: message, icon } = Localized.strings.subscriptions.edit.updateSuccess;
    const look = { type: FlashMessageType.Success, typeOfLayout: FlashMessageLayoutType.MODERN };
    FlashMessageService.show({ message, icon, ...look });
  }
  function handleSelectAddress() {
    if (!session.isLogged()) {
      openLogin(() => void trySetDefaultAddress());
      return;
    }
    Navigation.push('NewAddressListPage', {
      from: 'customize-subscription',
      selectedAddress: address,
      onAddressTap: handleAddressTap,
      onCreateAddressSuccess: created => {
        handleAddressTap(created);
        Navigation.dismissOverlay();
        void session.getUserAddress();
      },
    });
  }
  const lines = address && linesOf(address);
  return (
    <Box testID={`${testID}-container`}>
      <SubscriptionDeliveryTitle
        testID={`${testID}-title`}
        symbol={texts.titleIcon}
        title={texts.title}
        accessibilityLabel={accessibility.deliveryAddressTitle}
      />
      <Label
        testID={`${testID}-subtitle`}
        accessibilityLabel={lines ? accessibility.filledAddressLabel : accessibility.emptyAddressLabel}
      >
        {lines ? texts.subtitleWithAddress : texts.subtitle}
      </Label>
      {lines && (
        <Label testID={`${testID}-address`} accessibilityLabel={accessibility.addressText(lines.join(', '))}>
          {lines.join('\n')}
        </Label>
      )}
      <Button.Subscription
        expanded
        outlined
        testID={`${testID}-button`}
        text={lines ? texts.addressButtonLabelWithAddress : texts.addressButtonLabel}
        accessibilityLabel={lines ? accessibility.changeAddressButton : accessibility.selectAddressButton}
        onTap={handleSelectAddress}
        style={{ borderRadius: tokens.borderRadiusRounded }}
      />
    </Box>
  );
}

const Box = styled(View)({ rowGap: 12, padding: 16 });
