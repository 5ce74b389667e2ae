import { Button, Icon, TextField } from '@zq-bc/design-system';
import { useTask } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { AddToCart } from '~/app/cart/shared';
import { Discount } from '~/app/catalogue/shared';
import { Image } from '~/app/components/image';
import { VSeparator } from '~/app/components/layout';
import { CartItemQtySelectField } from '~/app/components/quantity-field';
import { Touchable } from '~/app/components/touchable';
import { Body } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled, ThemeFlavor, useTheme } from '~/app/core/theme';
import { PbmProvider } from '~/app/laboratory';
import {
  DiscountDialogs,
  DiscountSteps,
  PbmDiscountInfo,
  PbmModalDiscountRules,
  PbmPricePointsText,
} from '~/app/laboratory/shared';
import { needsPurchaseSteps } from '~/app/prescription';
import { CardUPloadPrescription, ControlledMedModal } from '~/app/prescription/shared';
import { isForSale, isPrescriptionSentOutside, type ProductDetail } from '../ProductDetail';
import type { ProductDetailStore } from '../page/ProductDetailStore';
import { PriceOptionsProvider } from '../price/PriceOptionsProvider';
import { ProductPrice } from '../price/ProductPrice';
import { productEvents } from '../productEvents';
import { isAccessAvailabilityProduct } from '../region';
import { BuyButtonPlace } from './BuyButtonPlace';
import { OtherBuyContainer, OtherBuySubTitle, ProductDetailFooterStyled } from './buyBoxStyled';
import { goToCart } from './cartMessage';

interface PbmComponentThemedProps {
  store: ProductDetailStore;
  product: ProductDetail;
  /** The price without the discount stands elsewhere on the page. */
  isAlone?: boolean;
}

const screenName = '/produto';
const LOGO = { width: 80, height: 48 };

/** Puts units of the page's product into the cart, at the price that it has by then. */
async function add(store: ProductDetailStore, qty: number): Promise<void> {
  const { product } = store.state;
  if (!product) return;
  const { sku, skuString, nrp } = product;
  // The programme has been asked already.
  const control = new AddToCart({
    product: { ...product, pbm: null },
    screenName,
    onLinkTapFlashMessage: goToCart,
  });
  const accessAvailability = isAccessAvailabilityProduct(product);
  await control.handleAddProducts([{ sku, skuString, nrp, qty, accessAvailability }]);
}

async function buy(store: ProductDetailStore, qty: number): Promise<void> {
  if (store.state.product) productEvents.addedToCart(store.state.product, qty, true);
  await add(store, qty);
}

/** How the discount is bought: the steps to it, with the purchase at their end. */
function usePurchase(store: ProductDetailStore, product: ProductDetail) {
  const [quantity, setQuantity] = useState(1);
  /** A controlled medicine is asked about before it is bought. */
  const [pending, setPending] = useState<() => Promise<void>>();
  const confirm = async (purchase: () => Promise<void>) => {
    if (needsPurchaseSteps(product)) setPending(() => purchase);
    else await purchase();
  };
  const owner = {
    product,
    quantity,
    screenName,
    onChange: store.handleActivatePbmDiscount,
    onDoubt: store.productQuery,
    during: (work: () => Promise<unknown>) => Container.get(PriceOptionsProvider).during('PBM', work),
    buy: () => confirm(() => buy(store, quantity)),
    add: () => confirm(() => add(store, quantity)),
  };
  const [steps] = useState(() => new DiscountSteps(owner));
  useEffect(() => steps.follow(owner));
  useEffect(() => steps.open(), [steps]);
  return { steps, quantity, setQuantity, confirm, pending, endPending: () => setPending(undefined) };
}

interface QuantityProps {
  value: number;
  max: number;
  disabled: boolean;
  onChange: (quantity: number) => void;
}

const Quantity = ({ value, max, disabled, onChange }: QuantityProps) => (
  <CartItemQtySelectField
    isShort
    testID="qty-stepper"
    accessibilityLabel={Localized.strings.general.quantity}
    shouldAllowQtyChange={async quantity => quantity > 0}
    onValueChange={onChange}
    {...{ value, max, disabled }}
  />
);

/** Buys at the laboratory's price, once its programme has what it asks for; or without it. */
export function PbmComponentThemed({ store, product, isAlone }: PbmComponentThemedProps) {
  const { ownOffers } = Localized.strings.productDetail.pbm;
  const ownOffer = useTheme().theme === ThemeFlavor.CALMITOV ? ownOffers.calmitov : ownOffers.calmiquor;
  const benefits = Container.get(BenviraProvider);
  const cardName = useContainer(benefits, () =>
    benefits.canShowBenviraTag(product) ? benefits.getActiveBenefitInfo().companyName : undefined,
  );
  const options = Container.get(PriceOptionsProvider);
  const isOptionBusy = useContainer(options, () => options.optionIsLoaging('PBM'));
  const isDisabled = useContainer(options, () => options.optionIsDisabled('PBM'));
  const isAsking = useContainer(PbmProvider, state => state.isLoading);
  const showsPoints = useContainer(PbmProvider, state => state.showPbmPoints);
  const { steps, quantity, setQuantity, confirm, pending, endPending } = usePurchase(store, product);
  const { identifier, isIdentifierMissing, isRemoving, offersSite } = useContainer(steps, state => state);
  const [plainQuantity, setPlainQuantity] = useState(1);
  const [loadingOtherBuy, start] = useTask();
  const [shown, setShown] = useState<'info' | 'rules'>();

  const { pbm, discountRulesPbm, maxQty, sku } = product;
  if (!pbm || !isForSale(product)) return null;
  const { productDetail, components, pbm: texts } = Localized.strings;
  const isBusy = isOptionBusy || isAsking;
  const hasPoints = showsPoints && (pbm.pbmPoints ?? 0) > 0;

  const handleQtyChange = (choose: (chosen: number) => void) => (chosen: number) => {
    choose(chosen);
    // The page's freight is for as many.
    store.setQuantity(chosen);
  };
  const buyPlain = async () => {
    Container.get(PbmProvider).setState({ isPbmAppliedFromOtherOptions: true });
    await options.during('PBM', () => confirm(() => buy(store, plainQuantity)));
  };
  return (
    <ProductDetailFooterStyled>
      <WrapperFlex>
        <Image source={pbm.logo} style={LOGO} contentFit="contain" accessibilityLabel={pbm.name} />
        <TouchIcon
          accessibilityRole="button"
          accessibilityLabel={Localized.strings.productDetail.pbm.help}
          onPress={() => setShown('info')}
        >
          <Icon symbol="zqicon-help-circle" size="medium" />
        </TouchIcon>
      </WrapperFlex>
      <ProductPriceContainer>
        <ProductPriceView>
          <ProductPrice noGutter product={product} screenName={screenName} />
          {hasPoints && (
            <>
              <VSeparator height={4} />
              <PbmPricePointsText>
                {Localized.strings.productDetail.pbm.points(pbm.pbmPoints, pbm.name)}
              </PbmPricePointsText>
            </>
          )}
        </ProductPriceView>
        <Quantity
          value={quantity}
          max={maxQty}
          disabled={isBusy || isDisabled}
          onChange={handleQtyChange(setQuantity)}
        />
      </ProductPriceContainer>
      <VSeparator small />
      {!pbm.isApplied && (
        <>
          <TextField
            fullWidth
            keyboardType="numeric"
            label={Localized.strings.productDetail.pbm.label}
            error={isIdentifierMissing}
            errorMessage={Localized.strings.productDetail.pbm.required}
            value={identifier}
            disabled={isBusy}
            onChangeText={steps.setIdentifier}
          />
          <VSeparator />
        </>
      )}
      <ApplyDiscountFormSectionStyled>
        {!offersSite && (
          <BuyButtonPlace>
            <Button
              fullWidth
              styleType="conversion"
              label={Localized.strings.productDetail.pbm.buy}
              loading={isOptionBusy && !loadingOtherBuy}
              disabled={loadingOtherBuy || isDisabled || isRemoving}
              onPress={() => void steps.buyWithDiscount(pbm.isApplied)}
            />
          </BuyButtonPlace>
        )}
        {pbm.isApplied && (
          <Button
            fullWidth
            styleType="conversion-ghost"
            label={productDetail.removeDiscount}
            loading={isRemoving}
            disabled={isBusy}
            onPress={() => void steps.deactivatePbm()}
          />
        )}
        {offersSite && (
          <>
            <Body type="callToAction">{texts.externalSignup}</Body>
            <Button
              fullWidth
              size="small"
              styleType="secondary"
              label={Localized.strings.pbm.discountCard.signUpOnSite}
              onPress={steps.openSite}
            />
          </>
        )}
        {Boolean(discountRulesPbm?.length) && (
          <Button
            fullWidth
            size="small"
            styleType="ghost"
            label={components.discountCardPbm.seeAllDiscounts}
            onPress={() => setShown('rules')}
          />
        )}
      </ApplyDiscountFormSectionStyled>
      {!pbm.isApplied && !isAlone && (
        <>
          <VSeparator height={33} />
          <OtherBuySubTitle role="heading">{productDetail.otherBuyOptionsTitle}</OtherBuySubTitle>
          <VSeparator height={17} />
          <OtherBuyContainer>
            <Discount.DSBadge text={cardName ?? ownOffer} iconName="zqicon-tag-percentage" />
            <VSeparator small />
            <ProductPriceContainer>
              <ProductPriceView>
                <ProductPrice noGutter isOtherBuyOption product={product} screenName={screenName} />
              </ProductPriceView>
              <Quantity
                value={plainQuantity}
                max={maxQty}
                disabled={isBusy || isDisabled}
                onChange={handleQtyChange(setPlainQuantity)}
              />
            </ProductPriceContainer>
            <VSeparator small />
            <BuyButtonPlace>
              <Button
                fullWidth
                styleType="conversion"
                label={productDetail.buyCart}
                loading={loadingOtherBuy}
                disabled={isDisabled || (isBusy && !loadingOtherBuy)}
                onPress={() => void start(buyPlain)}
              />
            </BuyButtonPlace>
          </OtherBuyContainer>
        </>
      )}
      {isPrescriptionSentOutside(product) && <CardUPloadPrescription skuProduct={sku} />}
      <VSeparator small />
      <DiscountDialogs steps={steps} />
      <PbmDiscountInfo isVisible={shown === 'info'} onClose={() => setShown(undefined)} />
      <PbmModalDiscountRules
        isVisible={shown === 'rules'}
        data={discountRulesPbm}
        onCloseTap={() => setShown(undefined)}
      />
      <ControlledMedModal
        isVisible={pending !== undefined}
        sku={sku}
        addToCart={() => options.during('PBM', async () => pending?.())}
        dismissModal={endPending}
      />
    </ProductDetailFooterStyled>
  );
}

const WrapperFlex = styled(View)({
  minHeight: 48,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
});
const TouchIcon = styled(Touchable)({
  width: 44,
  height: 44,
  alignItems: 'center',
  justifyContent: 'center',
});
const ProductPriceContainer = styled(View)({
  width: '100%',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 8,
});
const ProductPriceView = styled(View)({ flexShrink: 1, maxWidth: 228 });
const ApplyDiscountFormSectionStyled = styled(View)({ alignSelf: 'stretch', gap: 8 });
