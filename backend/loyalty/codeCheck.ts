import { randomUUID } from 'node:crypto';
import type { State } from '../state.ts';
import { json } from './services.ts';

const CODE = '123456';
const ATTEMPTS = 3;
const BLOCK_SECONDS = 300;

/** How far somebody has come with a code, by CPF */
export interface CodeCheck {
  token: string;
  transaction: string;
  attemptsLeft: number;
  blockedUntil: number;
}

/** What comes along with a request that needs the programme's trust */
export interface Proof {
  MFA_Code?: string;
  MFA_Token?: string;
  MFA_TransactionID?: string;
}

const secondsLeft = ({ blockedUntil }: CodeCheck) =>
  Math.max(0, Math.ceil((blockedUntil - Date.now()) / 1000));

/** Sends a code, unless the last three were wrong a moment ago. */
export function askForCode(state: State, cpf: string): CodeCheck {
  const known = state.loyaltyCodes.get(cpf);
  if (known && secondsLeft(known) > 0) return known;
  const check = {
    token: randomUUID(),
    transaction: randomUUID(),
    attemptsLeft: known?.attemptsLeft || ATTEMPTS,
    blockedUntil: 0,
  };
  state.loyaltyCodes.set(cpf, check);
  return check;
}

export const toVerdict = (check: CodeCheck, isFraud = false) => ({
  Fraud: isFraud,
  Authorized: false,
  Token: check.token,
  TransactionID: check.transaction,
  passcode_attempts_left: check.attemptsLeft,
  unlock_in: secondsLeft(check),
});

/** Whether it is the code that was sent for this very check. The third wrong one in a row blocks. */
export function isCodeRight(
  state: State,
  cpf: string,
  code: string,
  token?: string,
  transaction?: string,
): boolean {
  const check = state.loyaltyCodes.get(cpf);
  if (!check || secondsLeft(check) > 0) return false;
  if (code === CODE && token === check.token && transaction === check.transaction) {
    state.loyaltyCodes.delete(cpf);
    return true;
  }
  check.attemptsLeft -= 1;
  if (check.attemptsLeft <= 0) check.blockedUntil = Date.now() + BLOCK_SECONDS * 1000;
  return false;
}

/** The refusal of a request that isn't trusted yet, or nothing when it may go on */
export function refuseUntrusted(
  state: State,
  cpf: string,
  proof: Proof,
  asks = state.settings.loyaltyCheck,
): Response | undefined {
  if (asks === 'fraud') return json(toVerdict(askForCode(state, cpf), true), 403);
  if (proof.MFA_Code) {
    if (isCodeRight(state, cpf, proof.MFA_Code, proof.MFA_Token, proof.MFA_TransactionID)) return undefined;
    return json(toVerdict(state.loyaltyCodes.get(cpf) ?? askForCode(state, cpf)), 403);
  }
  return asks === 'code' ? json(toVerdict(askForCode(state, cpf)), 403) : undefined;
}
