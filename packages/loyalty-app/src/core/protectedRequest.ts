import { type Decided, type DecidedRequest, decide } from './decisions';
import { watchMember } from './member';
import { navigate } from './navigation';
import type { Verdict } from './outcome';
import { dnaStorage } from './session';

/** What stands in place of the device's fingerprint once the member has typed a code */
export interface CodeProof {
  MFA_Code?: string;
  MFA_Token?: string;
  MFA_TransactionID?: string;
  Capability?: string;
}

/** For decisions that spend points or give them back: the programme wants to know who asks. */
export async function sendProtected<Data>(
  request: DecidedRequest,
  proof: CodeProof = {},
): Promise<Decided<Data>> {
  const hasCode = Boolean(proof.MFA_Code || proof.MFA_Token || proof.MFA_TransactionID);
  return decide(request, hasCode ? proof : { ...proof, Dna: (await dnaStorage.getItem()) ?? null });
}

/** What the code screen gets, beside the origin. */
export interface FraudInfo {
  fraudValidationOrigin: string;
  token?: string;
  transactionID?: string;
  passcodeAttemptsLeft?: number | string;
  /** In seconds */
  unlockIn?: number;
  /** Only of a PIN's code that is blocked */
  interval?: number;
  /** Sends what was held back once more, with the code. "code" means that it was wrong; anything else leads on. */
  repeat?(proof: CodeProof): Promise<Decided>;
}

export const toFraudInfo = (origin: string, verdict: Verdict): FraudInfo => ({
  fraudValidationOrigin: origin,
  token: verdict.Token,
  transactionID: verdict.TransactionID,
  passcodeAttemptsLeft: verdict.passcode_attempts_left,
  unlockIn: verdict.unlock_in,
});

/** How it ended for the member, who may have typed a code in between */
export type Ended<Result extends Decided = Decided> = Exclude<Result, { kind: 'code' }>;

/**
 * Runs a protected request and, when the programme wants a code, opens the screen that asks for it. `onEnd` hears how it
 * ended, with a code in between or without; another member hears nothing.
 */
export async function withCode<Result extends Decided>(
  origin: string,
  send: (proof?: CodeProof) => Promise<Result>,
  onEnd: (outcome: Ended<Result>) => void,
): Promise<void> {
  const isSameMember = watchMember();
  const repeat = async (proof?: CodeProof) => {
    const outcome = await send(proof);
    if (outcome.kind !== 'code' && isSameMember()) onEnd(outcome as Ended<Result>);
    return outcome;
  };
  const outcome = await repeat();
  if (outcome.kind !== 'code' || !isSameMember()) return;
  const fraudInfo: FraudInfo = { ...toFraudInfo(origin, outcome.verdict), repeat };
  navigate('Mfa', { fraudInfo });
}
