import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Body } from '~/app/components/typography';
import { capitalizeText } from '~/app/core/format';
import { styled } from '~/app/core/theme';
import { distanceText } from './distanceText';
import type { StoreInfoProps } from './StoreInfo';
import { SmallText } from './storeTexts';

const Row = styled(View)<{ isCard?: boolean }>(({ spacing }, { isCard }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  marginLeft: isCard ? spacing.small : 0,
}));

const Logo = styled(AssetImage)(({ spacing }) => ({ marginRight: spacing.medium }));

/** The street and the way there, or the city while nobody knows that way. On a card a long street makes room for it. */
export function StoreAddress({ store, userLocation, isCard, shortText }: StoreInfoProps) {
  const distance = distanceText(userLocation, store.location);
  if (!store.address) return null;
  const { street, number, city } = store.address;
  const address = `${capitalizeText(street)}, ${number}`;
  const where = distance ?? capitalizeText(city);
  const away = where && <SmallText style={{ flexShrink: 0 }}>{`  •  ${where}`}</SmallText>;
  return (
    <Row isCard={isCard}>
      <Logo value="icon.custom.store.logo" size="xsmall" />
      {isCard && shortText ? (
        <>
          <Body numberOfLines={1} style={{ flexShrink: 1 }}>
            {address}
          </Body>
          {away}
        </>
      ) : (
        <Body numberOfLines={2} ellipsizeMode="middle" style={{ flexShrink: 1 }}>
          {address}
          {away}
        </Body>
      )}
    </Row>
  );
}
