import { clock } from '@zq-bc/ports';
import dayjs from 'dayjs';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { UserProvider } from '~/app/core/session';
import type { ControlledInfosInput } from '~/app/data/graphql/operations.generated';
import { isControlledMedicine } from '../controlledMedicine';

export interface UploadedPrescription {
  /** When it was attached, in milliseconds since the epoch. */
  id: number;
  /** The patient's. */
  name: string;
  birthdate: string;
  gender: string;
  fileName: string;
  /** The file as a data URI. */
  base64: string;
  /** The medicines that it was attached for. */
  products: readonly number[];
}

interface CartMedicine {
  sku: number;
  qty: number;
  codTarja?: string | number | null;
}

/** The form in which orders carry files: by the ending of their name, or the whole name where it has none. */
export const toDataUri = (fileName: string, base64: string): string =>
  `data:@file/${fileName.slice(fileName.lastIndexOf('.') + 1)};base64,${base64}`;

/** Tells the prescriptions of what is in the cart from those of what was. */
export const isFor =
  (products: readonly Pick<CartMedicine, 'sku'>[]) =>
  (prescription: UploadedPrescription): boolean =>
    products.some(({ sku }) => prescription.products.includes(sku));

/** The prescriptions that the next order carries. They live in memory alone. */
export class ControlledProvider extends CustomerContainer<{
  uploadedPrescriptions: readonly UploadedPrescription[];
}> {
  state = { uploadedPrescriptions: [] as readonly UploadedPrescription[] };

  addNewPrescription(prescription: UploadedPrescription): void {
    this.setState(({ uploadedPrescriptions }) => ({
      uploadedPrescriptions: [...uploadedPrescriptions, prescription],
    }));
  }

  removeUploadedPrescription(id: number): void {
    this.setState(({ uploadedPrescriptions }) => ({
      uploadedPrescriptions: uploadedPrescriptions.filter(prescription => prescription.id !== id),
    }));
  }

  cleanPrescriptionState(): void {
    this.setState({ uploadedPrescriptions: [] });
  }

  /** The order's part about its controlled medicines; nothing without a prescription. */
  convertPrescriptionsToBFF(products: readonly CartMedicine[]): ControlledInfosInput | null {
    const uploadedPrescriptions = this.state.uploadedPrescriptions.filter(isFor(products));
    const { user } = Container.get(UserProvider).state;
    const [first] = uploadedPrescriptions;
    if (!first || !user) return null;
    const phone = user.phoneMobile?.replace(/\D/g, '');
    return {
      customer: { document: user.cpf, telephone: phone ? Number(phone) : null, userId: Number(user.id) },
      patient: {
        name: first.name,
        gender: first.gender,
        dateOfBirthday: first.birthdate,
        dateOfIssue: dayjs(clock.now()).format('DD/MM/YYYY'),
      },
      files: uploadedPrescriptions.map(({ fileName, base64 }) => ({ name: fileName, data: base64 })),
      products: products
        .filter(isControlledMedicine)
        .map(({ sku, qty }) => ({ code: sku, purchaseQuantity: qty })),
    };
  }
}
