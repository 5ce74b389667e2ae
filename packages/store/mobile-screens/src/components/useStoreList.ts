import { type Load, type Position, useControllerState, useRefInject } from '@zq-bc/ports';
import type { Store, StoreFilterId } from '@zq-bc-store/business-impl/contracts';
import { useEffect, useEffectEvent, useState } from 'react';

const WINDOW = 20;
const TYPING = 400;

const failures = {
  position: 'Ative a localização para ver as lojas mais perto de você.',
  stores: 'Não conseguimos carregar as lojas.',
};

/** The stores around the customer, page by page, anew when the search or the filters change. */
export function useStoreList(search: string, filters: readonly StoreFilterId[]) {
  const controller = useRefInject('StoreController');
  const locations = useRefInject('Locations');
  const { hasFailed, stores, pagination } = useControllerState(controller);
  const [position, setPosition] = useState<Position>();
  const [isLost, setLost] = useState(false);

  const locate = () => {
    setLost(false);
    locations.getCurrentPosition().then(setPosition, () => setLost(true));
  };
  const locateAtFirst = useEffectEvent(locate);
  useEffect(() => locateAtFirst(), []);

  const load = (number: number) => {
    if (!position) return;
    const { latitude, longitude } = position;
    void controller.getStores(latitude, longitude, { search, filters }, { page: number, window: WINDOW });
  };
  const loadFirst = useEffectEvent(() => load(0));
  const wanted = position && JSON.stringify([position, search, filters]);
  useEffect(() => {
    if (!wanted) return;
    const timer = setTimeout(loadFirst, search ? TYPING : 0);
    return () => clearTimeout(timer);
  }, [wanted, search]);

  const failure = isLost ? failures.position : hasFailed ? failures.stores : undefined;
  const list: Load<readonly Store[]> = {
    data: failure ? undefined : stores,
    error: failure,
    loading: !stores,
    retry: position ? () => load(0) : locate,
  };
  const loadMore = pagination?.hasNextPage ? () => load(pagination.page + 1) : undefined;
  return { position, list, loadMore };
}
