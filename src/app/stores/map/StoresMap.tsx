import { useColumn } from '@zq-bc/design-system';
import { toMapPosition } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useTheme } from '~/app/core/theme';
import type { MapRegion } from '~/platform/map';
import type { Position, Store } from '../Store';
import { storeEvents } from '../storeEvents';
import { CardMap } from './CardMap';
import { MapSideButtons } from './MapSideButtons';
import { RefreshStoresButton } from './RefreshStoresButton';
import { StoreFooterItem } from './StoreFooterItem';
import { StoreMapCard } from './StoreMapCard';
import { useAreaSearch } from './useAreaSearch';

interface StoresMapProps {
  stores: readonly Store[];
  userLocation?: Position | null;
  /** Searches the shown area: the centre's latitude and longitude, and the degrees that it spans. */
  refreshStores?: (
    latitude: number,
    longitude: number,
    latitudeDelta: number,
    longitudeDelta: number,
  ) => void;
  hasLocationPermission?: boolean;
  loading?: boolean;
  onDetail: (store: Store) => void;
  toggleListMap: (pageY: number) => void;
  /** The list is giving way to the map, or the map to the list. */
  inTransition?: boolean;
  /** Without it there are no more stores to ask for. */
  onShowMorePress?: () => void;
}

const LATITUDE_SPAN = 0.025;

const isSamePlace = (one: Pick<MapRegion, 'latitude' | 'longitude'>, other?: typeof one) =>
  one.latitude.toFixed(2) === other?.latitude.toFixed(2) &&
  one.longitude.toFixed(2) === other?.longitude.toFixed(2);

/** The stores of the list page on a map. */
export function StoresMap(props: StoresMapProps) {
  const { stores, userLocation, refreshStores, hasLocationPermission, inTransition = false } = props;
  const { loading, onDetail, toggleListMap, onShowMorePress } = props;
  const { width, height } = useColumn();
  const { spacing } = useTheme();
  const search = useAreaSearch();
  const [activeUserPosition, setActiveUserPosition] = useState(false);
  const user = toMapPosition(userLocation);
  const itemWidth = width - 2 * spacing.xxLarge;

  useEffect(() => storeEvents.mapShown(), []);

  const handleRegionChange = (region: MapRegion) => {
    setActiveUserPosition(isSamePlace(region, user));
    search.handleRegionChange(region);
  };
  const handleRefresh = () => {
    const area = search.takeArea();
    storeEvents.areaSearched();
    Keyboard.dismiss();
    if (area) refreshStores?.(area.latitude, area.longitude, area.latitudeDelta, area.longitudeDelta);
  };
  const aroundUser = user && {
    ...user,
    latitudeDelta: LATITUDE_SPAN,
    longitudeDelta: (LATITUDE_SPAN * width) / height,
  };

  return (
    <CardMap
      stores={stores}
      userLocation={userLocation}
      step={itemWidth}
      sideInset={spacing.xxLarge}
      isPaused={inTransition}
      onRegionChange={handleRegionChange}
      onAutoMove={search.handleAutoMove}
      footer={onShowMorePress && <StoreFooterItem onPress={onShowMorePress} />}
      renderCard={(store, { isChosen, choose }) => (
        <StoreMapCard
          store={store}
          location={userLocation}
          loading={loading}
          cardWidth={itemWidth - 2 * spacing.xSmall}
          isClickable={!inTransition}
          onCardPress={() => (isChosen ? onDetail(store) : choose())}
        />
      )}
    >
      {({ listHeight, moveToRegion }) => (
        <>
          {refreshStores && (
            <RefreshStoresButton isVisible={search.isRefreshEnabled} handleRefresh={handleRefresh} />
          )}
          {listHeight > 0 && (
            <MapSideButtons
              bottom={listHeight}
              hasElevation={!inTransition}
              activeUserPosition={activeUserPosition}
              onPressUserLocation={
                hasLocationPermission ? () => aroundUser && moveToRegion(aroundUser) : undefined
              }
              onPressStoreList={toggleListMap}
            />
          )}
        </>
      )}
    </CardMap>
  );
}
