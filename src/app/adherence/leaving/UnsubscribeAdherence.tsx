import { Button } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { View } from 'react-native';
import { Scroll } from '~/app/components/layout';
import { H2 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Localized } from '~/app/core/texts';
import { AdherenceModal } from '../components/AdherenceModal';
import { AdherencePage } from '../components/AdherencePage';
import { TopNavigator } from '../components/TopNavigator';
import { AdherenceProvider } from '../state/AdherenceProvider';
import { InformationRow } from '../support/InformationRow';

/** Says what is lost with the programme, and ends it. */
export function UnsubscribeAdherence() {
  const texts = Localized.strings.adherence.unsubscribeAdherence;
  const { schedules, benefits, comunication } = texts.details;
  const [isAsking, setAsking] = useState(false);
  const [loading, submit] = useSubmission();
  const leave = async () => {
    await Container.get(AdherenceProvider).optOut();
    setAsking(false);
  };
  return (
    <AdherencePage>
      <TopNavigator goBack title={texts.title} />
      <Scroll showsVerticalScrollIndicator={false} contentContainerStyle={{ gap: 24, padding: 16 }}>
        <H2>{texts.unsubscribeWarning}</H2>
        <InformationRow icon="zqicon-calendar-month" text={schedules} />
        <InformationRow icon="zqicon-coin-outline" text={benefits} />
        <InformationRow icon="zqicon-mail" text={comunication} />
      </Scroll>
      <View style={{ padding: 16 }}>
        <Button
          fullWidth
          label={texts.title}
          iconName="zqicon-delete"
          loading={loading}
          onPress={() => setAsking(true)}
        />
      </View>
      {isAsking && (
        <AdherenceModal
          headerTitle={texts.title}
          title={texts.modal.subtitle}
          description={texts.modal.warning}
          buttonRemoveText={texts.title}
          loading={loading}
          remove={() => void submit(leave)}
          closeModal={() => setAsking(false)}
        />
      )}
    </AdherencePage>
  );
}
