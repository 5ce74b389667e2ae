import { type ComponentRef, useRef, useState } from 'react';
import { View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { AddCartComplete } from '~/app/cart/shared';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { Spared } from '~/app/components/lazy-section';
import { Spinner } from '~/app/components/spinner';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { CartProvider, findCartItem } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { needsPurchaseSteps } from '~/app/prescription';
import { CardUPloadPrescription, ControlledMedModal } from '~/app/prescription/shared';
import { presentBenefit } from '../benefit/presentBenefit';
import { isPrescriptionSentOutside, type ProductDetail } from '../ProductDetail';
import type { ProductDetailStore } from '../page/ProductDetailStore';
import type { IDynamicPriceOptionsContent } from '../price/dynamicPriceOptions';
import { PriceOptionsProvider } from '../price/PriceOptionsProvider';
import { ProductPrice } from '../price/ProductPrice';
import { productEvents } from '../productEvents';
import { isAccessAvailabilityProduct } from '../region';
import { BuyButtonPlace } from './BuyButtonPlace';
import { goToCart } from './cartMessage';

interface BuyControlsProps {
  store: ProductDetailStore;
  product: ProductDetail;
  /** The way of buying that these controls stand for. */
  option: IDynamicPriceOptionsContent;
  /** Height of a fixed footer that messages must stay clear of. */
  footerHeight?: number;
}

/** The price, how many, and the button that puts them into the cart. */
export function BuyControls({ store, product, option, footerHeight }: BuyControlsProps) {
  const options = Container.get(PriceOptionsProvider);
  const isBusy = useContainer(options, () => options.optionIsLoaging(option));
  const isActivating = useContainer(options, () => options.optionIsLoaging('BENVIRA'));
  const isDisabled = useContainer(options, () => options.optionIsDisabled(option));
  const hasActiveCard = useContainer(BenviraProvider, state => state.activeCard !== null);
  const quantity = useContainer(store, state => state.qtdCart);
  const benefit = useContainer(store, state => state.benefit);
  const cartQty = useContainer(
    CartProvider,
    ({ simpleProductList }) => findCartItem(simpleProductList, product)?.qty ?? 0,
  );
  const [isModalVisible, setModalVisible] = useState(false);
  const control = useRef<ComponentRef<typeof AddCartComplete>>(null);

  const offer = presentBenefit(product, benefit, hasActiveCard);
  // The list of benefits has told the saving already.
  const discount = option === 'BENVIRA' ? '' : offer.discount;
  const { sku, skuString, nrp } = product;
  const { buttons } = Localized.strings.benvira;

  const buy = async () => {
    await control.current?.settled();
    const { qtdCart: qty } = store.state;
    productEvents.addedToCart(product, qty, footerHeight === undefined);
    const accessAvailability = isAccessAvailabilityProduct(product);
    await control.current?.handleAddProducts([{ sku, skuString, nrp, qty, accessAvailability }]);
  };
  const addToCart = () => options.during(option, buy);
  const handleAddToCart = () => {
    if (needsPurchaseSteps(product)) setModalVisible(true);
    else void addToCart();
  };
  const handleActiveteBenefit = async () => {
    const isActive = await store.handleActivateBenefit();
    // In the list of ways to buy, the only benefit is activated and used in one go.
    if (isActive && option === 'BENVIRA' && benefit.listDiscounts.length === 1) handleAddToCart();
  };

  if (benefit.loading) {
    return (
      <BuyButtonPlace>
        <FooterLoading>
          <Spinner />
        </FooterLoading>
      </BuyButtonPlace>
    );
  }
  return (
    <>
      <PriceAndQuantity isColumn={Boolean(discount)}>
        <PriceCell>
          <Spared>
            <ProductPrice
              noGutter
              product={discount ? { ...offer.product, savingPercentage: null } : offer.product}
              // A kit's price holds for all that will be in the cart.
              cartQty={cartQty + quantity}
              discount={discount}
              showDiscount={Boolean(discount)}
              screenName="/produto"
            />
          </Spared>
        </PriceCell>
        <AddCartCompleteContainer role="group" aria-label={Localized.strings.productDetail.quantity}>
          <AddCartComplete
            ref={control}
            noGutter
            showStepper
            maxPdp
            minPdp
            product={offer.product}
            qtyCart={quantity}
            onUpdateToCart={({ currentQty }) => store.setQuantity(currentQty)}
            pageOrigin={ANALYTICS_STRINGS.BUY.PRODUCT.DETAIL.OPEN_SCREEN}
            screenName="/produto"
            fixedFooterHeight={footerHeight}
            handleUpdateProduct={answer => {
              // A discount that was refused leaves no price here that holds.
              if (answer?.product) store.handleActivatePbmDiscount(answer);
              else void store.productQuery();
            }}
            onLinkTapFlashMessage={goToCart}
          />
        </AddCartCompleteContainer>
      </PriceAndQuantity>
      <VSeparator height={12} />
      {isPrescriptionSentOutside(product) && <CardUPloadPrescription skuProduct={sku} />}
      <BuyButtonPlace>
        {offer.showActivate ? (
          <Button.NewSecondary
            expanded
            text={buttons.activateBenefit}
            loading={isActivating}
            disabled={isDisabled}
            onTap={() => void handleActiveteBenefit()}
          />
        ) : (
          <Button.NewSecondary
            expanded
            text={Localized.strings.productDetail.buyCart}
            loading={isBusy}
            disabled={isDisabled}
            onTap={handleAddToCart}
            {...addTestId(Localized.strings.automationTestId.buyButton)}
          />
        )}
      </BuyButtonPlace>
      <ControlledMedModal
        isVisible={isModalVisible}
        sku={sku}
        addToCart={addToCart}
        dismissModal={() => setModalVisible(false)}
      />
    </>
  );
}

/** A price that leaves no room beside it has the quantity below it, rather than break within its number. */
const PriceAndQuantity = styled(View)<{ isColumn: boolean }>(({ spacing }, { isColumn }) =>
  isColumn ? {} : { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.small },
);

const PriceCell = styled(View)({ flexGrow: 1, maxWidth: '100%', justifyContent: 'center' });

/** As high as the controls that come. */
const FooterLoading = styled(View)({ minHeight: 108, justifyContent: 'center' });

const AddCartCompleteContainer = styled(View)({ width: 144 });
