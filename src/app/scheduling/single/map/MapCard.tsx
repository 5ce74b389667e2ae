import { formatCity } from '@zq-bc-healthhub/business-impl/contracts';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Body, BodyBold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { Position } from '~/app/stores';
import { distanceText, StoreIsOpen } from '~/app/stores/shared';
import { formatAddressToCard } from '../../details/bookingTexts';
import type { BookingPlace } from '../SingleBookingParams';

interface MapCardProps {
  store: BookingPlace;
  userLocation?: Position | null;
  cardWidth: number;
  /** Without it the store is only shown. */
  onPressSelect?: () => void;
}

const Frame = styled(View)(({ color, cssShadow, spacing }) => ({
  marginHorizontal: spacing.small,
  marginVertical: spacing.small,
  padding: spacing.medium,
  gap: 4,
  borderRadius: 10,
  backgroundColor: color.white,
  ...cssShadow.default.both,
}));

/** A store at which something is or can be booked, along the lower edge of the map. */
export function MapCard({ store, userLocation, cardWidth, onPressSelect }: MapCardProps) {
  const { name, address, location, fullTime, schedule } = store;
  const place = [formatAddressToCard(address), distanceText(userLocation, location)]
    .filter(Boolean)
    .join(' • ');
  return (
    <Frame style={{ width: cardWidth }}>
      <BodyBold noGutter numberOfLines={2} style={{ fontSize: 20, lineHeight: 26 }}>
        {name}
      </BodyBold>
      <Body noGutter type="gray">
        {place}
      </Body>
      <Body noGutter type="gray">
        {formatCity(address)}
      </Body>
      <StoreIsOpen fullTime={fullTime} schedule={schedule} />
      {onPressSelect && (
        <Button.Pure
          expanded
          text={Localized.strings.components.delivery.store.chooseStore}
          onTap={onPressSelect}
          style={{ marginTop: 8 }}
        />
      )}
    </Frame>
  );
}
