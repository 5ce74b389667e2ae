import type { Outcome, Verdict } from '../core/outcome';
import { type CodeProof, type FraudInfo, toFraudInfo } from '../core/protectedRequest';
import type { Answer } from '../core/RestClient';
import { dnaStorage } from '../core/session';

/** The code screen knows the PIN's requests by the way that their origins begin. */
export const PIN_ORIGIN_PREFIX = 'pin';
export const pinOrigin = { pinCreate: 'pinCreate', pinGet: 'pinGet' } as const;

/** What the PIN service answers when it doesn't trust a request yet */
export interface PinVerdict extends Verdict {
  dnaValidationResult?: 'deny' | 'increaseAuth' | 'blockOtp' | 'unknown';
  otpValidationResult?: 'invalid' | 'blockOtp';
  interval?: number;
}

export interface TrustOutcomes {
  /** A code is on its way. The code screen gets what this is called with. */
  onIncreaseAuth?: (fraudInfo: FraudInfo) => void;
  onOtpInvalid?: () => void;
  /** Too many codes were wrong. */
  onOtpBlocked?: (fraudInfo: FraudInfo) => void;
  onFraud?: () => void;
}

/** What shows that it is the member: the code that they have typed, or else the device's fingerprint. */
export const findTrust = async (proof?: CodeProof): Promise<object> =>
  proof ?? { dna: (await dnaStorage.getItem()) ?? null };

const refusals = ['deny', 'increaseAuth', 'invalid', 'blockOtp'];

/** Whether the service holds a request back. */
export function isHeld({ data }: Answer): boolean {
  const { dnaValidationResult: device, otpValidationResult: code }: PinVerdict = Object(data);
  return [device, code].some(result => refusals.includes(String(result)));
}

interface HeldRequest {
  origin: keyof typeof pinOrigin;
  /** The member has typed a code for it: the code screen is open, and hears by itself what has come of that. */
  hasCode: boolean;
  repeat: FraudInfo['repeat'];
}

/** Tells why a request is held back. */
export function tellVerdict(
  answer: Answer,
  { origin, hasCode, repeat }: HeldRequest,
  { onIncreaseAuth, onOtpInvalid, onOtpBlocked, onFraud }: TrustOutcomes,
): Outcome<never> {
  const verdict: PinVerdict = Object(answer.data);
  const { dnaValidationResult: device, otpValidationResult: code, interval } = verdict;
  if (device === 'deny') {
    onFraud?.();
    return { kind: 'fraud', answer };
  }
  const fraudInfo = { ...toFraudInfo(pinOrigin[origin], verdict), interval, repeat };
  if (device === 'increaseAuth' && !hasCode) onIncreaseAuth?.(fraudInfo);
  if (code === 'invalid') onOtpInvalid?.();
  if ((device === 'blockOtp' || code === 'blockOtp') && !hasCode) onOtpBlocked?.(fraudInfo);
  return { kind: 'code', verdict, answer };
}
