import { createProvider } from './createProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

/** What somebody who registers has told so far */
export interface MemberEmbedded {
  /** Digits */
  cpf?: string;
  name?: string;
  lastName?: string;
  /** DD/MM/YYYY */
  dateOfBirthday?: string;
  email?: string;
  /** Digits with the area code, without the country's */
  phone?: string;
  /** 00000-000 */
  cep?: string;
  optinCT?: boolean;
  optinQU?: boolean;
  optinWQ?: boolean;
  optinKX?: boolean;
  /** The code of who has told them of the programme, and that member's number */
  mgmCode?: string;
  mgmReferralCode?: string;
}

const initial = { memberEmbedded: {} as MemberEmbedded };

const createOperations = (self: ProviderState<typeof initial>) => ({
  /** Takes the whole record: to change a field, pass a copy. */
  setMember: (memberEmbedded: MemberEmbedded) => self.change({ memberEmbedded }),
});

export const [MemberEmbeddedProvider, useMemberEmbedded] = createProvider(() =>
  useProviderState(initial, createOperations),
);
