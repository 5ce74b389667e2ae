import { Button } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Scroll } from '~/app/components/layout';
import { H2 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { treatmentEvents } from '../analytics';
import { AdherencePage } from '../components/AdherencePage';
import { TopNavigator } from '../components/TopNavigator';
import { callSupport } from './Contact';
import { InformationRow } from './InformationRow';

function call(): void {
  callSupport();
  treatmentEvents.SupportAdherence();
}

/** Leads to the pharmacists' help line. */
export function SupportAdhrence() {
  const texts = Localized.strings.adherence.supportAdherence;
  return (
    <AdherencePage>
      <TopNavigator goBack title={texts.headerTitle} />
      <Scroll style={{ flex: 1 }}>
        <Band>
          <H2 style={{ flex: 1 }}>{texts.title}</H2>
          <AssetImage value="image.custom.adherence.apoioFarma" height={100} />
        </Band>
        <View style={{ gap: 24, padding: 16 }}>
          <InformationRow icon="zqicon-help-circle" text={texts.helpText} />
          <InformationRow icon="zqicon-clock" text={texts.professionalsText} />
        </View>
      </Scroll>
      <View style={{ padding: 16 }}>
        <Button fullWidth label={texts.callSupport} iconName="zqicon-call" onPress={call} />
      </View>
    </AdherencePage>
  );
}

const Band = styled(View)(({ color }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: 16,
  padding: 16,
  backgroundColor: color.adherence.brand200,
}));
