import { View } from 'react-native';
import { ErrorBoundary } from '~/app/components/error-boundary';
import { Form } from '~/app/components/form';
import { CartProvider } from '~/app/core/cart';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { styled } from '~/app/core/theme';
import {
  ControlledProvider,
  findWithoutPrescription,
  isFor,
  UploadPrescriptionProvider,
} from '~/app/prescription';
import { ControlledUploadSection } from '~/app/prescription/shared';
import { displayToastUploadedSuccess, needsPrescription, prescriptionPackage } from './checkoutPrescriptions';

/** Collects the prescriptions of what is delivered. */
export function PrescriptionBlock() {
  const isNeeded = useContainer(CartProvider, needsPrescription);
  const products = useContainer(CartProvider, state => state.cart?.products) ?? [];
  const prescriptions = useContainer(ControlledProvider, state => state.uploadedPrescriptions);
  const isMissing = useContainer(
    UploadPrescriptionProvider,
    () => findWithoutPrescription(products).length > 0,
  );
  const attached = prescriptions.filter(isFor(products));
  // The pharmacy may have got them all from the products' pages.
  if (!isNeeded || (!isMissing && attached.length === 0)) return null;
  const section = (
    <ControlledUploadSection
      uploadedPrescriptions={attached}
      isMissing={isMissing}
      allowMultiple={isOn('controlled_allow_multiple_files')}
      callbackAction={displayToastUploadedSuccess}
      productsInCart={products}
    />
  );
  const ofPackage = prescriptionPackage()?.createUploadComponent();
  return (
    <Ground>
      <Form.Field name="prescription">
        {ofPackage ? <ErrorBoundary fallback={() => section}>{ofPackage}</ErrorBoundary> : section}
      </Form.Field>
    </Ground>
  );
}

const Ground = styled(View)(({ color, spacing }) => ({
  marginTop: spacing.small,
  padding: spacing.gutter,
  backgroundColor: color.white,
}));
