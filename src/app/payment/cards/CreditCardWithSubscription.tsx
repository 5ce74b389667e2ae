import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { LinkButton } from '~/app/components/link-button';
import { Body, H2 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';

interface CardNoticeProps {
  neededBy: 'subscription' | 'club';
  /** Goes to what the card pays. */
  onOpen: () => void;
  onClose: () => void;
}

/** A card that pays a subscription or the club is changed there. */
export function CreditCardWithSubscription({ neededBy, onOpen, onClose }: CardNoticeProps) {
  const { buttonCancelLabel, ...texts } = Localized.strings.neededCard;
  const { title, subtitle, buttonLabel } = texts[neededBy];
  return (
    <View testID="credit-card-with-subscription-container" style={{ alignItems: 'center', gap: 16 }}>
      <H2 center testID="credit-card-with-subscription-title">
        {title}
      </H2>
      <Body center testID="credit-card-with-subscription-subtitle">
        {subtitle}
      </Body>
      <Button.Primary
        expanded
        text={buttonLabel}
        testID="credit-card-with-subscription-gotosubscriptions-button"
        onTap={onOpen}
      />
      <LinkButton disableUnderline text={buttonCancelLabel} onTap={onClose} />
    </View>
  );
}
