import { useState } from 'react';
import { View } from 'react-native';
import { TradeProvider, type TradeSlot } from '~/app/catalogue/shared';
import { analyticsAddEvents, BannerGoogleSection } from '~/app/components/ad-banner';
import { CountDownTimer } from '~/app/components/count-down-timer';
import { Container } from '~/app/core/container';
import { useFound } from '~/app/core/question';
import { styled } from '~/app/core/theme';

const targeting = { targetingCalmitov: 'compra_retangpeq1_top' };

async function findSlot(): Promise<TradeSlot | undefined> {
  const trade = Container.get(TradeProvider);
  return (await trade.getFeatureFlagBannerFlashOffer()) ? trade.findFlashOfferBanner() : undefined;
}

/** The flash offer with the time that is left of it. When it is over, it goes. */
export function HomePageTopFlashOfferBanner() {
  const slot = useFound(findSlot);
  const [end, setEnd] = useState<string>();
  const [isOver, setIsOver] = useState(false);
  if (!slot || isOver) return null;

  const report = (screenName: string) =>
    analyticsAddEvents({ eventName: 'view_item_list', items: [slot], target: targeting, screenName });
  return (
    <TopBannerContainer>
      <BannerGoogleSection
        adSize={slot.sizes?.[0]}
        adUnitID={slot.slot}
        type={slot.type}
        targeting={targeting}
        containerStyle={{ marginBottom: 0 }}
        onAdLoaded={({ expiration }) => {
          setEnd(expiration);
          report('/compra');
        }}
        onAdOpened={() => report('/oferta_relampago')}
      />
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
