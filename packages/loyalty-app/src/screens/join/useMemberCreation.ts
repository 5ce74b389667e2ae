import { clock } from '@zq-bc/ports';
import { useRef, useState } from 'react';
import { apiClient } from '../../core/clients';
import { answerOf } from '../../core/failures';
import { navigate, startOver } from '../../core/navigation';
import { isLost, type Outcome, toOutcome } from '../../core/outcome';
import { type CodeProof, type Ended, withCode } from '../../core/protectedRequest';
import { dnaStorage } from '../../core/session';
import { parseJson } from '../../core/storage';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { useAuth } from '../../providers/AuthProvider';
import { type MemberEmbedded, useMemberEmbedded } from '../../providers/MemberEmbeddedProvider';
import { useParams } from '../../providers/ParamsProvider';
import type { Member } from '../../providers/UserProvider';
import { useFailurePage } from '../../routes/useFailurePage';
import { standingOf } from '../start/standing';
import { formatBirthDate } from './formValidation';
import { joinFailure } from './joinFailure';

interface Consent {
  partner: string;
  acceptsMessages: boolean;
}

/** What the programme needs to know of a new member */
function toRecord(person: MemberEmbedded, { partner, acceptsMessages }: Consent) {
  const now = clock.now().toISOString();
  return {
    AcceptPrivacyPolicy_c: true,
    AcceptProgramRules_c: true,
    CPF_c: person.cpf,
    ContactFirstName: person.name,
    ContactLastName: person.lastName,
    Country: 'BR',
    DateOfBirth: formatBirthDate(person.dateOfBirthday ?? ''),
    Email_c: person.email,
    Gender_c: 'UNKNOWN',
    MemberNumber: person.cpf,
    ...(person.optinCT && { OptIn_CT_c: now }),
    ...(person.optinKX && { OptIn_KX_c: now }),
    ...(person.optinWQ && { OptIn_WQ_c: now }),
    ...(person.optinQU && { OptIn_QU_c: now }),
    OptIn_ZLT_c: now,
    OriginPartner_c: partner,
    Phone_c: `55${person.phone}`,
    PostalCode: person.cep?.replace('-', ''),
    ...(person.mgmReferralCode && { ReferredByNumber: person.mgmReferralCode }),
    SuppressEmail: !acceptsMessages,
    SuppressSMS: !acceptsMessages,
  };
}

/** With this the programme refuses whoever is a member. */
const CONFLICT = 409;

/** Whether the programme knows them as a member: an answer that got lost may have said so. Visitors are told nothing. */
async function isMember(cpf?: string): Promise<boolean> {
  try {
    return standingOf((await apiClient.get<Member>(`members/${cpf}`)).data) === 'member';
  } catch {
    return false;
  }
}

/** Makes whoever has registered a member, once the programme has seen the code that it sends them. */
export function useMemberCreation() {
  const { memberEmbedded: person } = useMemberEmbedded();
  const { partner } = useParams();
  const { config } = useApiConfig();
  const { loginSignup } = useAuth();
  const { analyticsZQEvent } = useAnalytics();
  const showFailure = useFailurePage();
  const [isCreating, setIsCreating] = useState(false);
  /** A request that nobody has answered may have made them a member. */
  const isInDoubt = useRef(false);

  const end = (outcome: Ended<Outcome>) =>
    outcome.kind === 'done'
      ? startOver('SuccessCreateMember')
      : showFailure(
          outcome,
          joinFailure(() => navigate('Regulation'), outcome),
        );

  const create = async (acceptsMessages: boolean) => {
    void analyticsZQEvent('interaction', {
      eventCategory: 'cadastro_zolt',
      eventAction: 'clicou',
      eventLabel: 'concluir_cadastro',
    });

    const findTrust = async () => {
      const fingerprint = (await dnaStorage.getItem()) ?? (await loginSignup(config));
      return { DNA: parseJson(fingerprint) ?? fingerprint };
    };
    const postCreateMemberFromMFA = async (proof?: CodeProof): Promise<Outcome> => {
      const record = toRecord(person, { partner, acceptsMessages });
      try {
        const answer = await apiClient.post('members', { ...record, ...(proof ?? (await findTrust())) });
        // Whoever hasn't become a member is told why in the body, under any status.
        if (![200, 201].includes(answer.status)) throw answer;
        return { kind: 'done', status: answer.status, data: answer.data };
      } catch (failure) {
        const outcome = toOutcome(failure, true);
        if (outcome.kind !== 'failed') return outcome;
        const wasMadeBefore = isInDoubt.current && outcome.answer?.status === CONFLICT;
        if (wasMadeBefore || (await isMember(person.cpf)))
          return { kind: 'done', status: 200, data: answerOf(failure)?.data };
        const asksAgain = isLost(outcome) && !isInDoubt.current;
        isInDoubt.current ||= outcome.why === 'unknown';
        return asksAgain ? postCreateMemberFromMFA(proof) : outcome;
      }
    };

    setIsCreating(true);
    await withCode('regulation', postCreateMemberFromMFA, end);
    setIsCreating(false);
  };

  return { create, isCreating };
}
