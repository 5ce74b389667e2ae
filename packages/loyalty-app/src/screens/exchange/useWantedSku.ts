import type { ProductDetail, ProductSku } from '../../providers/groupByPartner';
import { useProductDetail } from '../../providers/ProductDetailProvider';
import { isSkuAvailable } from '../rewards/product/skuChoice';

/** What the screens of a single reward are opened with */
export interface WantedReward {
  sku: ProductSku;
  variantText?: string;
  /** For a reward that goes to a phone */
  phone?: string | null;
}

/** The reward as it is now: its price may have changed since its page was left, or it may be gone. */
export function useWantedSku({ sku }: WantedReward) {
  const { productDetail, getProductDetail } = useProductDetail();
  const current = productDetail.childSKUs?.find(({ repositoryId }) => repositoryId === sku.repositoryId);
  const product: Partial<ProductDetail> = current ? productDetail : {};
  return {
    sku: current ?? sku,
    product,
    isAvailable: isSkuAvailable(current ?? sku),
    refresh: () => void (product.id && getProductDetail(product.id, sku.repositoryId)),
  };
}
