import { useEffect } from 'react';
import { View } from 'react-native';
import { later } from '~/app/components/later';
import { VSeparator } from '~/app/components/layout';
import { useContainer } from '~/app/core/StateContainer';
import { catalogueParts } from '../CatalogueParts';
import { idOf, isSellable, type Product } from '../Product';
import { PriceNotSellable } from './PriceNotSellable';
import { CurrentPrice, PriceDiscount, PriceLmpm } from './PriceParts';

// Few products need it, and no first screen does.
const PriceCheckAvailability = later(
  () => import('./PriceCheckAvailability').then(module => module.PriceCheckAvailability),
  <View style={{ height: 80 }} />,
);

interface PriceComponentProps {
  product: Product;
  /** The price of the product's laboratory programme may stand in place of its own. */
  isShowPbmPrice?: boolean;
  /** The product stands in a personalised offer, where the price from a quantity on doesn't hold. */
  isZivo?: boolean;
  hidePrice?: boolean;
  screenName?: string;
}

function PricePending({ load }: { load: () => void }) {
  useEffect(load, [load]);
  return <View style={{ height: 80 }} />;
}

const hasDiscount = ({ lmpm, pbm, savingPercentage }: Product) =>
  Boolean((lmpm?.savingPercentage ?? pbm?.savingPercentage ?? savingPercentage)?.value);

/** What a card says about the price: the price, the one before, or that the product can't be had. */
export function PriceComponent({ product, isZivo, hidePrice, screenName, ...props }: PriceComponentProps) {
  const availability = useContainer(catalogueParts, state => state.availability);
  const loadAvailability = useContainer(catalogueParts, state => state.loadAvailability);
  const { price, oldPrice, lmpm, pbm } = product;
  const struckPrice = oldPrice && !hidePrice && hasDiscount(product) && (
    <PriceDiscount oldPrice={oldPrice.label} />
  );

  if (availability.isProductEligible(product)) {
    return <PriceCheckAvailability key={idOf(product)} product={product} />;
  }
  if (loadAvailability && !isSellable(product)) return <PricePending load={loadAvailability} />;
  if (!price || !isSellable(product)) {
    // Lists use their rows again: a request for one product must not show with the next.
    return <PriceNotSellable key={idOf(product)} product={product} screenName={screenName} />;
  }
  if (props.isShowPbmPrice && pbm?.minPrice.value) {
    return (
      <>
        {oldPrice ? struckPrice : <VSeparator />}
        <CurrentPrice price={pbm.minPrice.label} />
      </>
    );
  }
  if (lmpm && !isZivo) return <PriceLmpm qty={lmpm.qty} price={lmpm.price.label} />;
  return (
    <>
      {oldPrice ? struckPrice : <VSeparator />}
      <CurrentPrice price={price.label} />
    </>
  );
}
