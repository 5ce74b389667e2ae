/*
 * Loads the hero slots, sorts them and shows each as an ad card in a SnapCarousel. The cards
 * report back: a loaded ad ends the waiting state, and a failed one is recorded and filtered out
 * of the row. Failures other than NoAdError are forgotten through useRetryOnReturn, which brings
 * their cards back to ask again.
 */
import { useState } from 'react';
import { TradeProvider, type TradeSlot } from '~/app/catalogue/shared';
import { BannerGoogleSection } from '~/app/components/ad-banner';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { useAsyncData, useRetryOnReturn } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { NoAdError } from '~/platform/ads';
import { buyEvents } from '../buyEvents';
import { HeroShimmer } from '../dynamic/HomeShimmer';
import { BannerPlaceholder, SnapCarousel } from './SnapCarousel';
import { slotPosition } from './slotPosition';

const target = { banner: 'admanager_slot_buypage_hero' };
const card = { marginHorizontal: 4, borderRadius: 4, overflow: 'hidden' } as const;

async function findSlots(): Promise<readonly TradeSlot[]> {
  const found = await Container.get(TradeProvider).findAllBannerHero();
  // Compares numbers, not text: paths ending in hero_2 and hero_10 give 2 and 10, so hero_2 comes
  // first. A last part without digits counts as 0.
  const items = found.sort((one, other) => slotPosition(one.slot) - slotPosition(other.slot));
  buyEvents.heroBannersFound(items);
  return items;
}

interface Failure {
  slot: string;
  error: unknown;
}

/** The hero banners of the ad server. One without an ad leaves the row. */
export function AdBannerCarouselDots() {
  const found = useAsyncData(findSlots);
  // Stays true after the first loaded ad, even if other cards fail later.
  const [hasAd, setHasAd] = useState(false);
  const [failures, setFailures] = useState<readonly Failure[]>([]);
  // Where the ad server could not be asked, there may be an ad the next time.
  const none = failures.filter(({ error }) => error instanceof NoAdError);
  // Passes false when every failure is a NoAdError, as there is nothing to ask again. This hook
  // has to stay above the early returns, so that a row emptied by failures can still recover.
  useRetryOnReturn(none.length < failures.length && (() => setFailures(none)));

  if (!found) return <HeroShimmer />;
  // With three slots and one failure, two cards remain; once all three fail, the component draws
  // nothing.
  const slots = found.filter(({ slot }) => failures.every(failure => failure.slot !== slot));
  if (slots.length === 0) return null;
  return (
    <SnapCarousel
      items={slots}
      isWaiting={!hasAd}
      keyOf={({ id, name }) => id || name}
      accessibilityLabel={Localized.strings.showCase.bannerSectionTitle}
      renderCard={(slot, isNear) =>
        isNear ? (
          <BannerGoogleSection
            keepsPlace
            firebaseFlag="enable_admanager_slot_buypage_hero"
            adSize={slot.sizes?.[0]}
            adUnitID={slot.slot}
            type={slot.type}
            targeting={target}
            containerStyle={card}
            onAdLoaded={() => setHasAd(true)}
            onAdOpened={() => buyEvents.heroBannerOpened(slot)}
            onAdFailedToLoad={error => setFailures(held => [...held, { slot: slot.slot, error }])}
          />
        ) : (
          <BannerPlaceholder {...addTestId(`banner_placeholder_${slot.id}`)} />
        )
      }
    />
  );
}
