import { BottomSheet, Button, Snackbar, TitleFocus } from '@zq-bc/design-system';
import {
  BrandText,
  formatDateTimeToCard,
  messageFor,
  ScreenTitle,
  useRefInject,
  useSubmission,
} from '@zq-bc/ports';
import type { SelectedAppointment } from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Fact } from '../components/Fact';
import { StoreFact } from '../components/StoreFact';

interface AppointmentDetailsProps {
  appointment: SelectedAppointment;
  canCancel: boolean;
  onClose: () => void;
  onCancelled: (message: string) => void;
}

/** A booking, with the way to the store and out of it. */
export function AppointmentDetails(props: AppointmentDetailsProps) {
  const { appointment, canCancel, onClose, onCancelled } = props;
  const { id, user, responsable, other, store } = appointment;
  const moment = formatDateTimeToCard(other.date, user[0]?.hour ?? '');
  const controller = useRefInject('HealthHubHomeController');
  const [isAsked, setAsked] = useState(false);
  const [failure, setFailure] = useState('');
  const [isCancelling, submit] = useSubmission();

  const ask = () => {
    controller.analyticsEventCancel(other.type);
    setAsked(true);
  };
  const keep = () => {
    controller.analyticsEventGiveUpCancel(other.type);
    setAsked(false);
    setFailure('');
  };
  const cancel = async () => {
    controller.analyticsEventCancelConfirmation(other.type);
    setFailure('');
    await controller.cancelAppointment(id).then(onCancelled, error => setFailure(messageFor(error)));
  };
  const openMap = () => {
    onClose();
    if (store) controller.goToMap(store);
  };

  const details = (
    <>
      <ScreenTitle size={18}>Detalhes do agendamento</ScreenTitle>
      <Fact iconName="zqicon-stethoscope" title="Serviço" lines={[other.type, other.duration]} />
      <Fact iconName="zqicon-calendar-month" title="Data e horário" lines={[moment]} />
      <Fact
        iconName="zqicon-person"
        title="Agendado para"
        lines={[responsable.name, responsable.phone, responsable.email]}
      />
      {store && <StoreFact store={store} onMapPress={openMap} />}
      {canCancel && <Button fullWidth styleType="secondary" label="Cancelar agendamento" onPress={ask} />}
    </>
  );
  // In place of the details: beneath them, the answers and why it failed would be out of sight.
  const question = (
    <>
      <TitleFocus>
        <BrandText isStrong>
          {`Cancelar este agendamento? ${[other.type, responsable.name, moment].filter(Boolean).join(', ')}. O horário volta a ficar livre para outras pessoas.`}
        </BrandText>
      </TitleFocus>
      <Button fullWidth label="Sim, cancelar" loading={isCancelling} onPress={() => void submit(cancel)} />
      <Button fullWidth styleType="secondary" label="Manter" disabled={isCancelling} onPress={keep} />
    </>
  );
  return (
    // While it is being cancelled, nobody leaves without hearing what came of it.
    <BottomSheet show accessibilityLabel="Detalhes do agendamento" onClose={() => isCancelling || onClose()}>
      <View style={styles.facts}>
        {isAsked ? question : details}
        {failure !== '' && <Snackbar type="negative" message={failure} />}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ facts: { gap: 20 } });
