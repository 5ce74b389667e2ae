import { Button } from '@zq-bc/design-system';
import { useRefInject, useSubmission } from '@zq-bc/ports';
import type { PatientDataErrorState } from '@zq-bc-controlled/business-impl/contracts';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FileSelectionSectionComponent } from '../components/FileSelectionSectionComponent';
import { FlashMessage } from '../components/FlashMessage';
import { Heading } from '../components/texts';
import { PatientDataErrorContext } from '../contexts';

/** Takes one prescription: the patient, and a photo. */
export function PrescriptionRegistrationScreen() {
  const backgroundColor = useRefInject('Theme').get('colors.globalBackgroundWhite');
  const sections = useRefInject('PatientDataSectionComponentFactory');
  const controller = useRefInject('PrescriptionRegistrationController');
  const screen = useRefInject('ScreenNavHook');
  const [flashTitle, setFlashTitle] = useState('');
  const [filename, setFilename] = useState('');
  const [errors, setErrors] = useState<PatientDataErrorState>();
  const [isLoading, submit] = useSubmission();

  // Not with the focus, which also comes back from the camera.
  useEffect(() => controller.begin(), [controller]);
  screen.useFocusEffect(() => {
    controller.subscribe({
      onRegistered: () => setErrors(undefined),
      onError(text) {
        setErrors(undefined);
        setFlashTitle(text);
      },
      onPatientDataError: setErrors,
      onPrescriptionAttached: setFilename,
    });
    return () => controller.unsubscribe();
  }, [controller]);

  return (
    <View style={[styles.screen, { backgroundColor }]}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.content}
      >
        <Heading>Insira os dados da receita</Heading>
        <PatientDataErrorContext value={errors}>{sections.create()}</PatientDataErrorContext>
        <FileSelectionSectionComponent filename={filename} />
        <Button
          fullWidth
          styleType="conversion"
          label="Enviar receita"
          disabled={!filename}
          loading={isLoading}
          onPress={() => void submit(() => controller.register())}
        />
      </ScrollView>
      <FlashMessage title={flashTitle} show={flashTitle !== ''} onClose={() => setFlashTitle('')} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { gap: 24, padding: 16 } });
