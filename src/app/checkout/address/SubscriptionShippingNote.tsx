import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Text } from 'react-native';
import { Body, Bold } from '~/app/components/typography';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { InformativeMessage } from '~/app/subscriptions/shared';

/** Says at the address that what comes again and again comes there for free. */
export function SubscriptionShippingNote() {
  const hasSubscription = useContainer(SubscriptionCartProvider, ({ items }) => items.length > 0);
  if (!hasSubscription) return null;
  const { freeShippingMessage, accessibility } = Localized.strings.subscriptions.checkout.adressSelection;
  const { greenText, messagePrefix, boldText, messageSuffix } = freeShippingMessage;
  return (
    <InformativeMessage
      centralized
      testID="checkout-pickup-message"
      icon="zqicon-box-checkmark"
      iconColor={tokens.colorSubscription500}
      backgroundColor={tokens.colorNeutralWhite}
      borderColor={tokens.colorNeutralLight}
    >
      <Body accessibilityLabel={accessibility.freeShippingAccessibility}>
        <Text style={{ fontWeight: tokens.fontWeightBold, color: tokens.colorFeedbackPositive500 }}>
          {greenText}
        </Text>
        {messagePrefix}
        <Bold>{boldText}</Bold>
        {messageSuffix}
      </Body>
    </InformativeMessage>
  );
}
