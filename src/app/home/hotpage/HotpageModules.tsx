import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { Product } from '~/app/catalogue';
import {
  formatTargets,
  HorizontalCarousel,
  ProductItemVatro,
  TradeProvider,
  type TradeSlot,
} from '~/app/catalogue/shared';
import { BannerGoogleSection } from '~/app/components/ad-banner';
import { generateNewCorrelator } from '~/app/components/native-ad';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { BannerPlaceholder, SnapCarousel } from '../banners/SnapCarousel';

const openProduct = ({ sku, skuString }: Product) =>
  Navigation.showModal('ProductDetailPage', { sku, skuString });

interface ShowcaseModuleProps {
  title: string;
  products: readonly Product[];
}

export const ShowcaseModule = ({ title, products }: ShowcaseModuleProps) => (
  <HorizontalCarousel
    title={{ text: title }}
    data={products}
    renderItem={({ item, index }) => (
      <ProductItemVatro
        shadow
        hasProductMargin
        product={item}
        index={index}
        screenName="hotpage"
        onTap={openProduct}
      />
    )}
  />
);

interface SlotsProps {
  slots: readonly TradeSlot[];
}

interface SlotBannerProps {
  slot: TradeSlot;
  size: string;
  correlatorGroup?: string;
  isCard?: boolean;
  onAdFailedToLoad?: () => void;
}

const SlotBanner = ({ slot, size, isCard, ...props }: SlotBannerProps) => (
  <BannerGoogleSection
    isWide={!isCard}
    keepsPlace
    adSize={slot.sizes?.[0] ?? size}
    adUnitID={slot.slot}
    type={slot.format}
    targeting={formatTargets(slot)}
    lineItemId={TradeProvider.getLineItemId(slot)}
    containerStyle={isCard && { marginHorizontal: 4, borderRadius: 4, overflow: 'hidden' }}
    {...props}
  />
);

/** Large banners, one at a time. One without an ad leaves the row. */
export function BannerHeroModule({ slots }: SlotsProps) {
  const [shown, setShown] = useState(() => TradeProvider.sortSlotV2(slots));
  if (shown.length === 0) return null;
  return (
    <SnapCarousel
      items={shown}
      keyOf={({ id }) => id}
      renderCard={(slot, isNear) =>
        isNear ? (
          <SlotBanner
            isCard
            slot={slot}
            size="300x200"
            onAdFailedToLoad={() => setShown(held => held.filter(other => other.slot !== slot.slot))}
          />
        ) : (
          <BannerPlaceholder {...addTestId(`banner_placeholder_${slot.id}`)} />
        )
      }
    />
  );
}

/** Banners below one another. */
export function DuploBannerModule({ slots }: SlotsProps) {
  const [correlatorGroup] = useState(generateNewCorrelator);
  return (
    <View style={{ paddingHorizontal: 16 }}>
      {TradeProvider.sortSlotV2(slots).map(slot => (
        <SlotBanner key={slot.id} slot={slot} size="288x143" correlatorGroup={correlatorGroup} />
      ))}
    </View>
  );
}

/** Banners side by side. */
export function TripleBannerModule({ slots }: SlotsProps) {
  const [correlatorGroup] = useState(generateNewCorrelator);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: 12 }}
    >
      {TradeProvider.sortSlotV2(slots).map(slot => (
        <SlotBanner isCard key={slot.id} slot={slot} size="244x366" correlatorGroup={correlatorGroup} />
      ))}
    </ScrollView>
  );
}
