import { openAddress } from '@zq-bc/ports';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { useVisitEffect } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { informationEvents } from './informationEvents';
import { Content, SacDescription, SacTitle } from './informationStyled';
import { SacAction } from './SacAction';

interface ContactProps {
  image: string;
  text: string;
  label: string;
  address: string;
  onOpen: () => void;
}

function Contact({ image, text, label, address, onOpen }: ContactProps) {
  const { color } = useTheme();
  const open = () => {
    onOpen();
    openAddress(address);
  };
  return (
    <Row>
      <AssetImage value={`image.custom.zolt.${image}`} type={color.zolt.highlight.primary} size="semiSmall" />
      <View style={{ flex: 1 }}>
        <SacDescription>{text}</SacDescription>
        <VSeparator />
        <SacAction hAlign="flex-start" label={label} onPress={open} />
      </View>
    </Row>
  );
}

/** How members reach the programme's customer service. */
export function Mechanic2B() {
  useVisitEffect(informationEvents.contactsSeen);
  const settings = Container.get(EnvironmentService);
  const phone = settings.getString('ZOLT_SERVICE_PHONE');
  const email = settings.getString('ZOLT_SERVICE_EMAIL');
  return (
    <Content contentContainerStyle={{ paddingTop: 24, paddingHorizontal: 16 }}>
      <SacTitle role="heading">{Localized.strings.zolt.mechanic_03.contacts}</SacTitle>
      <VSeparator />
      <Contact
        image="contactPhoneZolt"
        text={Localized.strings.zolt.mechanic_03.byPhone}
        label={phone}
        address={`tel:${settings.getString('ZOLT_SERVICE_DIAL_PREFIX')}${phone}`}
        onOpen={informationEvents.phonePressed}
      />
      <Contact
        image="contactComputerZolt"
        text={Localized.strings.zolt.mechanic_03.byEmail}
        label={email}
        address={`mailto:${email}`}
        onOpen={informationEvents.emailPressed}
      />
    </Content>
  );
}

const Row = styled(View)({ flexDirection: 'row', alignItems: 'flex-start', gap: 16 });
