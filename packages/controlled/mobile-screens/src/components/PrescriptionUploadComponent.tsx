import { BrandText, useRefInject } from '@zq-bc/ports';
import type { Prescription } from '@zq-bc-controlled/business-impl/contracts';
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrescriptionMessageContext } from '../contexts';
import { Heading } from './texts';

/** The customer's prescriptions, for the page that they are needed on. */
export function PrescriptionUploadComponent() {
  const controller = useRefInject('PrescriptionsController');
  const content = useRefInject('PrescriptionUploadContentFactory');
  const screen = useRefInject('ScreenNavHook');
  const { setErrorMessage, setSuccessMessage } = use(PrescriptionMessageContext);
  const [prescriptions, setPrescriptions] = useState<readonly Prescription[]>([]);

  screen.useFocusEffect(() => {
    controller.subscribe({
      onLoaded: setPrescriptions,
      onDeleted(_id, list, message) {
        setPrescriptions(list);
        setSuccessMessage(message);
      },
      onError: setErrorMessage,
    });
    void controller.getAllPrescriptions();
    return () => controller.unsubscribe();
  }, [controller, setErrorMessage, setSuccessMessage]);

  return (
    <View style={styles.section}>
      <Heading>Envio de receita</Heading>
      <BrandText style={styles.description}>Venda sob prescrição médica com retenção de receita</BrandText>
      {content.create(
        prescriptions,
        id => void controller.deletePrescription(id),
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
