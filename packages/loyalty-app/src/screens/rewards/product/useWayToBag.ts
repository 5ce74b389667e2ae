import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { navigate } from '../../../core/navigation';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import type { ProductSku } from '../../../providers/groupByPartner';
import { addItemToCart } from '../../../store/bag';
import { dispatch, getState } from '../../../store/store';

export interface Wanted {
  productId: string;
  sku: ProductSku;
  variantText: string;
  /** For a reward that goes to a phone */
  phone: string | null;
}

/** Puts a reward into the bag, once for two quick taps, or on to its own exchange where there is no bag. */
export function useWayToBag() {
  const { trackAdjustEvent } = useAnalytics();
  const isLeaving = useRef(false);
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
      dispatch(addItemToCart({ productId, catRefId: sku.repositoryId, quantity: '1', phone }));
      navigate('Bag', { sku, variantText });
    } else {
      navigate('NoCartBag', { sku, variantText, phone });
    }
  };
}
