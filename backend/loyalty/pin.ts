import type { Route } from '../http/Route.ts';
import { accountOf } from './accounts.ts';
import { askForCode, type CodeCheck, isCodeRight, toVerdict } from './codeCheck.ts';
import { forMembers, json, type MemberCall } from './services.ts';

interface Analysis {
  dna?: string | null;
  code?: string;
  token?: string;
  transactionID?: string;
  MFA_Code?: string;
  MFA_Token?: string;
  MFA_TransactionID?: string;
}

/** The PIN service's way of asking for a code, or nothing when it trusts the member */
function refuseUntrusted({ state, customer }: MemberCall, analysis: Analysis = {}) {
  const { cpf } = customer.user;
  const code = analysis.MFA_Code ?? analysis.code;
  const asks = state.settings.loyaltyCheck;
  if (asks === 'fraud') return { dnaValidationResult: 'deny' };
  if (!code) {
    if (asks === 'none') return undefined;
    const check = askForCode(state, cpf);
    const { unlock_in } = toVerdict(check);
    return { dnaValidationResult: unlock_in > 0 ? 'blockOtp' : 'increaseAuth', ...toVerdict(check) };
  }
  // This service knows a check by its transaction alone.
  const known = state.loyaltyCodes.get(cpf);
  const transaction = analysis.MFA_TransactionID ?? analysis.transactionID;
  if (isCodeRight(state, cpf, code, known?.token, transaction)) return undefined;
  const verdict = toVerdict(state.loyaltyCodes.get(cpf) ?? askForCode(state, cpf));
  return { otpValidationResult: verdict.unlock_in > 0 ? 'blockOtp' : 'invalid', ...verdict };
}

async function save(call: MemberCall) {
  const { pin, fraudAnalysisData }: { pin: string; fraudAnalysisData?: Analysis } = await call.request.json();
  if (!/^\d{4}$/.test(pin)) return json({ detail: 'A senha precisa ter 4 dígitos' }, 400);
  const account = accountOf(call.state, call.customer);
  if (pin === account.pin) return json({ detail: 'A nova senha deve ser diferente da anterior' }, 400);
  const refusal = refuseUntrusted(call, fraudAnalysisData);
  if (refusal) return refusal;
  account.pin = pin;
  return json({}, 201);
}

/** What the programme's PIN card asks with: the device is known, or a code goes out. */
const toChallenge = ({ customer }: MemberCall, check: CodeCheck) => ({
  transactionId: check.transaction,
  codeExpirationTime: 60,
  maskedPhone: `(**) *****-${customer.user.phoneMobile?.slice(-4)}`,
});

const deviceServices: Record<string, (call: MemberCall) => unknown> = {
  'POST device/dna': call => {
    const { state, customer } = call;
    if (state.settings.loyaltyCheck === 'none') return { pin: accountOf(state, customer).pin };
    if (state.settings.loyaltyCheck === 'fraud') return json({}, 403);
    const check = askForCode(state, customer.user.cpf);
    const { unlock_in } = toVerdict(check);
    return unlock_in > 0 ? json({ retryAfter: unlock_in }, 429) : json(toChallenge(call, check), 401);
  },
  'POST device/code': async ({ state, customer, request }) => {
    const { code, transactionId }: { code: string; transactionId: string } = await request.json();
    const { cpf } = customer.user;
    const known = state.loyaltyCodes.get(cpf);
    if (isCodeRight(state, cpf, code, known?.token, transactionId))
      return { pin: accountOf(state, customer).pin };
    const { unlock_in } = toVerdict(known ?? askForCode(state, cpf));
    return unlock_in > 0 ? json({ retryAfter: unlock_in }, 429) : json({}, 400);
  },
  'POST device/incident': ({ state }) => json({ lookupname: `2026-${state.nextId()}` }, 201),
};

/** The PIN for partners' tills */
export const pinRoutes: Route[] = forMembers(
  {
    'GET pin4/has': ({ state, customer }) =>
      accountOf(state, customer).pin ? {} : json({ detail: 'Sem senha' }, 404),
    'POST pin4': save,
    'PUT pin4': save,
    'POST pin4/retrieve': async call => {
      const { pin } = accountOf(call.state, call.customer);
      if (!pin) return json({ detail: 'Sem senha' }, 404);
      const { fraudAnalysisData }: { fraudAnalysisData?: Analysis } = await call.request.json();
      return refuseUntrusted(call, fraudAnalysisData) ?? json(pin);
    },
    ...deviceServices,
  },
  '/app/v3/pin/v1/',
);
