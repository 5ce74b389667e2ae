import { useQuery } from '~/app/core/query';
import { useSearchItems } from '../choice/ownProducts';
import { pickUpEvents } from '../choice/pickUpEvents';
import { BuyAndPickUpStoreOptionsList, type StoreListPlace } from '../list/BuyAndPickUpStoreOptionsList';
import { BuyAndPickUpAskShareLocation } from '../region/BuyAndPickUpAskShareLocation';
import { useDeviceLocation } from './useDeviceLocation';

/** The stores near the device. */
export function StoresNearby(place: StoreListPlace) {
  const { location, isLocating, pageError, locate } = useDeviceLocation();
  const products = useSearchItems();
  const question = location ? { location, products } : null;
  const stores = useQuery('nearest-stores', question, { fetchPolicy: 'no-cache' });

  const isOffline = pageError === 'network_error';
  if (!location && !isLocating && !isOffline) {
    const askShareLocation = () => {
      pickUpEvents.locationAsked();
      locate(true);
    };
    return (
      <BuyAndPickUpAskShareLocation
        hasFailed={pageError === 'location_error'}
        handleTapAskPermission={askShareLocation}
      />
    );
  }
  return (
    <BuyAndPickUpStoreOptionsList
      {...place}
      nearestStores={stores.data?.nearestStores}
      isFetchingData={isLocating || stores.loading}
      hasFailed={isOffline || Boolean(stores.error)}
      location={location}
      onReload={() => (location ? void stores.retry() : locate(false))}
    />
  );
}
