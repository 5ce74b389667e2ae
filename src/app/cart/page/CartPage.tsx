import { Announced, BRAND_TOKENS, KeyboardArea } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { InfoMessageCard } from '~/app/components/info-message-card';
import { Root, VBox, VSeparator } from '~/app/components/layout';
import { LazyScrollView } from '~/app/components/lazy-section';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Toast } from '~/app/components/toast';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { DeliveryType } from '~/app/core/enums';
import { getCartTotalPrice } from '~/app/core/format';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import { type PageProps, useFocusEffect, useVisitEffect } from '~/app/core/page';
import { useRetryOnReturn } from '~/app/core/query';
import { isOn, RemoteConfigService } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { findWithoutPrescription, UploadPrescriptionProvider } from '~/app/prescription';
import { FeedbackMedControl } from '~/app/prescription/shared';
import { onReturnToApp } from '~/platform/appState';
import { AccessAvailabilityProvider } from '../region';
import { isDeliveryDisabled } from '../shipping';
import { CartPageProvider } from './CartPageProvider';
import { type CartProduct, codeOf } from './CartProduct';
import { CartShimmer } from './CartShimmer';
import { cartEvents } from './cartEvents';
import { CartQuotesProvider } from './freight/CartQuotesProvider';
import { CepCheck } from './freight/CepCheck';
import { handleCheckoutTap } from './handleCheckoutTap';
import { CartLinesProvider } from './products/CartLinesProvider';
import { ProductsSection } from './products/ProductsSection';
import { TotalWithSummaryFooter } from './summary/TotalWithSummaryFooter';

export interface CartParams {
  /** A link gives them to a customer who is about to send the product's prescription outside the app. */
  sku?: string;
  controlled?: string;
}

const openCategories = () => Navigation.navigate(TAB_BAR, { screen: 'CategoryPage' });

function openProduct(product: CartProduct): void {
  cartEvents.selectProductEvent(product);
  Navigation.push('ProductDetailPage', { sku: codeOf(product) });
}

/** What remote config says to customers whose medicines still need a prescription. */
function PrescriptionNotice() {
  const text = Container.get(RemoteConfigService).getString('red_targe_drugs_message');
  if (!text || !isOn('enable_red_targe_drugs_message')) return null;
  return (
    <VBox>
      <InfoMessageCard text={text} />
      <VSeparator small />
    </VBox>
  );
}

/** Whoever comes back to the app has sent the prescription. */
function usePrescriptionSentOutside({ sku, controlled }: CartParams): void {
  useEffect(() => {
    if (!sku || !controlled) return undefined;
    return onReturnToApp(() => Container.get(UploadPrescriptionProvider).saveUploadedPrescriptionSku(sku, 0));
  }, [sku, controlled]);
}

/** Tells whether the customer has said, of this cart or with an earlier medicine, that it shall come home, and it can. */
function useIsForHome(): () => boolean {
  const [earlier, setEarlier] = useState<DeliveryType>();
  // Read before the tap that needs it, so that nothing waits between that and where it leads.
  useVisitEffect(() => void Container.get(CartProvider).getInitialDeliveryType().then(setEarlier));
  return () => {
    const { deliveryAtHome } = Container.get(AccessAvailabilityProvider).state;
    return (deliveryAtHome || earlier === DeliveryType.receba_em_casa) && !isDeliveryDisabled();
  };
}

/** The customer's cart, by seller, with what it costs; or why there is nothing to show. */
export function CartPage({ route }: PageProps<'CartPage'>) {
  const page = Container.get(CartPageProvider);
  useEffect(() => {
    void page.open();
    return () => void page.leave();
  }, [page]);
  useFocusEffect(() => {
    void page.appear();
    return () => page.disappear();
  });
  usePrescriptionSentOutside(route.params ?? {});
  const { loadingFullScreen, showCouponZQfeedback } = useContainer(page, state => state);
  const cart = useContainer(CartProvider, state => state.cart);
  const isStale = useContainer(CartProvider, state => state.isCartStale);
  const hasFailed = useContainer(CartProvider, state => state.hasCartFailed);
  const isChanging = useContainer(CartLinesProvider, ({ changes }) => Object.keys(changes).length > 0);
  const isLoadingPrices = isChanging || isStale;
  const isInvalidZipCode = useContainer(CartQuotesProvider, state => state.isInvalidZipCode);
  const [bannerVisible, setBannerVisible] = useState(false);
  const products = cart?.products ?? [];
  /** What stands here holds no more. Otherwise it stays, also for who comes back without a connection. */
  const isOutdated = hasFailed && (isStale || products.length === 0);
  useRetryOnReturn(isOutdated && !loadingFullScreen && (() => page.load()));
  const lacksPrescription = useContainer(
    UploadPrescriptionProvider,
    () => findWithoutPrescription(products).length > 0,
  );

  const isForHome = useIsForHome();

  const goOn = () => {
    setBannerVisible(false);
    void handleCheckoutTap();
  };
  const checkPrescriptionProducts = () => {
    cartEvents.continued();
    // The reminder is for who picks up.
    if (lacksPrescription && !isForHome()) setBannerVisible(true);
    else goOn();
  };
  return (
    <Root bgColor>
      <KeyboardArea>
        <LoadingState
          loading={loadingFullScreen}
          error={isOutdated}
          data={products.length > 0 && !loadingFullScreen}
        >
          <LoadingState.Shimmer>
            <CartShimmer />
          </LoadingState.Shimmer>
          <LoadingState.ErrorPlaceholder>
            <Placeholder type={Placeholder.Type.Generic} onTap={() => void page.load()} />
          </LoadingState.ErrorPlaceholder>
          <LoadingState.EmptyState>
            <Announced text={Localized.strings.placeholder.emptyCart.title}>
              <View style={{ flex: 1 }}>
                <Placeholder type={Placeholder.Type.EmptyCart} onTap={openCategories} />
              </View>
            </Announced>
          </LoadingState.EmptyState>
          <View style={{ flex: 1 }}>
            <LazyScrollView keyboardShouldPersistTaps="handled">
              <CepCheck />
              <VSeparator small />
              {lacksPrescription && <PrescriptionNotice />}
              <ProductsSection
                onProductTap={openProduct}
                onProductUpdate={page.handleProductQtyChange}
                onProductRemove={page.handleProductRemove}
                hideFreightSection={isInvalidZipCode}
              />
            </LazyScrollView>
            {showCouponZQfeedback && (
              <Toast
                isVisible
                color={BRAND_TOKENS.colorFeedbackPositivePure}
                icon="icon.custom.checkCertificate"
                title={Localized.strings.coupon.couponActivatedSuccess}
                onClose={page.closeCouponFeedback}
              />
            )}
          </View>
          <TotalWithSummaryFooter
            cart={cart}
            total={getCartTotalPrice(cart, [], true).label}
            isLoadTotal={isLoadingPrices}
            loading={isLoadingPrices}
            buttonText={Localized.strings.general.continue}
            onTap={checkPrescriptionProducts}
          />
        </LoadingState>
      </KeyboardArea>
      <FeedbackMedControl visible={bannerVisible} onClose={goOn} />
    </Root>
  );
}

CartPage.prepare = () => Container.get(CartProvider).askAhead();
