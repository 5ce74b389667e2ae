import { report } from './events';

/** The campaign service draws its messages itself; the app only says whether it may. */
export function setMessagesDisplaySuppressed(isSuppressed: boolean): void {
  report('in-app-messages', { isSuppressed });
}
