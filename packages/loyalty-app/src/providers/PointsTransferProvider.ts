import { apiClient } from '../core/clients';
import { watchMember } from '../core/member';
import { type CodeProof, type Outcome, sendProtected, type Verdict } from '../core/protectedRequest';
import { dnaStorage } from '../core/session';
import { isStandAlone, partnerInitials } from '../core/settings';
import { loadBalance } from '../store/balance';
import { dispatch } from '../store/store';
import { useApiConfig } from './ApiConfigProvider';
import { useAuth } from './AuthProvider';
import type { ApiConfig } from './apiConfig';
import { createProvider } from './createProvider';
import { useParams } from './ParamsProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

export interface Receiver {
  /** Is a member who can receive points */
  Checked: boolean;
  FirstName?: string;
  LastName?: string;
}

/** What became of the last transfer; empty before one */
export interface TransferResult {
  status?: number;
  /** Of a refusal, which says in `message` why and in `buttonText` what to do */
  code?: string;
  title?: string;
  buttonText?: string;
  message?: string;
  /** Of the check that wants a code */
  MFA_Token?: string;
  MFA_TransactionID?: string;
  Authorized?: boolean;
  Fraud?: boolean;
}

const initial = {
  toMemberNumber: '',
  points: '',
  pointsTransferValidationData: undefined as Receiver | null | undefined,
  pointsTransferData: {} as TransferResult,
  loading: false,
};

interface Inputs {
  partner: string;
  config: ApiConfig;
  loginSignup(config: ApiConfig): Promise<string | undefined>;
}

const withoutMask = (cpf: string) => cpf.replace('.', '').replace('.', '').replace('-', '');

function toRefusal(data: unknown): TransferResult {
  const { code, message } = Object(Object(data).event);
  const isTooMuch = ['ZL0020', 'ZL0021'].includes(code);
  return {
    status: 400,
    code,
    message,
    title: isTooMuch ? 'Quantidade máxima atingida' : 'Limite de transações atingido',
    buttonText: isTooMuch ? 'Tentar outro valor' : 'Voltar para o início',
  };
}

/** The result that the screens read, or nothing when there is none to go by */
function toResult(outcome: Outcome, before: TransferResult): TransferResult | undefined {
  if (outcome.kind === 'done') return outcome.status === 200 ? { status: 200 } : undefined;
  const { status, data } = outcome.answer ?? {};
  if (status === 400) return toRefusal(data);
  if (status !== 403 || !data) return undefined;
  const { Token, TransactionID, Authorized, Fraud }: Verdict = Object(data);
  return {
    status,
    MFA_Token: Token || before.MFA_Token,
    MFA_TransactionID: TransactionID || before.MFA_TransactionID,
    Authorized,
    Fraud,
  };
}

const createOperations = (self: ProviderState<typeof initial, Inputs>) => ({
  setToMemberNumber: (toMemberNumber: string) => self.change({ toMemberNumber }),
  setPoints: (points: string) => self.change({ points }),

  /** Looks whether the receiver is a member. Gives what went wrong, if anything did. */
  async getPointsTransferValidation(): Promise<unknown> {
    const { failure } = await self.load<Receiver>({
      what: 'receiver',
      flag: 'loading',
      async send() {
        const { loginSignup, config } = self.inputs;
        if (!(await dnaStorage.getItem())) await loginSignup(config);
        const receiver = encodeURIComponent(withoutMask(self.read().toMemberNumber));
        return apiClient.get(`pointsTransferValidation/${self.memberNumber}?ToMemberNumber=${receiver}`);
      },
      done: ({ data }) => ({ pointsTransferValidationData: data }),
      failed: () => ({ pointsTransferValidationData: { Checked: false } }),
    });
    return failure;
  },

  /**
   * Sends the points; with what the code screen knows it is another try of the same transfer. Gives the result of a
   * refusal, what went wrong without one, and nothing after a success: go by what it gives, not by an earlier result.
   */
  async sendPointsTransfer(
    code?: string,
    token?: string,
    transactionID?: string,
    capability?: string,
  ): Promise<unknown> {
    const { toMemberNumber, points } = self.read();
    const isSameMember = watchMember();
    const proof: CodeProof = {
      ...((code || token || transactionID) && {
        MFA_Token: token,
        MFA_TransactionID: transactionID,
        MFA_Code: code,
      }),
      ...(capability && { Capability: capability }),
    };
    self.change({ loading: true });
    const outcome = await sendProtected(
      'pointsTransfer',
      {
        MemberNumber: self.memberNumber,
        ToMemberNumber: withoutMask(toMemberNumber),
        Points: points,
        OriginRedempPartner_c: isStandAlone() ? partnerInitials.ZOLT : self.inputs.partner,
      },
      proof,
    );
    if (!isSameMember()) return undefined;
    const result = toResult(outcome, self.read().pointsTransferData);
    self.change({ loading: false, ...(result && { pointsTransferData: result }) });
    if (outcome.kind === 'done') {
      dispatch(loadBalance(self.memberNumber));
      return undefined;
    }
    return result ?? (outcome.kind === 'failed' ? outcome.failure : undefined);
  },

  cleanTransferData: (all = true) =>
    self.change({
      pointsTransferData: {},
      points: '',
      ...(all && { toMemberNumber: '', pointsTransferValidationData: null }),
    }),
});

function usePointsTransferValue() {
  const { partner } = useParams();
  const { config } = useApiConfig();
  const { loginSignup } = useAuth();
  return useProviderState(initial, createOperations, { partner, config, loginSignup });
}

/** Points that one member sends to another */
export const [PointsTransferProvider, usePointsTransfer] = createProvider(usePointsTransferValue);
