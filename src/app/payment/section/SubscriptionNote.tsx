import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Body, Bold } from '~/app/components/typography';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { SubscriptionCartProvider, SubscriptionFlags } from '~/app/subscriptions';
import { InformativeMessage } from '~/app/subscriptions/shared';
import { PaymentOptionsId } from '../PaymentOptionsId';

const keyOf = (type: string) => (type === PaymentOptionsId.Boleto ? 'billet' : type);

/** Which ways of payment can't go on paying for what comes again. */
export function useSubscriptionRefusal(): (type: string) => boolean {
  const isOn = useContainer(SubscriptionFlags, state => state.subscriptionBuyAndPick);
  const hasSubscription = useContainer(SubscriptionCartProvider, ({ items }) => items.length > 0);
  const { accessibility } = Localized.strings.checkout.payment.subscription;
  return type => isOn && hasSubscription && keyOf(type) in accessibility;
}

/** Says at a way of payment that subscriptions are paid otherwise. */
export function SubscriptionNote({ type }: { type: string }) {
  const key = keyOf(type);
  const { accessibility, ...texts } = Localized.strings.checkout.payment.subscription;
  const { prefix, boldText } = texts[key as keyof typeof texts];
  return (
    <InformativeMessage
      testID={`subscription-payment-message-${key}`}
      accessibilityLabel={accessibility[key as keyof typeof texts]}
      backgroundColor={tokens.colorFeedbackInformative100}
    >
      <Body>
        {prefix}
        <Bold>{boldText}</Bold>
      </Body>
    </InformativeMessage>
  );
}

/** Says at the card that it goes on paying for what comes again. */
export function SubscriptionCardNote() {
  const isSwitchOn = useContainer(SubscriptionFlags, state => state.subscriptionBuyAndPick);
  const hasSubscription = useContainer(SubscriptionCartProvider, ({ items }) => items.length > 0);
  if (!hasSubscription) return null;
  const { cardSection, infoCardSection } = Localized.strings.subscriptions.checkout.payment;
  const look = isSwitchOn
    ? { icon: 'zqicon-credit-card-checkmark', borderColor: tokens.colorSubscription500 }
    : { icon: 'zqicon-info-circle', backgroundColor: tokens.colorSubscription100 };
  const { prefix, boldText } = isSwitchOn ? cardSection : infoCardSection;
  return (
    <InformativeMessage
      testID="subscription-payment-informative-message"
      iconColor={tokens.colorSubscription500}
      marginBottom={16}
      {...look}
    >
      <Body>
        {prefix}
        <Bold>{boldText}</Bold>
        {!isSwitchOn && infoCardSection.sufix}
      </Body>
    </InformativeMessage>
  );
}
