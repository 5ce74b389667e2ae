import { useState } from 'react';
import { apiClient } from '../core/clients';
import { memberNumberStorage } from '../core/session';
import { createProvider } from './createProvider';
import { useMain } from './MainProvider';

/** What the app reads of the programme's record of a member. */
export interface Member {
  MemberNumber: string;
  LoyMemberId: number;
  PartyNumber: string;
  StatusCode: string;
  CPF_c: string;
  ContactName: string;
  ContactFirstName: string;
  DateOfBirth: string;
  Email_c: string;
  Phone_c: string;
  PostalCode: string;
  Gender_c: string;
  OptIn_WQ_c: string;
  OptIn_KX_c: string;
  OptIn_QU_c: string;
  OptIn_CT_c: string;
  OriginPartner_c: string;
  PartnerTier_c: string;
  MGMCode_c: string;
  PotentialFraudulent_c: boolean;
}

function useUserValue() {
  const { memberNumberContext } = useMain();
  const [user, replaceUser] = useState<Partial<Member>>({});

  return {
    user,
    /** Gives an empty text, or what went wrong; the record is then the programme's answer. */
    async getUser(): Promise<unknown> {
      try {
        const memberNumber = memberNumberContext || (await memberNumberStorage.getItem());
        const { data } = await apiClient.get<Member>(`members/${memberNumber}`);
        replaceUser(data);
        return '';
      } catch (failure) {
        replaceUser(failure as Partial<Member>);
        return failure;
      }
    },
    setUser: (change: Partial<Member>) => replaceUser(held => ({ ...held, ...change })),
    cleanUser: () => replaceUser({}),
  };
}

export const [UserProvider, useUser] = createProvider(useUserValue);
