import type { MemberMedication, StoredSchedule } from '../state/AdherenceState';

/** A medicine's reminders as they are stored. */
export interface StoredReminder
  extends Pick<MemberMedication, 'repurchase_date' | 'repurchase_frequency_type'> {
  schedule_info: StoredSchedule;
}

/** The medicine whose reminder is changed, and what is stored of it. */
export interface EditParams extends StoredReminder {
  medication: MemberMedication['medication_info'];
  care: MemberMedication['care_info'];
  member_medication_id: string;
}
