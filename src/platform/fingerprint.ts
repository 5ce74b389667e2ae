import { randomUUID } from 'expo-crypto';

let sessionId: string | undefined;

/** Tells one visit from the next for whoever checks orders for fraud. */
export async function getFingerprintSession(): Promise<string> {
  sessionId ??= randomUUID();
  return sessionId;
}
