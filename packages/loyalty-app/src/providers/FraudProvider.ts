import { apiClient } from '../core/clients';
import { answerOf } from '../core/failures';
import type { Verdict } from '../core/outcome';
import { accessTokenStorage, dnaStorage } from '../core/session';
import { isStandAlone } from '../core/settings';
import { createProvider } from './createProvider';
import { type MemberEmbedded, useMemberEmbedded } from './MemberEmbeddedProvider';
import type { ProviderState } from './ProviderState';
import { type Member, useUser } from './UserProvider';
import { useProviderState } from './useProviderState';

interface AnalysisAnswer extends Verdict {
  IDDevice?: number | string;
  event?: { code?: string };
}

interface FraudAnalysis {
  fraud?: boolean;
  authorized?: boolean;
  transactionID?: string;
  token?: string;
  passcodeAttemptsLeft?: number | string;
  unlockIn?: number;
  idDevice?: number | string;
  code?: string;
  status?: number;
}

const toAnalysis = (answer: AnalysisAnswer): FraudAnalysis => ({
  fraud: answer.Fraud,
  authorized: answer.Authorized,
  transactionID: answer.TransactionID,
  token: answer.Token,
  passcodeAttemptsLeft: answer.passcode_attempts_left,
  unlockIn: answer.unlock_in,
});

const initial = { isLoadingFraud: false };

interface Inputs {
  user: Partial<Member>;
  memberEmbedded: MemberEmbedded;
}

/** Leaves out what isn't given. */
const given = (fields: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined && value !== ''));

const createOperations = (self: ProviderState<typeof initial, Inputs>) => ({
  /**
   * Asks how far the programme trusts the member on this device, and with a capability ("sms", "call") for a new code.
   * Nothing means that there was no answer to go by.
   */
  async sendFraudAnalyze(
    isUpdate: boolean,
    token?: string,
    transactionID?: string,
    capability?: string,
    integrationContext?: string,
  ): Promise<FraudAnalysis | null | undefined> {
    const { user, memberEmbedded } = self.inputs;
    const { answer, failure } = await self.load<AnalysisAnswer>({
      what: 'analysis',
      flag: 'isLoadingFraud',
      async send() {
        const [dna, accessToken] = await Promise.all([
          dnaStorage.getItem(),
          isStandAlone() ? accessTokenStorage.getItem() : undefined,
        ]);
        return apiClient.post('fraud/analyse', {
          CPF_c: user.MemberNumber || memberEmbedded.cpf || self.memberNumber,
          Dna: dna ?? null,
          EmailAddress: user.Email_c || memberEmbedded.email,
          MobileNumber: user.Phone_c || memberEmbedded.phone,
          OriginIPAddress: '127.0.0.1',
          UpdateMember: isUpdate,
          ...given({
            IntegrationContext: integrationContext,
            Token: token || accessToken,
            TransactionID: transactionID,
            Capability: capability,
          }),
        });
      },
      done: () => ({}),
    });
    if (answer) return answer.status === 200 ? toAnalysis(answer.data) : null;

    const refusal = answerOf(failure);
    if (refusal?.status !== 403 || !refusal.data) return undefined;
    const verdict: AnalysisAnswer = Object(refusal.data);
    return { ...toAnalysis(verdict), idDevice: verdict.IDDevice, code: verdict.event?.code, status: 403 };
  },

  /** Tells whether the code is right; nothing when there was no answer. */
  async sendDnaValidation(
    code: string,
    token: string,
    transactionID: string,
    deviceId?: number | string,
    capability?: string,
  ): Promise<Verdict | undefined> {
    const { answer } = await self.load<Verdict>({
      what: 'validation',
      flag: 'isLoadingFraud',
      send: () =>
        apiClient.post('fraud/dna', {
          MemberId: self.inputs.user.MemberNumber,
          Code: code,
          Token: token,
          TransactionID: transactionID,
          ...given({
            IDDevice: deviceId === undefined ? undefined : String(deviceId),
            Capability: capability,
          }),
        }),
      done: () => ({}),
    });
    return answer?.data;
  },
});

function useFraudValue() {
  const { user } = useUser();
  const { memberEmbedded } = useMemberEmbedded();
  return useProviderState(initial, createOperations, { user, memberEmbedded });
}

/** The programme's check of who asks, before it spends points or changes a member */
export const [FraudProvider, useFraud] = createProvider(useFraudValue);
