import { apiClient } from '../core/clients';
import { type Decided, Decision } from '../core/decisions';
import { watchMember } from '../core/member';
import type { Verdict } from '../core/outcome';
import { type CodeProof, sendProtected } from '../core/protectedRequest';
import type { Answer } from '../core/RestClient';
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
interface TransferResult {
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
function toResult(outcome: Decided): TransferResult | undefined {
  if (outcome.kind === 'done') return { status: 200 };
  if (outcome.kind === 'earlier') return undefined;
  const { status, data } = outcome.answer ?? {};
  if (status === 400) return toRefusal(data);
  if (status !== 403 || !data) return undefined;
  const verdict: Verdict = outcome.kind === 'code' ? outcome.verdict : Object(data);
  const { Token: MFA_Token, TransactionID: MFA_TransactionID, Authorized, Fraud } = verdict;
  return { status, MFA_Token, MFA_TransactionID, Authorized, Fraud };
}

/** A check that goes on may leave out what it has told before. */
const fillIn = (outcome: Decided, { MFA_Token, MFA_TransactionID }: TransferResult): Decided =>
  outcome.kind === 'code'
    ? {
        ...outcome,
        verdict: {
          ...outcome.verdict,
          Token: outcome.verdict.Token || MFA_Token,
          TransactionID: outcome.verdict.TransactionID || MFA_TransactionID,
        },
      }
    : outcome;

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
   * Sends the points; with what the code screen knows, or the same decision, it is another try of the same transfer. Go by
   * the outcome that it gives: `pointsTransferData` may still be an earlier one's.
   */
  async sendPointsTransfer(
    code?: string,
    token?: string,
    transactionID?: string,
    capability?: string,
    decision = new Decision(),
  ): Promise<Decided> {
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
    const body = {
      MemberNumber: self.memberNumber,
      ToMemberNumber: withoutMask(toMemberNumber),
      Points: points,
      OriginRedempPartner_c: isStandAlone() ? partnerInitials.ZOLT : self.inputs.partner,
    };
    const subject = `${body.MemberNumber} ${body.ToMemberNumber}`;
    const isDone = ({ status }: Answer) => status === 200;
    const request = { decision, path: 'pointsTransfer', body, subject, isDone };
    const answer = await sendProtected(request, proof);
    if (!isSameMember()) return answer;
    const outcome = fillIn(answer, self.read().pointsTransferData);
    const result = toResult(outcome);
    self.change({ loading: false, ...(result && { pointsTransferData: result }) });
    if (outcome.kind === 'done' || outcome.kind === 'earlier') dispatch(loadBalance(self.memberNumber));
    return outcome;
  },

  /** Back to an empty transfer; with `all` a receiver who is still being looked up no longer counts. */
  cleanTransferData(all = true): void {
    if (all) self.reset();
    self.change({
      pointsTransferData: {},
      points: '',
      ...(all && { pointsTransferValidationData: null }),
    });
  },
});

function usePointsTransferValue() {
  const { partner } = useParams();
  const { config } = useApiConfig();
  const { loginSignup } = useAuth();
  return useProviderState(initial, createOperations, { partner, config, loginSignup });
}

/** Points that one member sends to another */
export const [PointsTransferProvider, usePointsTransfer] = createProvider(usePointsTransferValue);
