import type { MutationVariables } from '~/app/core/graphql';

type SignUpRecord = MutationVariables<'pbm-sign-up'>['signUp'];

const consents = ['acceptTerm', 'acceptPhone', 'acceptSMS', 'acceptEmail', 'acceptMail'] as const;
export type Consent = (typeof consents)[number];

/** The form's values by their names. A tick box holds the list of what is ticked. */
export interface SignUpFormData extends Omit<SignUpRecord, Consent | 'addressNumber' | 'cpf'> {
  number?: string;
}
type Ticks = Partial<Record<Consent, readonly unknown[]>>;

interface Applicant {
  sku?: number;
  skuString?: string;
  /** With which the discount was asked for, whatever the form holds. */
  cpf: string;
}

/** What a programme is told of its new member. */
export function toSignUpRecord(data: SignUpFormData & Ticks, applicant: Applicant): SignUpRecord {
  const { number: addressNumber, gender, ...fields } = data;
  const given = consents.map(name => [name, Boolean(data[name]?.length)] as const);
  return {
    ...fields,
    ...(addressNumber !== undefined && { addressNumber }),
    gender: gender ? Number(gender) : null,
    ...(Object.fromEntries(given) as Record<Consent, boolean>),
    ...applicant,
  };
}
