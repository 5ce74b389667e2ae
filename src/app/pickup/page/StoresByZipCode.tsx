import { useEffect, useRef, useState } from 'react';
import { pickUpEvents } from '../choice/pickUpEvents';
import { useNearestStores } from '../choice/useNearestStores';
import { BuyAndPickUpStoreOptionsList, type StoreListPlace } from '../list/BuyAndPickUpStoreOptionsList';
import { BuyAndPickUpSearchByZipcode } from '../region/BuyAndPickUpSearchByZipcode';

/** The stores near a postal code. */
export function StoresByZipCode(place: StoreListPlace) {
  const [zipCode, setZipCode] = useState('');
  const [isEditing, setEditing] = useState(true);
  const { nearestStores, loading, error, search } = useNearestStores(zipCode ? { zipCode } : undefined);

  const reported = useRef('');
  useEffect(() => {
    if (!nearestStores || reported.current === zipCode) return;
    reported.current = zipCode;
    pickUpEvents.storesShown(nearestStores.storesWithCompleteStock);
  }, [nearestStores, zipCode]);

  const handleCepSubmit = (typed: string) => {
    pickUpEvents.zipCodeGiven();
    setZipCode(typed);
    setEditing(false);
  };
  if (isEditing) return <BuyAndPickUpSearchByZipcode zipCode={zipCode} handleCepSubmit={handleCepSubmit} />;
  return (
    <BuyAndPickUpStoreOptionsList
      {...place}
      nearestStores={nearestStores}
      isFetchingData={loading}
      hasFailed={Boolean(error)}
      zipcode={zipCode}
      onClearZipcode={() => setEditing(true)}
      onReload={() => void search()}
    />
  );
}
