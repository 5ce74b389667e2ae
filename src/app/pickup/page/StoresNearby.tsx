import { pickUpEvents } from '../choice/pickUpEvents';
import { useNearestStores } from '../choice/useNearestStores';
import { BuyAndPickUpStoreOptionsList, type StoreListPlace } from '../list/BuyAndPickUpStoreOptionsList';
import { BuyAndPickUpAskShareLocation } from '../region/BuyAndPickUpAskShareLocation';
import { useDeviceLocation } from './useDeviceLocation';

/** The stores near the device. */
export function StoresNearby(place: StoreListPlace) {
  const { location, isLocating, pageError, locate } = useDeviceLocation();
  const { nearestStores, loading, error, search } = useNearestStores(location);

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
      nearestStores={nearestStores}
      isFetchingData={isLocating || loading}
      hasFailed={isOffline || Boolean(error)}
      location={location}
      onReload={() => (location ? void search() : locate(false))}
    />
  );
}
