import { packageService } from '@zq-bc/ports';
import type { PrescriptionData } from '@zq-bc-controlled/business-impl/contracts';
import { CartProvider, type CartState } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { isOn } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import type { ControlledInfosInput } from '~/app/data/graphql/operations.generated';
import {
  ControlledProvider,
  findWithoutPrescription,
  isControlledMedicine,
  toDataUri,
  UploadPrescriptionProvider,
} from '~/app/prescription';

/** The package that collects the prescriptions in place of the app's own pages, when it is to. */
export const prescriptionPackage = () =>
  isOn('controlled_allow_bc') ? packageService('PrescriptionUploadControlledFactory') : undefined;

const toUploadedPrescription = ({ patient, file, products = [] }: PrescriptionData, index: number) => ({
  id: Date.now() + index,
  name: patient.name,
  birthdate: patient.birthdate,
  gender: patient.sex,
  fileName: file.filename,
  base64: toDataUri(file.filename, file.base64),
  products,
});

/** Takes over what the package keeps on the phone. */
export async function readPackagePrescriptions(): Promise<void> {
  if (!prescriptionPackage()) return;
  const kept = await packageService('PrescriptionsRepository')
    ?.getPrescriptionsByUser()
    .catch(captureException);
  // Those that the customer has attached hold until the package tells others.
  if (!kept) return;
  const uploadedPrescriptions = kept.map(toUploadedPrescription);
  Container.get(ControlledProvider).setState({ uploadedPrescriptions });
}

export const displayToastUploadedSuccess = () =>
  FlashMessageService.show(
    { type: FlashMessageType.Success, message: Localized.strings.controlled.upload.prescription_added },
    true,
  );

/** The customer comes back to the checkout, maybe from the package's page. */
export async function followPackagePrescriptions(): Promise<void> {
  const count = () => Container.get(ControlledProvider).state.uploadedPrescriptions.length;
  const before = count();
  await readPackagePrescriptions();
  if (count() > before) displayToastUploadedSuccess();
}

/** Controlled medicines are delivered only with a prescription; a store looks at it when it hands them out. */
export const needsPrescription = ({ cart, store }: Pick<CartState, 'cart' | 'store'>): boolean =>
  !store &&
  Boolean(cart?.products.some(isControlledMedicine)) &&
  !isOn('controlled_disable_new_upload_prescription');

export function isPrescriptionMissing(): boolean {
  const { state } = Container.get(CartProvider);
  return needsPrescription(state) && findWithoutPrescription(state.cart?.products ?? []).length > 0;
}

/** What the order says of its controlled medicines. */
export function getControlledInfos(): ControlledInfosInput | null {
  const { state } = Container.get(CartProvider);
  if (!needsPrescription(state)) return null;
  return Container.get(ControlledProvider).convertPrescriptionsToBFF(state.cart?.products ?? []);
}

/** An order takes its prescriptions with it: the next one needs its own. */
export function clearAllUploadedPrescription(): void {
  Container.get(ControlledProvider).cleanPrescriptionState();
  Container.get(UploadPrescriptionProvider).removeAllUploaded();
  packageService('PrescriptionsRepository')?.deletePrescriptionsByUser().catch(captureException);
}
