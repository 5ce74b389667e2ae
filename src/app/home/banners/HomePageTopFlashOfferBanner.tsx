import { useState } from 'react';
import { View } from 'react-native';
import { TradeProvider, type TradeSlot } from '~/app/catalogue/shared';
import { analyticsAddEvents, BannerGoogleSection } from '~/app/components/ad-banner';
import { CountDownTimer } from '~/app/components/count-down-timer';
import { Shimmer } from '~/app/components/shimmer';
import { Container } from '~/app/core/container';
import { useAsyncData } from '~/app/core/query';
import { styled } from '~/app/core/theme';

/** The banner with its clock. */
const LOADED_HEIGHT = 226;
const targeting = { targetingCalmitov: 'compra_retangpeq1_top' };

const findSlot = () => Container.get(TradeProvider).findFlashOfferBanner();

const report = (slot: TradeSlot, screenName: string) =>
  analyticsAddEvents({ eventName: 'view_item_list', items: [slot], target: targeting, screenName });

/** The flash offer with the time that is left of it. When it is over, it goes. */
export const HomePageTopFlashOfferBanner = () =>
  Container.get(TradeProvider).getFeatureFlagBannerFlashOffer() ? <FlashOffer /> : null;

function FlashOffer() {
  const slot = useAsyncData(findSlot);
  const [isLoading, setLoading] = useState(true);
  const [end, setEnd] = useState<string>();
  const [isOver, setIsOver] = useState(false);
  if (slot === null || isOver) return null;

  return (
    <TopBannerContainer>
      {isLoading && (
        <Shimmer style={{ width: 328, maxWidth: '100%' }}>
          <Shimmer.Box height={LOADED_HEIGHT} />
        </Shimmer>
      )}
      {slot && (
        <BannerGoogleSection
          adSize={slot.sizes?.[0]}
          adUnitID={slot.slot}
          type={slot.type}
          targeting={targeting}
          containerStyle={{ marginBottom: 0 }}
          onAdLoaded={({ expiration }) => {
            setLoading(false);
            setEnd(expiration);
            report(slot, '/compra');
          }}
          onAdFailedToLoad={() => setLoading(false)}
          onAdOpened={() => report(slot, '/oferta_relampago')}
        />
      )}
      {end && <CountDownTimer date={end} onFinished={() => setIsOver(true)} />}
    </TopBannerContainer>
  );
}

const TopBannerContainer = styled(View)({
  width: '100%',
  alignItems: 'center',
  marginVertical: 10,
  borderRadius: 4,
  overflow: 'hidden',
});
