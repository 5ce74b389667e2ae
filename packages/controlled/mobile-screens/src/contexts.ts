import type { PatientDataErrorState } from '@zq-bc-controlled/business-impl/contracts';
import { createContext } from 'react';

/** What is wrong with the patient's data, for the sections that show it. */
export const PatientDataErrorContext = createContext<PatientDataErrorState | undefined>(undefined);

export type MessageType = 'error' | 'success';

interface PrescriptionMessage {
  msg: string;
  type: MessageType;
  setErrorMessage(text: string): void;
  setSuccessMessage(text: string): void;
}

export const PrescriptionMessageContext = createContext<PrescriptionMessage>({
  msg: '',
  type: 'error',
  setErrorMessage() {},
  setSuccessMessage() {},
});
