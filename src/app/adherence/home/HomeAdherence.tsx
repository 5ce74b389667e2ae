import { Button } from '@zq-bc/design-system';
import { useMemo } from 'react';
import { View } from 'react-native';
import { ListCell } from '~/app/components/cell';
import { Scroll } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Shimmer } from '~/app/components/shimmer';
import { H2 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { useFocusEffect, useVisitEffect } from '~/app/core/page';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { treatmentEvents } from '../analytics';
import { AdherencePage } from '../components/AdherencePage';
import { TopNavigator } from '../components/TopNavigator';
import { useDisplayNotification } from '../notices/useDisplayNotification';
import { AdherenceProvider } from '../state/AdherenceProvider';
import { groupByCare } from './groupByCare';
import { RenderTreatmentNothing, RenderTreatments } from './RenderTreatments';

function startTreatment(): void {
  treatmentEvents.AddNewTreatment();
  Navigation.push('MedicationRegistration');
}

function Treatments() {
  const programme = Container.get(AdherenceProvider);
  const medications = useContainer(programme, state => state.memberMedications);
  const error = useContainer(programme, state => state.errorMemberMedications);
  const loading = useContainer(
    programme,
    state => state.loadingMemberMedications || !(state.knowsMedications || state.errorMemberMedications),
  );
  const load = () => void programme.memberMedication();
  useRetryOnReturn(error && load);
  const groups = useMemo(() => groupByCare(medications), [medications]);
  const hasSome = groups.length > 0;
  return (
    <LoadingState loading={loading} error={error && !hasSome} data={hasSome}>
      <LoadingState.Shimmer>
        <Shimmer style={{ gap: 16 }}>
          <Shimmer.Box height={180} />
          <Shimmer.Box height={180} />
        </Shimmer>
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <Placeholder
          type={Placeholder.Type.Generic}
          title={Localized.strings.adherence.homeAdherence.loadingFailed}
          onTap={load}
        />
      </LoadingState.ErrorPlaceholder>
      <LoadingState.EmptyState>
        <RenderTreatmentNothing />
      </LoadingState.EmptyState>
      <RenderTreatments memberMedications={groups} />
    </LoadingState>
  );
}

/** A link or a message may bring customers who haven't joined; they find the invitation in place of the page. */
async function inviteOthers(): Promise<void> {
  const programme = Container.get(AdherenceProvider);
  const isMember = programme.state.isAdherence || (await programme.AdherenceCustomerGet());
  if (isMember === false && Navigation.isOnTop('HomeAdherence')) Navigation.replace('OnboardingWelcome');
}

/** The home of a customer who takes part in the programme. */
export function HomeAdherence() {
  const texts = Localized.strings.adherence.homeAdherence;
  const { scheduleAllNotifications } = useDisplayNotification();
  useVisitEffect(() => {
    void inviteOthers();
    scheduleAllNotifications().catch(captureException);
  });
  useFocusEffect(() => void Container.get(AdherenceProvider).memberMedication());
  return (
    <AdherencePage>
      <TopNavigator goBack title={texts.title} />
      <Scroll contentContainerStyle={{ padding: 16, gap: 16 }}>
        <H2>{texts.greeting}</H2>
        <Treatments />
        <Button
          fullWidth
          label={texts.newTreatment}
          iconName="zqicon-plus"
          testID="button_new_treatment"
          onPress={startTreatment}
        />
        <View>
          <ListCell leftThumb="icon.custom.help" onTap={() => Navigation.push('SupportAdhrence')}>
            {texts.support}
          </ListCell>
          <ListCell leftThumb="icon.custom.phone" onTap={() => Navigation.push('ContactAdherence')}>
            {texts.contact}
          </ListCell>
          <ListCell leftThumb="icon.custom.logout" onTap={() => Navigation.push('UnsubscribeAdherence')}>
            {texts.leave}
          </ListCell>
        </View>
      </Scroll>
    </AdherencePage>
  );
}
