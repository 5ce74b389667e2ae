import { BrandText, useControllerState, useRefInject, useSubmission } from '@zq-bc/ports';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrescriptionMessageContext } from '../contexts';
import { Heading } from './texts';

/** The customer's prescriptions, for the page that they are needed on. */
export function PrescriptionUploadComponent() {
  const controller = useRefInject('PrescriptionsController');
  const screen = useRefInject('ScreenNavHook');
  const { setErrorMessage, setSuccessMessage } = use(PrescriptionMessageContext);
  const { prescriptions, isMissing } = useControllerState(controller);
  const usual = useRefInject('PrescriptionUploadContentFactory');
  const several = useRefInject('DefaultUploadContentFactory');
  // What has come into the cart since needs a prescription too.
  const content = isMissing ? several : usual;

  const [, submit] = useSubmission();

  screen.useFocusEffect(() => {
    const stop = controller.subscribe({
      onDeleted: (_id, _prescriptions, message) => setSuccessMessage(message),
      onError: setErrorMessage,
    });
    void controller.getAllPrescriptions();
    return stop;
  }, [controller, setErrorMessage, setSuccessMessage]);

  return (
    <View style={styles.section}>
      <Heading>Envio de receita</Heading>
      <BrandText style={styles.description}>Venda sob prescrição médica com retenção de receita</BrandText>
      {content.create(
        prescriptions,
        id => void submit(() => controller.deletePrescription(id)),
        () => controller.addPrescription(),
        styles.description,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  description: { fontSize: 14, lineHeight: 20 },
});
