import { mutate, query } from '~/app/core/graphql';
import { isOn } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';
import type { Product } from './Product';

/** Fetches products by their codes, and holds two switches of the product cards. */
export class ProductProvider extends StateContainer<{
  enableCarouselProduct: boolean;
  enableFeatureFlagTagZolt: boolean;
}> {
  state = { enableCarouselProduct: false, enableFeatureFlagTagZolt: false };

  constructor() {
    super();
    this.setState({
      enableCarouselProduct: isOn('enable_carousel_product_vatro'),
      enableFeatureFlagTagZolt: isOn('enable_ganhe_mais_zolt'),
    });
  }

  isEnableCarouselProduct = async () => this.state.enableCarouselProduct;
  isEnableFeatureFlagTagZolt = async () => this.state.enableFeatureFlagTagZolt;

  /** None when they can't be had: the customer has been told by then. */
  async getProducts(codes: number[]): Promise<Product[]> {
    // Ads name products too, and not always well.
    const skus = codes.filter(Number.isInteger);
    if (skus.length === 0) return [];
    const answer = await query('list-combo-products', { skus }, { fetchPolicy: 'network-only' });
    return answer.error ? [] : answer.data.listComboProducts;
  }

  /** Those that an order names, as they are sold today; `null` when they can't be had. */
  async getProductsBySku(skus: number[]): Promise<Product[] | null> {
    const answer = await query('get-products-by-skus', { skus }, { fetchPolicy: 'network-only' });
    return answer.error ? null : answer.data.getProductsBySku;
  }

  /** Tells an advertiser that the product was put into the cart. Nobody waits for it. */
  async handleTrackingUrl(clickTrackingUrl: string): Promise<void> {
    await mutate('product-click-tracking', { clickTrackingUrl });
  }
}
