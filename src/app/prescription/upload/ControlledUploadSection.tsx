import { Button } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Body, H1 } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import type { UploadedPrescription } from '../state/ControlledProvider';
import type { ControlledUploadParams } from './ControlledUploadPage';
import { PrescriptionCard } from './PrescriptionCard';

interface ControlledUploadSectionProps extends ControlledUploadParams {
  uploadedPrescriptions: readonly UploadedPrescription[];
  allowMultiple?: boolean;
  /** A medicine in the cart has none. */
  isMissing: boolean;
}

/** The prescriptions attached so far, and the way to the next one. */
export function ControlledUploadSection(props: ControlledUploadSectionProps) {
  const { uploadedPrescriptions, allowMultiple = false, isMissing, callbackAction, productsInCart } = props;
  const texts = Localized.strings.controlled.upload;
  const hasSome = uploadedPrescriptions.length > 0;
  return (
    <View style={{ gap: 12 }}>
      <H1>{texts.prescription_digital_send}</H1>
      <Body>{texts.sale_under_medical_prescription}</Body>
      {uploadedPrescriptions.map((prescription, index) => (
        <PrescriptionCard key={prescription.id} prescription={prescription} prescriptionArrayId={index + 1} />
      ))}
      {hasSome && allowMultiple && <Body>{texts.user_have_another_prescription}</Body>}
      {(isMissing || allowMultiple) && (
        <Button
          fullWidth
          styleType="secondary"
          label={texts.add_prescription}
          onPress={() => Navigation.push('ControlledUploadPage', { callbackAction, productsInCart })}
        />
      )}
    </View>
  );
}
