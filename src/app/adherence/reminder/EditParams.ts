import type { MemberMedication, StoredSchedule } from '../state/AdherenceState';

/** The medicine whose reminder is changed, and what is stored of it. */
export interface EditParams extends Pick<MemberMedication, 'repurchase_date' | 'repurchase_frequency_type'> {
  medication: MemberMedication['medication_info'];
  schedule_info: StoredSchedule;
  care: MemberMedication['care_info'];
  member_medication_id: string;
}
