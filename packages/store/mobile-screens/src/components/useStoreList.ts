import { type Load, type Position, useControllerState, useRefInject } from '@zq-bc/ports';
import { CAPITAL, type Store, type StoreFilterId } from '@zq-bc-store/business-impl/contracts';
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
  const permission = useRefInject('LocationPermission');
  const screen = useRefInject('ScreenNavHook');
  const { hasFailed, stores, pagination } = useControllerState(controller);
  const [position, setPosition] = useState<Position>();
  const [isLost, setLost] = useState(false);

  const locate = async () => {
    setLost(false);
    const found = await locations.getCurrentPosition().catch(() => undefined);
    setPosition(found);
    setLost(!found);
    return Boolean(found);
  };
  const locateAtFirst = useEffectEvent(locate);
  useEffect(() => void locateAtFirst(), []);
  const locateWithHelp = async () => {
    if (!(await locate())) permission.enableLocation();
  };

  const place = position ?? (isLost && search ? CAPITAL : undefined);
  const load = (number: number) => {
    if (!place) return;
    const { latitude, longitude } = place;
    void controller.getStores(latitude, longitude, { search, filters }, { page: number, window: WINDOW });
  };
  screen.useFocusEffect(() => {
    // Perhaps from the settings where the location was switched on
    if (isLost) void permission.isEnabled().then(isEnabled => isEnabled && locate());
    if (hasFailed && !stores) load(0);
  }, []);
  const loadFirst = useEffectEvent(() => load(0));
  const wanted = place && JSON.stringify([place, search, filters]);
  useEffect(() => {
    if (!wanted) return;
    const timer = setTimeout(loadFirst, search ? TYPING : 0);
    return () => clearTimeout(timer);
  }, [wanted, search]);

  const failure = isLost && !place ? failures.position : hasFailed && !stores ? failures.stores : undefined;
  // How far it is from the capital helps nobody.
  const found = position ? stores : stores?.map(store => ({ ...store, distanceKMFromSearch: null }));
  const list: Load<readonly Store[]> = {
    data: failure ? undefined : found,
    error: failure,
    loading: !stores,
    retry: place ? () => load(0) : () => void locateWithHelp(),
  };
  const loadMore = pagination?.hasNextPage ? () => load(pagination.page + 1) : undefined;
  return { position, list, loadMore, isMoreMissing: hasFailed && Boolean(stores) };
}
