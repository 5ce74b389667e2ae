import { useWindowDimensions, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Badge } from '~/app/components/badge';
import { Cell } from '~/app/components/cell';
import { Body, H3 } from '~/app/components/typography';
import { addTestId, CreditCardFlag } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { cardLabel, type SavedCreditCard } from './SavedCreditCard';

interface CreditCardListItemProps {
  creditCard: SavedCreditCard;
  /** Cards tell whether they pay a subscription. */
  isCreditCardEnabled?: boolean;
  /** Its surroundings have one. */
  noGutter?: boolean;
  onTap?: (creditCard: SavedCreditCard) => void;
}

export function CreditCardListItem({
  creditCard,
  isCreditCardEnabled,
  noGutter,
  onTap,
}: CreditCardListItemProps) {
  const { type, ownerName, lastNumbers, isDefault, isInActiveSubscription } = creditCard;
  const { default: byDefault, subscription } = Localized.strings.creditCardList;
  const { fontScale } = useWindowDimensions();
  const image = CreditCardFlag.image(type);
  const isSubscribed = isInActiveSubscription && isCreditCardEnabled;
  const marks = [isDefault && byDefault, isSubscribed && subscription].filter(Boolean);
  return (
    <Cell
      hideDivider
      noGutter={noGutter}
      accessibilityLabel={[cardLabel(creditCard), ownerName, ...marks].join(', ')}
      onTap={onTap && (() => onTap(creditCard))}
      {...addTestId(Localized.strings.automationTestId.creditCard.cardCreditCardItem)}
    >
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16 }}>
        {image && <AssetImage value={image} size="xsmall" />}
        <View style={{ flexGrow: 1, flexShrink: 1, flexBasis: 96 * fontScale }}>
          <H3>{ownerName}</H3>
          <Body>{lastNumbers}</Body>
        </View>
        <View>
          {isDefault && (
            <Mark>
              <Badge color="secondary" text={byDefault} />
            </Mark>
          )}
          {isSubscribed && (
            <Mark>
              <Badge color="subscription" text={subscription} />
            </Mark>
          )}
        </View>
      </View>
    </Cell>
  );
}

const Mark = styled(View)({ flexDirection: 'row', justifyContent: 'flex-end' });
