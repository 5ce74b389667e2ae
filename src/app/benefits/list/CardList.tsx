import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { BenviraCareTag } from '~/app/components/freight-tags';
import { Touchable } from '~/app/components/touchable';
import { H2, styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled, useLargeText } from '~/app/core/theme';
import { ActivateBenviraButton } from '../components/ActivateBenviraButton';
import type { BenviraCard } from '../state/BenviraState';

const LONGEST_NAME = 17;
const shorten = (name: string) => (name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name);

interface CardBenviraProps {
  card: BenviraCard;
  loading: boolean;
  onTap: () => void;
  onTapActive: () => void;
}

/** A card's row: its name leads to its page, its button switches it. */
function CardBenvira({ card, loading, onTap, onTapActive }: CardBenviraProps) {
  const isLarge = useLargeText();
  return (
    <Row isGreen={card.cardColor?.toLowerCase() === 'verde'} isLarge={isLarge}>
      <Name
        onPress={onTap}
        accessibilityLabel={`${Localized.strings.general.showDetails}: ${card.companyName ?? ''}`}
        style={isLarge && { flexBasis: '100%' }}
      >
        <NameText>{shorten(card.companyName ?? '')}</NameText>
        <View style={{ alignSelf: 'flex-start' }}>
          <BenviraCareTag isBenviraCare={card.isBenviraCare} />
        </View>
      </Name>
      {card.onlineCheckout && (
        <ActivateBenviraButton
          width={isLarge ? 176 : 88}
          loading={loading}
          active={card.cardDefault}
          companyName={card.companyName}
          onTap={onTapActive}
        />
      )}
      <Chevron onPress={onTap} aria-hidden tabIndex={-1}>
        <AssetImage value="icon.custom.chevronRightBlue" size="xsmall" />
      </Chevron>
    </Row>
  );
}

interface CardListProps {
  title: string;
  icon: string;
  listCards: readonly BenviraCard[];
  loading: (card: BenviraCard) => boolean;
  activateCard: (card: BenviraCard) => void;
  disabledCard: () => void;
  detailNavigation: (card: BenviraCard) => void;
}

/** Cards that can be used in the same places. */
export const CardList = ({ title, icon, listCards, loading, ...actions }: CardListProps) => (
  <Group>
    <Heading>
      <AssetImage value={icon} size="xsmall" />
      <View style={{ flex: 1 }}>
        <H2 titleFontSize={16}>{title}</H2>
      </View>
    </Heading>
    {listCards.map(card => (
      <CardBenvira
        key={card.cardNumber}
        card={card}
        loading={loading(card)}
        onTap={() => actions.detailNavigation(card)}
        onTapActive={() => (card.cardDefault ? actions.disabledCard() : actions.activateCard(card))}
      />
    ))}
  </Group>
);

const Group = styled(View)({ gap: 12 });
const Heading = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 8 });
const Row = styled(View)<{ isGreen: boolean; isLarge: boolean }>(({ border, color, cssShadow }, look) => ({
  flexDirection: 'row',
  flexWrap: look.isLarge ? 'wrap' : 'nowrap',
  alignItems: 'center',
  justifyContent: 'flex-end',
  paddingBottom: look.isLarge ? 8 : 0,
  minHeight: 72,
  borderRadius: border.radiusMedium,
  borderLeftWidth: 8,
  borderLeftColor: look.isGreen ? color.benvira.green : color.benvira.orange,
  backgroundColor: color.white,
  boxShadow: cssShadow.default.both.boxShadow,
}));
const Name = styled(Touchable)({
  flex: 1,
  alignSelf: 'stretch',
  justifyContent: 'center',
  gap: 4,
  paddingHorizontal: 12,
  paddingVertical: 8,
});
const NameText = styledText('medium', 'bold');
const Chevron = styled(Touchable)({
  alignSelf: 'stretch',
  minWidth: 44,
  alignItems: 'center',
  justifyContent: 'center',
});
