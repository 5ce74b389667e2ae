import { View } from 'react-native';
import { BannerGoogleSection } from '~/app/components/ad-banner';
import { Shimmer } from '~/app/components/shimmer';
import { Container } from '~/app/core/container';
import { useAsyncData } from '~/app/core/query';
import type { BooleanKey } from '~/app/core/remote-config';
import { styled } from '~/app/core/theme';
import { catalogueEvents } from '../catalogueEvents';
import { TradeProvider, type TradeSlot } from '../trade';

interface SlotBannerProps {
  find: (trade: TradeProvider) => Promise<TradeSlot | null>;
  /** What the ad is chosen by. */
  placement: string;
  screenName: string;
  firebaseFlag: BooleanKey;
}

/** A place's banner of the ad server, with its visits and taps told to analytics. */
export function SlotBanner({ find, placement, screenName, firebaseFlag }: SlotBannerProps) {
  const slot = useAsyncData(() => find(Container.get(TradeProvider)));
  if (slot === null) return null;
  if (!slot)
    return (
      <BannerContainer>
        <BannerShimmer />
      </BannerContainer>
    );

  const targeting = { targetingCalmitov: placement };
  const told = { items: [slot], target: targeting, screenName };
  return (
    <BannerContainer>
      <BannerGoogleSection
        isWide
        firebaseFlag={firebaseFlag}
        keepsPlace
        adSize={slot.sizes?.[0]}
        adUnitID={slot.slot}
        type={slot.type}
        targeting={targeting}
        onAdLoaded={() => catalogueEvents.bannersSeen(told)}
        onAdOpened={() => catalogueEvents.bannerOpened(told)}
      />
    </BannerContainer>
  );
}

const BannerContainer = styled(View)(({ spacing }) => ({ paddingHorizontal: spacing.gutter }));
const BannerShimmer = () => (
  <Shimmer style={{ aspectRatio: 3.28, marginVertical: 10 }}>
    <Shimmer.Box height="100%" />
  </Shimmer>
);
