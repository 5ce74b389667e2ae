import { useEffect, useState } from 'react';
import { LazySection } from '~/app/components/lazy-section';
import { generateNewCorrelator } from '~/app/components/native-ad';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import type { Product } from '../Product';
import { HorizontalCarousel } from '../showcase';
import { CustomTargetingType, SearchSponsoredProduct } from './SearchSponsoredProduct';
import { TradeProvider } from './TradeProvider';

const ROW_HEIGHT = 465;

interface SponsoredProductPDPProps {
  /** The product on whose page the advertised ones stand. */
  sku: number | string;
  screenName: string;
  onProductTap: (product: Product, index?: number) => void;
}

/** Advertised products on the page of another one. */
export function SponsoredProductPDP({ sku, screenName, onProductTap }: SponsoredProductPDPProps) {
  const slots = useContainer(TradeProvider, state => state.sponsoredProductsPDP);
  const [isOn] = useState(() => Container.get(TradeProvider).getFlagsFeaturedSponsoredProductPDP()[0]);
  const [correlator] = useState(generateNewCorrelator);
  const [hasAd, setHasAd] = useState(false);

  useEffect(() => {
    if (isOn) void Container.get(TradeProvider).findSponsoredProductPDP();
  }, [isOn]);

  if (!isOn) return null;
  return (
    <LazySection height={ROW_HEIGHT}>
      <HorizontalCarousel
        title={hasAd ? { text: Localized.strings.productDetail.sponsored } : undefined}
        data={slots}
        // Keyboards reach the row through its cards, and until then as a whole.
        tabIndex={hasAd ? undefined : 0}
        renderItem={({ item, index }) => (
          <SearchSponsoredProduct
            slot={item.slot}
            type={item.type}
            term={String(sku)}
            sku={String(sku)}
            customTargetingType={CustomTargetingType.SKU}
            correlatorGroup={correlator}
            screenName={`${screenName}/produtos_patrocinado`}
            index={index}
            stepperWidth={128}
            shadow
            hasProductMargin
            onAdLoaded={() => setHasAd(true)}
            onTap={onProductTap}
          />
        )}
      />
    </LazySection>
  );
}
