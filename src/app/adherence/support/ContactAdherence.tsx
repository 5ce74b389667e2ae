import { Button } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Scroll } from '~/app/components/layout';
import { H2 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { AdherencePage } from '../components/AdherencePage';
import { TopNavigator } from '../components/TopNavigator';
import { callSupport, writeToSupport } from './Contact';
import { InformationRow } from './InformationRow';

/** The programme's phone line and mailbox. */
export function ContactAdherence() {
  const texts = Localized.strings.adherence.contactAdherence;
  return (
    <AdherencePage>
      <TopNavigator goBack title={texts.headerTitle} />
      <Scroll contentContainerStyle={{ gap: 16, padding: 16 }}>
        <H2>{texts.title}</H2>
        <Way>
          <InformationRow icon="zqicon-call" text={texts.telephoneText} />
          <Button fullWidth label={texts.telephoneButtonText} onPress={callSupport} />
        </Way>
        <Way>
          <InformationRow icon="zqicon-mail" text={texts.emailText} />
          <Button fullWidth label={texts.emailButtonText} onPress={writeToSupport} />
        </Way>
      </Scroll>
    </AdherencePage>
  );
}

const Way = styled(View)(({ border, redesignTheme }) => ({
  gap: 16,
  padding: 16,
  borderWidth: 1,
  borderColor: redesignTheme.color.content.shade300,
  borderRadius: border.radiusMedium,
}));
