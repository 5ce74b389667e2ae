import { Frame, useRefInject } from '@zq-bc/ports';
import { useEffect } from 'react';
import { StepperHeader } from '../components/StepperHeader';
import { useEvents } from '../components/useEvents';
import { useToldState } from '../components/useFlashMessage';
import { MedicationSearch, SEARCH_TITLE } from './MedicationSearch';

/** The first step to a new treatment: its medicine. */
export function RegisterTreatmentScreen() {
  const controller = useRefInject('RegisterTreatmentController');
  const closePage = useRefInject('ScreenNavHook').useClosePage();
  const send = useEvents('RegisterTreatment');
  const [state, flashMessage] = useToldState(controller);
  // Once: what was found is still there after the second step.
  useEffect(() => void controller.onLoadLastPurchases(), [controller]);

  const close = () => {
    closePage();
    send('CloseAddMedication');
  };
  const header = (
    <StepperHeader
      title="Adicionar medicamento"
      currentStep={1}
      steps={2}
      accessibilityLabelTitle="título principal, adicionar medicamento"
      testIDTitle="txt_adicionar med"
      accessibilityLabelStep="passo 1 de 2"
      testIDStep="txt_passo1"
      onClosePress={close}
    />
  );
  return (
    <Frame header={header} notice={flashMessage}>
      <MedicationSearch
        titleTestID="txt_buscar med"
        fieldTestID="field_nome medicamento"
        controller={controller}
        state={state}
        onSelect={medication => {
          send(state.title === SEARCH_TITLE ? 'SelectMedication' : 'SelectMedicationHistoric');
          controller.onMedicationSelected(medication);
        }}
      />
    </Frame>
  );
}
