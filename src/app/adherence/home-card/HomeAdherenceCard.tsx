import { BRAND_TOKENS, Button, Icon } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { BrandTheme } from '~/app/components/brand-theme';
import { Card } from '~/app/components/card';
import { VSeparator } from '~/app/components/layout';
import { Shimmer } from '~/app/components/shimmer';
import { Body, H2, H3 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { telling, toAdherence, toPage } from '~/app/core/navigation';
import { useVisitEffect } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { homeCardEvents } from '../analytics';
import { AdherenceProvider } from '../state/AdherenceProvider';

function handleNavigateAdherence(): void {
  const { accessAdherence, registerAdherence } = homeCardEvents;
  const ofHost = Container.get(AdherenceProvider).state.isAdherence
    ? telling(accessAdherence, toPage('HomeAdherence'))
    : telling(registerAdherence, toPage('OnboardingWelcome'));
  toAdherence(programme => programme.start('home'), ofHost)?.();
}

/** As high as what comes. */
const Loading = () => (
  <Shimmer style={{ minHeight: 292, padding: 16, gap: 16 }}>
    <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
      <Shimmer.Text maxWidth={100} />
      <Shimmer.Icon width={50} />
    </View>
    {['first', 'second', 'third'].map(line => (
      <Shimmer.Text key={line} maxWidth={90} style={{ marginHorizontal: 16 }} />
    ))}
  </Shimmer>
);

const Benefit = ({ icon, text }: { icon: string; text: string }) => (
  <Line>
    <Icon symbol={icon} size="medium" color={BRAND_TOKENS.colorBackgroundDarker} />
    <Body style={{ flex: 1 }}>{text}</Body>
  </Line>
);

/** Presents the programme on the home page, and leads into it. */
export function HomeAdherenceCard() {
  const isAdherence = useContainer(AdherenceProvider, state => state.isAdherence);
  const [loading, setLoading] = useState(true);
  const texts = Localized.strings.adherence.homeAdherenceCard;
  useVisitEffect(() => {
    const refresh = Container.get(AdherenceProvider).AdherenceCustomerGet();
    void refresh.finally(() => setLoading(false));
  });
  return (
    <BrandTheme>
      <View style={{ paddingHorizontal: 16, paddingVertical: 24 }}>
        <H2>{texts.headerTitle}</H2>
        <VSeparator height={24} />
        <Card.AdherenceBanner>
          {loading ? (
            <Loading />
          ) : (
            <>
              <Band>
                <H3 style={{ flex: 1 }}>{texts.title}</H3>
                <AssetImage
                  value="image.custom.adherence.mobileHomeAdherenceBanner"
                  height={86}
                  style={{ marginTop: -26 }}
                />
              </Band>
              <View style={{ padding: 16, gap: 16 }}>
                <Benefit icon="zqicon-calendar-month" text={texts.reminderTreatments} />
                <Benefit icon="zqicon-mail" text={texts.healthCommunications} />
                <Benefit icon="zqicon-coin-outline" text={texts.accumulationZolt} />
                <Button
                  fullWidth
                  label={isAdherence ? texts.userExisting : texts.newUser}
                  onPress={handleNavigateAdherence}
                />
              </View>
            </>
          )}
        </Card.AdherenceBanner>
      </View>
    </BrandTheme>
  );
}

const Band = styled(View)(({ border, color }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 76,
  paddingLeft: 16,
  paddingRight: 12,
  borderTopLeftRadius: border.radiusLarge,
  borderTopRightRadius: border.radiusLarge,
  backgroundColor: color.adherence.brand200,
}));
const Line = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 12 });
