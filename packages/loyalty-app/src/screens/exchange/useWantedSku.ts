import type { ProductDetail, ProductSku } from '../../providers/groupByPartner';
import { useProductDetail } from '../../providers/ProductDetailProvider';

/** What the screens of a single reward are opened with */
export interface WantedReward {
  sku: ProductSku;
  variantText?: string;
  /** For a reward that goes to a phone */
  phone?: string | null;
}

/** The reward as it is now: its price may have changed since its page was left. */
export function useWantedSku({ sku }: WantedReward) {
  const { productDetail, getProductDetail } = useProductDetail();
  const current = productDetail.childSKUs?.find(({ repositoryId }) => repositoryId === sku.repositoryId);
  const product: Partial<ProductDetail> = current ? productDetail : {};
  return {
    sku: current ?? sku,
    product,
    refresh: () => void (product.id && getProductDetail(product.id, sku.repositoryId)),
  };
}
