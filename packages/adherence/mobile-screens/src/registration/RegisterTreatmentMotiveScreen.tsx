import { ListItem } from '@zq-bc/design-system';
import { Frame, Rows, type ScreenProps, TwoActions, useRefInject, useSubmission } from '@zq-bc/ports';
import type { Medication } from '@zq-bc-adherence/business-impl/contracts';
import { useEffect, useState } from 'react';
import { StepperHeader } from '../components/StepperHeader';
import { useEvents } from '../components/useEvents';
import { useToldState } from '../components/useFlashMessage';
import { ReasonPicker } from './ReasonPicker';
import { RegisterTreatmentSuccess } from './RegisterTreatmentSuccess';

/** The second step to a new treatment: what the medicine is taken for. */
export function RegisterTreatmentMotiveScreen({ route }: ScreenProps<'adherence/treatment-register-motive'>) {
  const controller = useRefInject('TreatmentMotiveController');
  const send = useEvents('RegisterTreatment');
  const [state, flashMessage] = useToldState(controller);
  const [reasonId, setReasonId] = useState<string>();
  const [isSaving, submit] = useSubmission();
  /** What the medicine was added for; none is an answer too. */
  const [saved, setSaved] = useState<string>();
  const [left, setLeft] = useState<Medication | null>(null);
  useEffect(() => void controller.loadInitialList(), [controller]);

  const { medication } = state;
  const save = (reason?: string) =>
    submit(async () => {
      send(reason ? 'AddMedicationWithMotive' : 'AddMedicationWithoutMotive');
      setSaved(reason);
      await controller.createTreatment(reason, route.params.medication);
    });
  const goBack = () => {
    send('BackStep');
    controller.goBack();
  };
  const close = () => {
    send('CloseAddMedication2');
    controller.goToHome();
  };
  const header = (
    <StepperHeader
      title="Adicionar medicamento"
      currentStep={2}
      steps={2}
      accessibilityLabelTitle="título principal, adicionar medicamento"
      accessibilityLabelStep="passo 2 de 2"
      onClosePress={close}
    />
  );
  const actions = (
    <TwoActions
      back={{ label: 'Voltar', onPress: goBack }}
      next={{
        label: 'Adicionar',
        disabled: !reasonId,
        loading: isSaving && saved !== undefined,
        onPress: () => void save(reasonId),
      }}
    />
  );
  return (
    <Frame header={header} notice={flashMessage} footer={actions}>
      <ReasonPicker controller={controller} state={state} chosen={reasonId} onChoose={setReasonId} />
      <Rows>
        <ListItem withActionIcon label="Continuar sem informar o motivo" onPress={() => void save()} />
      </Rows>
      {medication && medication !== left && (
        <RegisterTreatmentSuccess
          onRegisterReminder={() => {
            setLeft(medication);
            send('InitiateRegisterReminder');
            controller.goToReminderRegister(saved, medication);
          }}
          onClose={() => {
            setLeft(medication);
            send('IgnoreReminder');
            controller.goToHome();
          }}
        />
      )}
    </Frame>
  );
}
