import { useEffect } from 'react';
import { View } from 'react-native';
import { later } from '~/app/components/later';
import { VSeparator } from '~/app/components/layout';
import { useContainer } from '~/app/core/StateContainer';
import { catalogueParts } from '../CatalogueParts';
import { idOf, isSellable, type Product } from '../Product';
import { findShownPrice, type PriceContext } from './findShownPrice';
import { PriceNotSellable } from './PriceNotSellable';
import { CurrentPrice, PriceDiscount, PriceLmpm } from './PriceParts';

// Few products need it, and no first screen does.
const PriceCheckAvailability = later(
  () => import('./PriceCheckAvailability').then(module => module.PriceCheckAvailability),
  <View style={{ height: 80 }} />,
);

interface PriceComponentProps extends PriceContext {
  product: Product;
  hidePrice?: boolean;
  screenName?: string;
}

function PricePending({ load }: { load: () => void }) {
  useEffect(load, [load]);
  return <View style={{ height: 80 }} />;
}

/** What a card says about the price: the price, the one before, or that the product can't be had. */
export function PriceComponent({ product, hidePrice, screenName, ...context }: PriceComponentProps) {
  const availability = useContainer(catalogueParts, state => state.availability);
  const loadAvailability = useContainer(catalogueParts, state => state.loadAvailability);
  const shown = findShownPrice(product, context);

  if (availability.isProductEligible(product)) {
    return <PriceCheckAvailability key={idOf(product)} product={product} />;
  }
  if (loadAvailability && !isSellable(product)) return <PricePending load={loadAvailability} />;
  if (!shown || !isSellable(product)) {
    // Lists use their rows again: a request for one product must not show with the next.
    return <PriceNotSellable key={idOf(product)} product={product} screenName={screenName} />;
  }
  const { price, oldPrice, qty } = shown;
  if (qty) return <PriceLmpm qty={qty} price={price} />;
  return (
    <>
      {!product.oldPrice && <VSeparator />}
      {oldPrice && !hidePrice && <PriceDiscount oldPrice={oldPrice} />}
      <CurrentPrice price={price} />
    </>
  );
}
