import {
  AnalyticsSendModalErrorAtivarBeneficioOnPDP,
  ProductDetailBenviraError,
} from '~/app/benefits/shared';
import { HeaderSearch } from '~/app/components/header';
import { Root } from '~/app/components/layout';
import { ANALYTICS_STRINGS, AnalyticsService, SendEventScreen } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation, type Subscription } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { ProductDetailContent } from './ProductDetailContent';
import { ProductDetailFailure } from './ProductDetailFailure';
import { ProductDetailShimmer } from './ProductDetailShimmer';
import { type ProductDetailParams, ProductDetailStore } from './ProductDetailStore';

const sendAnalyticsHandleCart = () =>
  Container.get(AnalyticsService).sendEvent(ANALYTICS_STRINGS.CART.CLICK, {
    cart_click_origin: 'ProductDetailPage_cart_icon',
  });

function ProductDetailScreen({ store }: { store: ProductDetailStore }) {
  const { product, failure, showSearchInput, hasActivationFailed } = useContainer(store, state => state);
  return (
    <Root bgColor>
      <HeaderSearch enableBackButton showSearch={showSearchInput} onPressCart={sendAnalyticsHandleCart} />
      {product && <SendEventScreen eventScreen={`/product/${product.sku}`} />}
      {product && <ProductDetailContent store={store} product={product} />}
      {!product && failure && <ProductDetailFailure failure={failure} onRetry={store.productQuery} />}
      {!product && !failure && <ProductDetailShimmer />}
      <ProductDetailBenviraError
        open={hasActivationFailed}
        onClickPrimary={() => {
          AnalyticsSendModalErrorAtivarBeneficioOnPDP();
          store.leaveActivationFailure();
        }}
      />
    </Root>
  );
}

const namesOf = ({ sku, skuString, ean }: ProductDetailParams = {}) => [sku, skuString, ean].join();

/** One product of the catalogue, by its SKU or its bar code. */
export class ProductDetailPage extends AppPageComponent<PageProps<ProductDetailParams>> {
  private store = new ProductDetailStore(this.props.route.params ?? {});
  private visits?: Subscription;

  override componentDidMount() {
    this.visits = Navigation.events().bindComponent(this);
    void this.store.open();
  }

  override componentDidUpdate({ route }: PageProps<ProductDetailParams>) {
    const { params = {} } = this.props.route;
    if (namesOf(params) === namesOf(route.params) || this.store.shows(params)) return;
    // The page was opened again for another product.
    this.store.handleLeave();
    this.store = new ProductDetailStore(params);
    this.store.handleVisit();
    void this.store.open();
    this.forceUpdate();
  }

  override componentWillUnmount() {
    this.visits?.remove();
    this.store.handleLeave();
  }

  override componentDidAppear() {
    this.store.handleVisit();
  }

  override componentDidDisappear() {
    this.store.handleLeave();
  }

  override render() {
    return <ProductDetailScreen key={namesOf(this.store.params)} store={this.store} />;
  }
}
