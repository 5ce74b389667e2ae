import { AccessAvailabilityProvider } from '~/app/cart/shared';
import { InfoMessageCard } from '~/app/components/info-message-card';
import { VBox, VSeparator } from '~/app/components/layout';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { PbmDiscountCard } from '~/app/laboratory/shared';
import { isControlledMedicine } from '~/app/prescription';
import { BenefitList } from '../benefit/BenefitList';
import { hasBenefitList } from '../benefit/benefitOffers';
import { PriceOptionsList } from '../buy-box/PriceOptionsList';
import { SubscriptionOffer } from '../buy-box/SubscriptionOffer';
import { isForSale, type ProductDetail } from '../ProductDetail';
import { PriceOptionsProvider } from '../price/PriceOptionsProvider';
import { ProductPrice } from '../price/ProductPrice';
import type { Standing } from '../region';
import { CheckAvailability } from '../shipping/CheckAvailability';
import type { ProductDetailStore } from './ProductDetailStore';

/** In the older layout the bar at the foot sells. */
function OlderOffers({ store, product }: Pick<PurchaseProps, 'store' | 'product'>) {
  const benefit = useContainer(store, state => state.benefit);
  const quantity = useContainer(store, state => state.qtdCart);
  const subscription = <SubscriptionOffer product={product} />;
  return (
    <>
      <PbmDiscountCard
        product={product}
        productQty={quantity}
        screenName="/produto"
        onDiscountChange={store.handleActivatePbmDiscount}
        onDoubt={store.productQuery}
      />
      {hasBenefitList(product, benefit) ? (
        <BenefitList benefit={benefit} onSelectBenviraDiscount={store.selectBenefit}>
          {subscription}
        </BenefitList>
      ) : (
        subscription
      )}
    </>
  );
}

interface PurchaseProps {
  store: ProductDetailStore;
  product: ProductDetail;
  standing: Standing;
}

/** Where the page sells: the ways to buy, or what has to be known first, or why there are none. */
export function Purchase({ store, product, standing }: PurchaseProps) {
  const isNew = useContainer(PriceOptionsProvider, state => state.enableNewPriceOption);
  const region = Container.get(AccessAvailabilityProvider);
  const isEligible = useContainer(region, () => region.isProductEligible(product));
  const { onlyInStores, onlyInStoresByPrescription } = Localized.strings.productDetail;
  if (!isForSale(product)) {
    return (
      <VBox bgColor>
        <VSeparator />
        <ProductPrice noGutter product={product} screenName="/produto" />
        <VSeparator small />
        <InfoMessageCard text={isControlledMedicine(product) ? onlyInStoresByPrescription : onlyInStores} />
        <VSeparator />
      </VBox>
    );
  }
  if (standing === 'available') {
    return isNew ? (
      <PriceOptionsList store={store} product={product} />
    ) : (
      <OlderOffers store={store} product={product} />
    );
  }
  if (standing !== 'asking' && !isEligible) return null;
  return <CheckAvailability standing={standing} handleReload={store.handleReload} />;
}
