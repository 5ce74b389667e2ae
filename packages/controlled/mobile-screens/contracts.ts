import type { ReactElement } from 'react';

/** Draws the prescriptions that the customer has attached. */
export interface UploadContentFactory {
  create(prescriptions: unknown[], onRemove: (id: string) => void, onAdd: () => void): ReactElement;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    /** Accepts several prescriptions. */
    DefaultUploadContentFactory: UploadContentFactory;
    /** Accepts one. */
    SimpleUploadContentFactory: UploadContentFactory;
    /** The one of both that the screens use. */
    PrescriptionUploadContentFactory: UploadContentFactory;
  }
}
