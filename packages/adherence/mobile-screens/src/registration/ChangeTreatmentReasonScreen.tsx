import { Button } from '@zq-bc/design-system';
import {
  Frame,
  Illustration,
  type ScreenProps,
  ScreenTitle,
  TwoActions,
  useRefInject,
  useSubmission,
} from '@zq-bc/ports';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Sheet } from '../components/Sheet';
import { useToldState } from '../components/useFlashMessage';
import { ReasonPicker } from './ReasonPicker';

/** Changes what a medicine is taken for. */
export function ChangeTreatmentReasonScreen({ route }: ScreenProps<'adherence/change-treatment-reason'>) {
  const controller = useRefInject('ChangeTreatmentReasonController');
  const [state, flashMessage] = useToldState(controller);
  const [reasonId, setReasonId] = useState<string>();
  const [isClosed, setClosed] = useState(false);
  const [isSaving, submit] = useSubmission();
  useRefInject('ScreenNavHook').useVisitEffect(() => void controller.loadInitialList(), []);

  const close = () => {
    setClosed(true);
    controller.goToHome();
  };
  const save = async () => reasonId && controller.updateTreatmentReason(reasonId, route.params.medicationId);
  const actions = (
    <TwoActions
      back={{ label: 'Cancelar', onPress: close }}
      next={{
        label: 'Alterar Motivo',
        styleType: 'conversion',
        disabled: !reasonId,
        loading: isSaving,
        onPress: () => void submit(save),
      }}
    />
  );
  return (
    <Frame notice={flashMessage} footer={actions}>
      <ReasonPicker controller={controller} state={state} chosen={reasonId} onChoose={setReasonId} />
      {state.showSuccessMessage && !isClosed && (
        <Sheet onClose={close}>
          <Illustration symbol="zqicon-pill" sign="zqicon-checkmark" />
          <ScreenTitle style={styles.text}>O motivo do tratamento foi alterado com sucesso</ScreenTitle>
          <Button fullWidth label="Fechar" onPress={close} />
        </Sheet>
      )}
    </Frame>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
