export interface CareMedicationInfo {
  member_medication_id: number | string;
  /** "YYYY-MM-DD" */
  repurchase_date?: string | null;
  medication_info: { medication_name: string; dosage?: string | null };
}

export interface CareInfo {
  id: number | string;
  name: string;
  member_medications_info: CareMedicationInfo[];
}

/** Between a customer and somebody who looks after their medicines. */
interface CaregiverLink {
  member_caregiver_id: number | string;
  cares_info: CareInfo[];
  /** When the invitation was accepted. */
  accepted_at?: string | null;
}

interface Invitation extends CaregiverLink {
  /** Until when its code can be used. */
  expiration_date?: string | null;
  /** How often its code was sent again. */
  resend_token_attempts?: number | null;
  /** Digits only. */
  phone: string;
}

/** Somebody whom the customer has invited. */
export interface CaregiverList extends Invitation {
  caregiver_name: string;
  /** "PENDING" until the code was entered, then "ACCEPTED" or "ACTIVE", which mean the same. */
  caregiver_status: string;
}

/** Somebody who has invited the customer. */
export interface CaregiverMember extends Invitation {
  member_name: string;
}

/** Somebody whom the customer supports, with what is to be bought next. */
export interface Patient extends CaregiverLink {
  member_name: string;
}

export interface PatientsNextRepurchases {
  total_member_supported: number;
  supported_repurchases_info: Patient[];
}

/** The customer's caregivers. */
export interface Caregivers {
  count_caregivers: number;
  caregivers: CaregiverList[];
}

/** A medicine that the customer shares with a caregiver. */
export interface SelectedMedication {
  /** The medicine's id. */
  value: string;
  medication: string;
  /** The id of what it is taken for. */
  treatment: string;
  treatmentName: string;
  repurchase_date?: Date | null;
}

/** An invitation; the phone as it was typed. */
export interface CaregiverInvite {
  caregiver_info: {
    name: string;
    phone: string;
    email?: null;
    member_medication_ids: number[];
  };
}

export interface CaregiverChange {
  caregiver_info: CaregiverInvite['caregiver_info'] & { member_caregiver_id: number | string };
}

/** When a shared medicine is to be bought again. */
export interface RepurchaseInfo {
  member_medication_id: number;
  /** Its day counts, in the phone's time. */
  repurchase_date: Date;
  repurchase_frequency_type: string;
}

/** The link that is to end, or whose code is to be sent again; `cpf` is the logged-in customer's. */
export interface CaregiverLinkInput {
  cpf: string;
  member_caregiver_id: number | string;
}

/** Whom the customer supports from now on. */
export interface AcceptedInvite {
  id: string;
  member_name: string;
}
