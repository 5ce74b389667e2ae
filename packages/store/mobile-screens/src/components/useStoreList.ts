import { type Position, useRefInject } from '@zq-bc/ports';
import type { Pagination, Store, StoreFilterId } from '@zq-bc-store/business-impl/contracts';
import { useEffect, useEffectEvent, useState } from 'react';

const WINDOW = 20;
const TYPING = 400;

/** The stores around the customer, page by page, anew when the search or the filters change. */
export function useStoreList(search: string, filters: readonly StoreFilterId[]) {
  const controller = useRefInject('StoreController');
  const locations = useRefInject('Locations');
  const screen = useRefInject('ScreenNavHook');
  const [position, setPosition] = useState<Position>();
  const [stores, setStores] = useState<Store[]>();
  const [pagination, setPagination] = useState<Pagination>();
  const [failure, setFailure] = useState<'position' | 'stores'>();

  screen.useFocusEffect(() => {
    controller.subscribe({
      OnSearch: () => setStores(undefined),
      onSuccess(next, pages) {
        setStores(before => (pages.page === 0 ? next : [...(before ?? []), ...next]));
        setPagination(pages);
      },
      onError: () => setFailure('stores'),
    });
    return () => controller.unsubscribe();
  }, []);

  const locate = () => {
    setFailure(undefined);
    locations.getCurrentPosition().then(setPosition, () => setFailure('position'));
  };
  const locateAtFirst = useEffectEvent(locate);
  useEffect(() => locateAtFirst(), []);

  const load = (page: number) => {
    if (!position) return;
    setFailure(undefined);
    const { latitude, longitude } = position;
    void controller.getStores(latitude, longitude, { search, filters }, { page, window: WINDOW });
  };
  const loadFirst = useEffectEvent(() => load(0));
  const wanted = position && JSON.stringify([position, search, filters]);
  useEffect(() => {
    if (!wanted) return;
    const timer = setTimeout(loadFirst, search ? TYPING : 0);
    return () => clearTimeout(timer);
  }, [wanted, search]);

  return {
    position,
    stores,
    failure,
    retry: position ? () => load(0) : locate,
    loadMore: pagination?.hasNextPage ? () => load(pagination.page + 1) : undefined,
  };
}
