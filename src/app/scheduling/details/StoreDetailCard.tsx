import { BRAND_TOKENS } from '@zq-bc/design-system';
import { memo } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { Body, BodyBold, styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface StoreDetailCardProps {
  address: string;
  city: string;
  /** The large text: the store's name. */
  neighborhood?: string | null;
  onMapPress: () => void;
  onCardPress: () => void;
  selected?: boolean;
}

const Frame = styled(Touchable)<{ selected?: boolean }>(({ border, color, spacing }, { selected }) => ({
  marginTop: spacing.small,
  padding: spacing.regular,
  paddingBottom: 0,
  borderWidth: border.width,
  borderRadius: 4,
  borderColor: selected ? color.brand.pure : BRAND_TOKENS.colorContent300,
  backgroundColor: color.white,
}));

const Address = styled(View)(({ spacing }) => ({ flexDirection: 'row', gap: spacing.small }));
const Indented = styled(View)({ marginLeft: 32, alignItems: 'flex-start' });

const MapLink = styled(Touchable)({ minHeight: 44, minWidth: 44, justifyContent: 'center' });
const MapLinkText = styledText('small', 'bold', ({ color }) => ({ color: color.brand.pure }));

/** A store with the way to its place on the map. */
export const StoreDetailCard = memo(function StoreDetailCard(props: StoreDetailCardProps) {
  const { address, city, neighborhood, onMapPress, onCardPress, selected } = props;
  return (
    <Frame selected={selected} accessibilityRole="none" onPress={onCardPress}>
      <Address>
        <AssetImage value="icon.schedule.logo" size="xsmall" />
        <Body noGutter type="gray" style={{ flex: 1 }}>
          {address}
        </Body>
      </Address>
      <Indented>
        <BodyBold noGutter style={{ marginTop: 4, fontSize: 16, lineHeight: 22 }}>
          {neighborhood}
        </BodyBold>
        <Body noGutter type="gray">
          {city}
        </Body>
        <SeeOnMap store={neighborhood} onPress={onMapPress} />
      </Indented>
    </Frame>
  );
});

interface SeeOnMapProps {
  /** Its name */
  store?: string | null;
  onPress: () => void;
}

export const SeeOnMap = ({ store, onPress }: SeeOnMapProps) => (
  <MapLink
    accessibilityRole="link"
    accessibilityLabel={[Localized.strings.schedule.details.map, store].filter(Boolean).join(': ')}
    onPress={onPress}
  >
    <MapLinkText>{Localized.strings.schedule.details.map}</MapLinkText>
  </MapLink>
);
