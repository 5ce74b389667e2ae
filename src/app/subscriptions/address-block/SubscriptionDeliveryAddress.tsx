import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { zipCodeInText } from '@zq-bc/ports';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Container } from '~/app/core/container';
import { type Address, openLogin, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { SubscriptionCartProvider } from '../cart/SubscriptionCartProvider';
import { Label } from '../components/Label';
import { chooseAddress } from './chooseAddress';
import { SubscriptionDeliveryTitle } from './SubscriptionDeliveryTitle';

interface SubscriptionDeliveryAddressProps {
  address?: Address;
  onChange: (address?: Address) => void;
  /** Other products are subscribed, which go wherever this one does. */
  hasOthers?: boolean;
  testID?: string;
}

const linesOf = ({ street, number, zipCode, district, city, state }: Address) => [
  `${street}, ${number}`,
  `${zipCodeInText(zipCode)} - ${district}`,
  `${city} - ${state}`,
];

/** Where a new subscription goes: first to the customer's default address, then wherever they say. */
export function SubscriptionDeliveryAddress(props: SubscriptionDeliveryAddressProps) {
  const { address, onChange, hasOthers, testID = 'subscription-delivery-address' } = props;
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

  function handleSelectAddress() {
    if (session.isLogged()) chooseAddress(address, onChange);
    else openLogin(() => void trySetDefaultAddress());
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
      {lines && hasOthers && (
        <Label testID={`${testID}-others`} fontWeight={tokens.fontWeightBold}>
          {texts.forAll}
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
