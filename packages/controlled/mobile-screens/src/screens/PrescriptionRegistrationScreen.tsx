import { Button } from '@zq-bc/design-system';
import { Frame, useControllerState, useRefInject, useSubmission } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { FileSelectionSectionComponent } from '../components/FileSelectionSectionComponent';
import { FlashMessage } from '../components/FlashMessage';
import { Heading } from '../components/texts';
import { PatientDataErrorContext } from '../contexts';

/** Takes one prescription: the patient, and a photo. */
export function PrescriptionRegistrationScreen() {
  const sections = useRefInject('PatientDataSectionComponentFactory');
  const controller = useRefInject('PrescriptionRegistrationController');
  const screen = useRefInject('ScreenNavHook');
  const [flashTitle, setFlashTitle] = useState('');
  const { filename, errors } = useControllerState(controller);
  const [isLoading, submit] = useSubmission();

  // Not with the focus, which also comes back from the camera.
  useEffect(() => controller.begin(), [controller]);
  screen.useVisitEffect(() => controller.subscribe({ onError: setFlashTitle }), [controller]);

  return (
    <>
      <Frame>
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
      </Frame>
      <FlashMessage title={flashTitle} show={flashTitle !== ''} onClose={() => setFlashTitle('')} />
    </>
  );
}
