import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { NativeAd, Triggerable } from '~/app/components/native-ad';
import { Container } from '~/app/core/container';
import { Localized } from '~/app/core/texts';
import { TradeProvider, type TradeSlot } from '../trade';
import { BrandItem } from './BrandItem';
import { FilterCarousel } from './FilterCarousel';

interface BrandAd {
  brandId: number | string;
  brandName: string;
  logo: { uri: string };
}

interface BrandCarouselProps {
  categoryId: number | string;
  /** The brands among the results; only their ads are shown. */
  brands: readonly { id: string }[];
  onBrandTap: (brandId: string, brandName: string) => void;
}

/** The brand places of a category; none while the placement is switched off. */
function useBrandSlots(categoryId: number | string): readonly TradeSlot[] {
  const [slots, setSlots] = useState<readonly TradeSlot[]>([]);
  useEffect(() => {
    let current = true;
    const load = async () => {
      const trade = Container.get(TradeProvider);
      const [isOn] = await trade.getFlagsFeaturedBrands();
      const found = isOn ? await trade.findBannerFeaturedBrandByCategory(categoryId) : [];
      if (current) setSlots(trade.sortListByName(found));
    };
    void load();
    return () => {
      current = false;
    };
  }, [categoryId]);
  return slots;
}

/** Logos of brands that pay for a place above a category's products. */
export function BrandCarouselByCategory({ categoryId, brands, onBrandTap }: BrandCarouselProps) {
  const slots = useBrandSlots(categoryId);
  const [hasAd, setHasAd] = useState(false);
  if (slots.length === 0 || brands.length === 0) return null;
  return (
    <FilterCarousel title={Localized.strings.searchResult.featuredBrands} hide={!hasAd}>
      {slots.map(({ id, slot, type }) => (
        <NativeAd<BrandAd>
          key={id}
          slot={slot}
          templateId={type ?? ''}
          onAdLoaded={ad => brands.some(brand => brand.id === String(ad.brandId)) && setHasAd(true)}
          onAdCustomClick={({ brandId, brandName }) => onBrandTap(String(brandId), brandName)}
        >
          {({ brandId, brandName, logo }) =>
            brands.some(({ id: known }) => known === String(brandId)) && (
              <View>
                <BrandItem imageUri={logo.uri} brandId={String(brandId)} />
                <Triggerable accessibilityLabel={brandName} />
              </View>
            )
          }
        </NativeAd>
      ))}
    </FilterCarousel>
  );
}
