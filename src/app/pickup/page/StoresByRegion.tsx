import { useState } from 'react';
import { Container } from '~/app/core/container';
import { useQuery } from '~/app/core/query';
import { type Address, UserProvider } from '~/app/core/session';
import { useSearchItems } from '../choice/ownProducts';
import { BuyAndPickUpStoreOptionsList, type StoreListPlace } from '../list/BuyAndPickUpStoreOptionsList';
import { BuyAndPickUpSearchByRegion, type Region } from '../region/BuyAndPickUpSearchByRegion';

export type RegionAddress = Pick<Address, 'uf' | 'city' | 'district'>;

interface StoresByRegionProps extends StoreListPlace {
  selectedAddress?: RegionAddress;
  isShown: boolean;
}

/** Where the customer would have the order delivered. */
function findRegion(selectedAddress?: RegionAddress): Region {
  const address = selectedAddress ?? Container.get(UserProvider).state.defaultAddress;
  return { state: address?.uf ?? '', city: address?.city ?? '', district: address?.district ?? '' };
}

/** The stores of a district. They are looked for once the customer comes here. */
export function StoresByRegion({ isShown, selectedAddress, ...place }: StoresByRegionProps) {
  const [region, setRegion] = useState<Region>();
  const [isEditing, setEditing] = useState(false);
  if (isShown && !region) setRegion(findRegion(selectedAddress));

  const products = useSearchItems();
  const { state = '', city = '', district = '' } = region ?? {};
  const isComplete = Boolean(state && city && district);
  const { data, loading, error, retry } = useQuery(
    'stores-by-neighborhood',
    isComplete ? { state, city, neighborhood: district, products } : null,
    { fetchPolicy: 'no-cache' },
  );

  const handleNeighborhoodSubmit = (chosen: Region) => {
    setRegion(chosen);
    setEditing(false);
  };
  if (!region) return null;
  if (isEditing || !isComplete)
    return <BuyAndPickUpSearchByRegion region={region} handleNeighborhoodSubmit={handleNeighborhoodSubmit} />;
  return (
    <BuyAndPickUpStoreOptionsList
      {...place}
      nearestStores={
        data && {
          storesWithCompleteStock: data.storesByNeighborhood.nearRegionStores,
          storesWithoutCompleteStock: [],
        }
      }
      isFetchingData={loading}
      hasFailed={Boolean(error)}
      zipcode={district}
      onClearZipcode={() => setEditing(true)}
      onReload={() => void retry()}
    />
  );
}
