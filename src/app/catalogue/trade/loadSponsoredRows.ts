import { generateNewCorrelator } from '~/app/components/native-ad';
import { Container } from '~/app/core/container';
import { PriceProvider } from '~/app/core/region';
import { requestAd } from '~/platform/ads';
import type { Product } from '../Product';
import { ProductProvider } from '../ProductProvider';
import { type TradeSlot, templateOf } from './tradeSlots';
import { sponsoredProductAd } from './useAdvertisedProduct';

/** A place in a list that an advertiser pays for, with the product that stands there. */
export interface SponsoredRow extends TradeSlot {
  isSponsored: true;
  product: Product;
  /** Whose prices it has. */
  priceKey: string;
}

/** Fills advertised places with their products. Places that nobody pays for are left out. */
export async function loadSponsoredRows(
  slots: readonly TradeSlot[],
  targeting: Record<string, string>,
): Promise<SponsoredRow[]> {
  const correlator = generateNewCorrelator();
  const findSku = async (place: TradeSlot) => {
    const request = { slot: place.slot, templateId: templateOf(place), targeting, correlator };
    const ad = await requestAd(request, sponsoredProductAd).catch(() => undefined);
    return Number(ad?.sku);
  };
  const skus = await Promise.all(slots.map(findSku));
  const priceKey = Container.get(PriceProvider).getPriceKey();
  const products = await Container.get(ProductProvider).getProducts(skus);
  return slots.flatMap((place, index) => {
    const product = products.find(({ sku }) => sku === skus[index]);
    return product ? { ...place, isSponsored: true, product, priceKey } : [];
  });
}
