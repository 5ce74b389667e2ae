import { useEffect, useRef, useState } from 'react';
import { useQuery } from '~/app/core/query';
import { useSearchItems } from '../choice/ownProducts';
import { pickUpEvents } from '../choice/pickUpEvents';
import { BuyAndPickUpStoreOptionsList, type StoreListPlace } from '../list/BuyAndPickUpStoreOptionsList';
import { BuyAndPickUpSearchByZipcode } from '../region/BuyAndPickUpSearchByZipcode';

/** The stores near a postal code. */
export function StoresByZipCode(place: StoreListPlace) {
  const [zipCode, setZipCode] = useState('');
  const [isEditing, setEditing] = useState(true);
  const products = useSearchItems();
  const question = zipCode ? { location: { zipCode }, products } : null;
  const { data, loading, error, retry } = useQuery('nearest-stores', question, {
    fetchPolicy: 'no-cache',
  });

  const reported = useRef('');
  useEffect(() => {
    if (!data || reported.current === zipCode) return;
    reported.current = zipCode;
    pickUpEvents.storesShown(data.nearestStores.storesWithCompleteStock);
  }, [data, zipCode]);

  const handleCepSubmit = (typed: string) => {
    pickUpEvents.zipCodeGiven();
    setZipCode(typed);
    setEditing(false);
  };
  if (isEditing) return <BuyAndPickUpSearchByZipcode zipCode={zipCode} handleCepSubmit={handleCepSubmit} />;
  return (
    <BuyAndPickUpStoreOptionsList
      {...place}
      nearestStores={data?.nearestStores}
      isFetchingData={loading}
      hasFailed={Boolean(error)}
      zipcode={zipCode}
      onClearZipcode={() => setEditing(true)}
      onReload={() => void retry()}
    />
  );
}
