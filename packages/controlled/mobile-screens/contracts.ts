import type { Prescription } from '@zq-bc-controlled/business-impl/contracts';
import type { ReactElement } from 'react';
import type { TextStyle } from 'react-native';

/** Draws the prescriptions that the customer has attached. */
export interface UploadContentFactory {
  create(
    prescriptions: readonly Prescription[],
    onRemove: (id: string) => void,
    onAdd: () => void,
    textStyle?: TextStyle,
  ): ReactElement;
}

/** Draws what is asked of the patient. */
export interface PatientDataSectionComponentFactory {
  create(): ReactElement;
}

/** Draws the part of the checkout that collects prescriptions; nothing while the cart needs none. */
export interface PrescriptionUploadComponentFactory {
  createUploadComponent(): ReactElement | null;
  createMessageComponent(): ReactElement | null;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    /** Accepts several prescriptions. */
    DefaultUploadContentFactory: UploadContentFactory;
    /** Accepts one. */
    SimpleUploadContentFactory: UploadContentFactory;
    /** The one of both that the screens use. */
    PrescriptionUploadContentFactory: UploadContentFactory;
    PatientDataSectionComponentFactory: PatientDataSectionComponentFactory;
    PrescriptionUploadControlledFactory: PrescriptionUploadComponentFactory;
  }
}
