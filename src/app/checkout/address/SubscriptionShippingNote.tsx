import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Text } from 'react-native';
import { LinkButton } from '~/app/components/link-button';
import { Body, Bold } from '~/app/components/typography';
import { formatAddress } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { chooseAddress, InformativeMessage } from '~/app/subscriptions/shared';
import { useDeliveryAddress } from '../page/useCheckout';

/** Says where what comes again and again goes, for free, which may be elsewhere than this purchase. */
export function SubscriptionShippingNote() {
  const hasSubscription = useContainer(SubscriptionCartProvider, ({ items }) => items.length > 0);
  const chosen = useContainer(SubscriptionCartProvider, state => state.address);
  const deliveryAddress = useDeliveryAddress();
  const byDefault = useContainer(UserProvider, state => state.defaultAddress);
  if (!hasSubscription) return null;
  // Without one of its own, a subscription goes where its first order does.
  const address = chosen ?? deliveryAddress ?? byDefault;
  const { checkout, customizeSubscription } = Localized.strings.subscriptions;
  const { freeShippingMessage, accessibility, changeAddress } = checkout.adressSelection;
  const { greenText, messagePrefix, boldText, messageSuffix } = freeShippingMessage;
  return (
    <InformativeMessage
      testID="checkout-pickup-message"
      icon="zqicon-box-checkmark"
      iconColor={tokens.colorSubscription500}
      backgroundColor={tokens.colorNeutralWhite}
      borderColor={tokens.colorNeutralLight}
    >
      {address && (
        <Body style={{ marginBottom: 8 }}>
          <Bold>{customizeSubscription.deliveryAddress.subtitleWithAddress}</Bold>
          {`\n${formatAddress(address)}`}
        </Body>
      )}
      <Body accessibilityLabel={accessibility.freeShippingAccessibility}>
        <Text style={{ fontWeight: tokens.fontWeightBold, color: tokens.colorFeedbackPositive500 }}>
          {greenText}
        </Text>
        {messagePrefix}
        <Bold>{boldText}</Bold>
        {messageSuffix}
      </Body>
      {address && <LinkButton text={changeAddress} onTap={() => chooseAddress(address)} />}
    </InformativeMessage>
  );
}
