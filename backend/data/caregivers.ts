/** Somebody who looks after a customer's medicines, or is invited to */
export interface CaregiverLink {
  id: number;
  memberId: number;
  name: string;
  /** Digits only */
  phone: string;
  /** Which of the customer's treatments they see */
  treatmentIds: number[];
  /** What was sent to the phone, and until when it holds */
  code: string;
  expiresAt: number;
  resends: number;
  /** The caregiver's own account, since they accepted */
  accepted?: { customerId: number; at: number };
}

const DAY = 86_400_000;
export const CODE_TIME = 7 * DAY;
/** Every invitation has this code. */
export const INVITATION_CODE = '12345';

const BENEDITA = 1006;
const CAETANO = 1004;

export function createCaregivers(): CaregiverLink[] {
  const common = { memberId: BENEDITA, code: INVITATION_CODE, resends: 0, expiresAt: Date.now() + CODE_TIME };
  return [
    {
      ...common,
      id: 7001,
      name: 'Caetano Rocha',
      phone: '11987650988',
      treatmentIds: [5001, 5006],
      accepted: { customerId: CAETANO, at: Date.now() - 9 * DAY },
    },
    { ...common, id: 7002, name: 'Marina Teles', phone: '11987654321', treatmentIds: [5001] },
  ];
}
