import { useNow } from '@zq-bc/ports';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Shimmer } from '~/app/components/shimmer';
import { Body, BodyBold } from '~/app/components/typography';
import { capitalizeText } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { getClosingHourForCurrentDay, getOpeningHourForCurrentDay, isStoreOpen } from '~/app/stores';
import type { PickUpStore } from '../PickUpStore';

function hoursOf({ fullTime, schedule }: PickUpStore): string {
  const { openToday24h, openHours } = Localized.strings.storesList;
  if (fullTime) return openToday24h;
  const start = getOpeningHourForCurrentDay(fullTime, schedule);
  const end = getClosingHourForCurrentDay(fullTime, schedule);
  return start && end ? openHours(start, end) : '';
}

function OpeningHours({ store }: { store: PickUpStore }) {
  const { greenText, redText } = useTheme().color.buyAndPickUp;
  const { open, closed } = Localized.strings.storesList;
  const isOpen = useNow(() => isStoreOpen(store.fullTime, store.schedule));
  const hours = useNow(() => hoursOf(store));
  return (
    <Line>
      <Body style={{ color: isOpen ? greenText : redText }}>{isOpen ? open : closed}</Body>
      {Boolean(hours) && (
        <>
          <Dot />
          <Body testID={store.fullTime ? 'open-24h' : undefined}>{hours}</Body>
        </>
      )}
    </Line>
  );
}

interface StoreCardInfoProps {
  store: PickUpStore;
  /** Keeps the street on one line. */
  useEllipsis?: boolean;
  loading?: boolean;
}

/** What a store is called, whether it is open, where it is and how far. */
export function StoreCardInfo({ store, useEllipsis, loading }: StoreCardInfoProps) {
  if (loading) {
    return (
      <Shimmer style={{ gap: 8 }}>
        <Shimmer.Text width="60%" />
        <Shimmer.Text width="40%" />
        <Shimmer.Text width="80%" />
        <Shimmer.Box height={20} />
      </Shimmer>
    );
  }
  const { address, distanceKMFromSearch: distance } = store;
  return (
    <View style={{ flex: 1 }}>
      <BodyBold numberOfLines={useEllipsis ? 1 : undefined}>{capitalizeText(store.name)}</BodyBold>
      <OpeningHours store={store} />
      <Body numberOfLines={useEllipsis ? 1 : undefined}>{capitalizeText(address.street)}</Body>
      <Line>
        <Body>{`${address.number} - ${capitalizeText(address.district)}`}</Body>
        {Boolean(distance) && (
          <Distance>
            <AssetImage value="icon.atomic.gps" type="grayXDark" size="xxsmall" />
            <Body>{Localized.strings.storesList.distance(Number(distance) * 1000)}</Body>
          </Distance>
        )}
      </Line>
    </View>
  );
}

const Line = styled(View)({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' });
const Distance = styled(View)({ flexDirection: 'row', alignItems: 'center', marginLeft: 8, columnGap: 4 });
const Dot = styled(View)(({ color }) => ({
  width: 4,
  height: 4,
  marginHorizontal: 6,
  borderRadius: 2,
  backgroundColor: color.buyAndPickUp.grayText,
}));
