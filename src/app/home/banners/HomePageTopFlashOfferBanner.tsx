/*
 * Shows a flash offer ad with a countdown under it, if the feature flag is on. The slot is fetched
 * first, then the ad loads behind a shimmer, and the loaded ad supplies the expiration that starts
 * the clock. When the clock finishes, the whole section disappears.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TradeProvider } from '~/app/catalogue/shared';
import { BannerGoogleSection } from '~/app/components/ad-banner';
import { CountDownTimer } from '~/app/components/count-down-timer';
import { Shimmer } from '~/app/components/shimmer';
import { Container } from '~/app/core/container';
import { useAsyncData } from '~/app/core/query';
import { styled } from '~/app/core/theme';
import { buyEvents } from '../buyEvents';

/** Width to height of the banner with its clock. */
const LOADED_RATIO = 1.47;
const targeting = { targetingCalmitov: 'compra_retangpeq1_top' };

const findSlot = () => Container.get(TradeProvider).findFlashOfferBanner();

/** The flash offer with the time that is left of it. When it is over, it goes. */
export const HomePageTopFlashOfferBanner = () =>
  Container.get(TradeProvider).getFeatureFlagBannerFlashOffer() ? <FlashOffer /> : null;

/**
 * Kept apart from the flag check so that no slot is requested while the flag is off.
 */
function FlashOffer() {
  // Undefined while the request runs, null when there is no slot; the two must not be merged, or
  // the shimmer would never show.
  const slot = useAsyncData(findSlot);
  // Ends on failure as well as on success. The ad is mounted beside the shimmer, since it has to
  // be there to load.
  const [isLoading, setLoading] = useState(true);
  const [end, setEnd] = useState<string>();
  const [isOver, setIsOver] = useState(false);
  if (slot === null || isOver) return null;

  return (
    <TopBannerContainer>
      {isLoading && (
        <Shimmer style={{ aspectRatio: LOADED_RATIO, paddingTop: 10 }}>
          <Shimmer.Box height="auto" style={{ flex: 1 }} />
        </Shimmer>
      )}
      {slot && (
        <BannerGoogleSection
          isWide
          adSize={slot.sizes?.[0]}
          adUnitID={slot.slot}
          type={slot.type}
          targeting={targeting}
          containerStyle={{ marginBottom: 0 }}
          onAdLoaded={({ expiration }) => {
            setLoading(false);
            // Until this is set, the ad has no foot and no clock runs.
            setEnd(expiration);
            buyEvents.flashOfferSeen(slot);
          }}
          onAdFailedToLoad={() => setLoading(false)}
          onAdOpened={() => buyEvents.flashOfferOpened(slot)}
          foot={end && <CountDownTimer date={end} onFinished={() => setIsOver(true)} />}
        />
      )}
    </TopBannerContainer>
  );
}

const TopBannerContainer = styled(View)(({ spacing }) => ({
  marginVertical: 10,
  marginHorizontal: spacing.gutter,
  borderRadius: 4,
  overflow: 'hidden',
}));
