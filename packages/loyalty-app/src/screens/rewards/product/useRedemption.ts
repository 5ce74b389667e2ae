import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { navigate } from '../../../core/navigation';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import type { ProductDetail } from '../../../providers/groupByPartner';
import { useStoreCheck } from './useStoreCheck';
import { useWayToBag, type Wanted } from './useWayToBag';

/** Begins the exchange of a reward: by itself, after a look at the stores near the member, or straight into the bag. */
export function useRedemption(product: Partial<ProductDetail>) {
  const { analyticsZQEvent, trackLogEvent } = useAnalytics();
  const isFocused = useIsFocused();
  const isInFront = useRef(isFocused);
  useEffect(() => {
    isInFront.current = isFocused;
    return () => {
      isInFront.current = false;
    };
  }, [isFocused]);
  const goToBag = useWayToBag();
  const stores = useStoreCheck(() => isInFront.current, goToBag);

  const trackClickButton = ({ sku }: Wanted) =>
    void analyticsZQEvent('add_to_cart', {
      screenName: '/zolt/carrinho',
      items: [
        {
          item_id: sku.repositoryId.replace(/\D/g, ''),
          item_name: product.displayName,
          item_category: product.parentCategory?.repositoryId,
          item_brand: product.brand,
          dimension3: product.parentCategoryIdPath?.replace('>', '|'),
          dimension4: sku.available ? 'sim' : 'nao',
          item_list_name: 'adicionar no carrinho',
        },
      ],
    });

  return {
    stores,
    redeem(wanted: Wanted): void {
      trackClickButton(wanted);
      void trackLogEvent('pdp-produto', 'clique:botao', 'trocar-agora');
      const { sku, variantText, phone } = wanted;
      if (product.type === 'notCartProductType') navigate('NoCartBag', { sku, variantText, phone });
      else if (product.showLocations) stores.check(wanted);
      else goToBag(wanted);
    },
  };
}
