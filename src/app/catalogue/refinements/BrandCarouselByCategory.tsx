import { useState } from 'react';
import { View } from 'react-native';
import { NativeAd, Triggerable } from '~/app/components/native-ad';
import { Shimmer } from '~/app/components/shimmer';
import { Localized } from '~/app/core/texts';
import { filledText, or, record, text } from '~/platform/readers';
import type { TradeSlot } from '../trade';
import { BrandItem } from './BrandItem';
import { FilterCarousel } from './FilterCarousel';

const brandAd = record({ brandId: filledText, brandName: or(text, ''), logo: record({ uri: filledText }) });

interface BrandCarouselProps {
  /** The brand places of the category. */
  slots: readonly TradeSlot[];
  /** The brands among the results; only their ads are shown. */
  brands: readonly { id: string }[];
  onBrandTap: (brandId: string, brandName: string) => void;
}

/** Logos of brands that pay for a place above a category's products. Its room is kept while the ads load. */
export function BrandCarouselByCategory({ slots, brands, onBrandTap }: BrandCarouselProps) {
  const [hasAd, setHasAd] = useState(false);
  const [answers, setAnswers] = useState(0);
  const isLoading = !hasAd && answers < slots.length;
  if (slots.length === 0 || brands.length === 0) return null;

  const isListed = ({ brandId }: { brandId: string }) => brands.some(({ id }) => id === brandId);
  const countAnswer = () => setAnswers(count => count + 1);
  return (
    <FilterCarousel title={Localized.strings.searchResult.featuredBrands} hide={!hasAd && !isLoading}>
      {isLoading && <Shimmer.Box width={124} height={80} />}
      {slots.map(({ id, slot, type }) => (
        <NativeAd
          key={id}
          slot={slot}
          fields={brandAd}
          templateId={type ?? ''}
          onAdLoaded={ad => {
            if (isListed(ad)) setHasAd(true);
            countAnswer();
          }}
          onAdFailedToLoad={countAnswer}
          onAdCustomClick={({ brandId, brandName }) => onBrandTap(brandId, brandName)}
        >
          {ad =>
            isListed(ad) && (
              <View>
                <BrandItem imageUri={ad.logo.uri} brandId={ad.brandId} />
                <Triggerable accessibilityLabel={ad.brandName} />
              </View>
            )
          }
        </NativeAd>
      ))}
    </FilterCarousel>
  );
}
