/*
 * Chooses one of three banner components by the flags of TradeProvider, or none when all are off.
 */
import { memo, useState } from 'react';
import { TradeProvider } from '~/app/catalogue/shared';
import { Container } from '~/app/core/container';
import { AdBannerCarouselDots } from './AdBannerCarouselDots';
import { BannerFallback } from './BannerFallback';
import { BannerRetaguardaTC } from './BannerRetaguardaTC';

/** The large banners of the first screen, from whichever source is switched on. */
export const BannerHero = memo(function BannerHero() {
  // Read once per mount, so the source doesn't switch while shown. With [true, false, true] the ad
  // server wins over the backstop.
  const [[backstop, fallback, adServer]] = useState(() =>
    Container.get(TradeProvider).getFeatureFlagBannerHero(),
  );
  if (adServer) return <AdBannerCarouselDots />;
  if (fallback) return <BannerFallback />;
  return backstop ? <BannerRetaguardaTC /> : null;
});
