import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Text } from 'react-native';
import { Body, Bold } from '~/app/components/typography';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { SubscriptionCartProvider, SubscriptionFlags } from '~/app/subscriptions';
import { InformativeMessage } from '~/app/subscriptions/shared';

/** Says at pick-up that of what comes again and again only the first order waits in a store. */
export function SubscriptionPickUpNote() {
  const canPickUp = useContainer(SubscriptionFlags, state => state.subscriptionBuyAndPick);
  const hasSubscription = useContainer(SubscriptionCartProvider, ({ items }) => items.length > 0);
  if (!canPickUp || !hasSubscription) return null;
  const { buyAndPickUp, accessibility } = Localized.strings.components.delivery.subscription;
  const [before, pickUp, between, free, after] = buyAndPickUp;
  return (
    <InformativeMessage
      centralized
      testID="subscription-buy-and-pick-up"
      icon="zqicon-store-checkmark"
      iconColor={tokens.colorSubscription500}
      backgroundColor={tokens.colorNeutralWhite}
      borderColor={tokens.colorContent300}
      marginBottom={8}
    >
      <Body accessibilityLabel={accessibility.buyAndPickUpAccessibility}>
        {before}
        <Bold>{pickUp}</Bold>
        {between}
        <Text style={{ fontWeight: tokens.fontWeightBold, color: tokens.colorFeedbackPositivePure }}>
          {free}
        </Text>
        {after}
      </Body>
    </InformativeMessage>
  );
}
