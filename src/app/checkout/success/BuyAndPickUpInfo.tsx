import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { Body, BodySecondary, Bold, H1, H3 } from '~/app/components/typography';
import { formatAddress } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { OrderFragment } from '~/app/data/graphql/operations.generated';

type PickUp = NonNullable<OrderFragment['buyAndPickUp']>;

interface BuyAndPickUpInfoProps {
  buyAndPickUp?: PickUp | null;
  onOpenMapTap?: (buyAndPickUp: PickUp) => void;
}

/** Where the order waits, and what to bring. */
export function BuyAndPickUpInfo({ buyAndPickUp, onOpenMapTap }: BuyAndPickUpInfoProps) {
  if (!buyAndPickUp) return null;
  const { title, openMapButton, disclaimer1, disclaimer2 } = Localized.strings.checkoutSuccess.buyAndPickUp;
  const { name, address } = buyAndPickUp.store;
  return (
    <Section>
      <AssetImage value="icon.custom.stores" size="xsmall" />
      <View style={{ flex: 1 }}>
        <H1>{title}</H1>
        {address && (
          <>
            <H3>{name}</H3>
            <Body>{formatAddress(address)}</Body>
          </>
        )}
        <LinkButton text={openMapButton} onTap={() => onOpenMapTap?.(buyAndPickUp)} />
        <VSeparator small />
        <BodySecondary>
          {disclaimer1[0]}
          <Bold>{disclaimer1[1]}</Bold>
          {disclaimer1[2]}
        </BodySecondary>
        <VSeparator small />
        <BodySecondary>{disclaimer2}</BodySecondary>
      </View>
    </Section>
  );
}

const Section = styled(View)(({ color, spacing }) => ({
  flexDirection: 'row',
  columnGap: spacing.medium,
  padding: spacing.gutter,
  backgroundColor: color.white,
}));
