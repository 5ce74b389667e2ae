import type { EndpointDocuments, Operations as OperationsOf } from '@zq-bc/ports';
import { type Endpoints as OwnDocuments, documents as own } from '../endpoints.generated';

/** Some keys stand for the same document. */
type Endpoints = OwnDocuments & {
  'NotificationRepository.getNotifications': OwnDocuments['TreatmentRepository.getNextTreatmentsList'];
  'TreatmentRepository.getReasons': OwnDocuments['TreatmentRepository.getReasonsByQuery'];
  'TreatmentRepository.saveReminder': OwnDocuments['ReminderRepository.create'];
};

export type Operations = OperationsOf<Endpoints>;

export const documents: EndpointDocuments<Endpoints> = {
  ...own,
  'NotificationRepository.getNotifications': own['TreatmentRepository.getNextTreatmentsList'],
  'TreatmentRepository.getReasons': own['TreatmentRepository.getReasonsByQuery'],
  'TreatmentRepository.saveReminder': own['ReminderRepository.create'],
};
