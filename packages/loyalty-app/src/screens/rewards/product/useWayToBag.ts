import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { navigate } from '../../../core/navigation';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import type { ProductSku } from '../../../providers/groupByPartner';
import { addItemToCart, countInBag, type NewCartItem } from '../../../store/bag';
import { dispatch, getState } from '../../../store/store';

export interface Wanted {
  productId: string;
  sku: ProductSku;
  variantText: string;
  /** For a reward that goes to a phone */
  phone: string | null;
}

const isSame = (one: NewCartItem | undefined, other: NewCartItem) =>
  one?.catRefId === other.catRefId && one.phone === other.phone;

/** Puts a reward into the bag, once for two quick taps, or on to its own exchange where there is no bag. */
export function useWayToBag() {
  const { trackAdjustEvent } = useAnalytics();
  const isLeaving = useRef(false);
  const added = useRef<NewCartItem>(undefined);
  useFocusEffect(
    useCallback(() => {
      isLeaving.current = false;
    }, []),
  );

  return ({ productId, sku, variantText, phone }: Wanted): void => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    void trackAdjustEvent('3jy8nf');
    if (getState().configFeatureReducer.configFeature.multItens === true) {
      const item: NewCartItem = { productId, catRefId: sku.repositoryId, quantity: '1', phone };
      // Who comes back from the bag goes there again; how many they want is chosen there.
      const isThere = isSame(added.current, item) && countInBag(getState().bag.data, item) > 0;
      if (!isThere) dispatch(addItemToCart(item));
      added.current = item;
      navigate('Bag', { sku, variantText });
    } else {
      navigate('NoCartBag', { sku, variantText, phone });
    }
  };
}
