import { Frame, type ScreenProps, useRefInject, useSubmission } from '@zq-bc/ports';
import type { Medication } from '@zq-bc-adherence/business-impl/contracts';
import { useState } from 'react';
import { StepperHeader } from '../components/StepperHeader';
import { useToldState } from '../components/useFlashMessage';
import { MedicationSearch } from './MedicationSearch';
import { RegisterTreatmentSuccess } from './RegisterTreatmentSuccess';

/** Adds a medicine to a treatment that there is already. */
export function RegisterMedicationScreen({ route }: ScreenProps<'adherence/medication-register'>) {
  const { treatmentId } = route.params;
  const controller = useRefInject('RegisterMedicationController');
  const navigation = useRefInject('ScreenNavHook');
  const closePage = navigation.useClosePage();
  const [state, flashMessage] = useToldState(controller);
  const [left, setLeft] = useState<Medication | null>(null);
  const [, submit] = useSubmission();
  navigation.useVisitEffect(() => void controller.onLoadLastPurchases(), []);

  const { medication } = state;
  const leave = (open: () => void) => () => {
    setLeft(medication);
    open();
  };
  const header = (
    <StepperHeader
      title="Adicionar medicamento"
      currentStep={1}
      steps={1}
      accessibilityLabelTitle="título principal, adicionar medicamento"
      testIDTitle="txt_adicionar med"
      accessibilityLabelStep="passo 1 de 1"
      testIDStep="txt_passo1"
      onClosePress={closePage}
    />
  );
  return (
    <Frame header={header} notice={flashMessage}>
      <MedicationSearch
        titleTestID="txt_buscar_med"
        fieldTestID="field_nome_medicamento"
        controller={controller}
        state={state}
        onSelect={chosen => void submit(() => controller.onMedicationSelected(treatmentId, chosen))}
      />
      {medication && medication !== left && (
        <RegisterTreatmentSuccess
          onRegisterReminder={leave(() => controller.goToReminderRegister(treatmentId, medication))}
          onClose={leave(() => controller.goToHome())}
        />
      )}
    </Frame>
  );
}
