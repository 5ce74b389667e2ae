import { useEffect, useState } from 'react';
import { TradeProvider, type TradeSlot } from '~/app/catalogue/shared';
import { analyticsAddEvents, BannerGoogleSection } from '~/app/components/ad-banner';
import { Shimmer } from '~/app/components/shimmer';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { BannerPlaceholder, SnapCarousel } from './SnapCarousel';
import { slotPosition } from './slotPosition';

const target = { banner: 'admanager_slot_buypage_hero' };
const card = { marginHorizontal: 4, borderRadius: 4, overflow: 'hidden' } as const;

function reportOpening(slot: TradeSlot): void {
  analyticsAddEvents({ eventName: 'select_content', items: [slot], target, screenName: '/compra' });
  Container.get(AnalyticsService).sendEvent(ANALYTICS_STRINGS.BUY.BANNER_CLICK, {
    cart_click_origin: 'buy_page',
  });
}

/** The hero banners of the ad server. One without an ad leaves the row. */
export function AdBannerCarouselDots() {
  const [slots, setSlots] = useState<readonly TradeSlot[]>();

  useEffect(() => {
    void Container.get(TradeProvider)
      .findAllBannerHero()
      .then(found => {
        const sorted = [...found].sort((one, other) => slotPosition(one.slot) - slotPosition(other.slot));
        analyticsAddEvents({ eventName: 'view_item_list', items: sorted, target, screenName: '/compra' });
        setSlots(sorted);
      });
  }, []);

  if (!slots) return <AdBannerCarouselShimmer />;
  if (slots.length === 0) return null;
  return (
    <SnapCarousel
      items={slots}
      keyOf={({ id, name }) => id || name}
      accessibilityLabel="Destaques"
      renderCard={(slot, isNear) =>
        isNear ? (
          <BannerGoogleSection
            keepsPlace
            adSize={slot.sizes?.[0]}
            adUnitID={slot.slot}
            type={slot.type}
            targeting={target}
            containerStyle={card}
            onAdOpened={() => reportOpening(slot)}
            onAdFailedToLoad={() => setSlots(held => held?.filter(other => other.slot !== slot.slot))}
          />
        ) : (
          <BannerPlaceholder {...addTestId(`banner_placeholder_${slot.id}`)} />
        )
      }
    />
  );
}

const AdBannerCarouselShimmer = () => (
  <Shimmer style={{ flexDirection: 'row', gap: 8, overflow: 'hidden', padding: 16, height: 242 }}>
    <Shimmer.Box width={300} height={200} />
    <Shimmer.Box width={300} height={200} />
  </Shimmer>
);
