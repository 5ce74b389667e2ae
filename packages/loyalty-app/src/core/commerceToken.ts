import { apiClient, cartClient } from './clients';
import { watchMember } from './member';

/** How often in a row the token is asked for. */
const TRIES = 5;

let running: Promise<void> | undefined;

/** Gets the token that the bag's requests go out with, once for all who need it. */
export function refreshCommerceToken(): Promise<void> {
  running ??= request().finally(() => {
    running = undefined;
  });
  return running;
}

async function request(): Promise<void> {
  const isSameMember = watchMember();
  for (let failures = 0; failures < TRIES && isSameMember(); failures++) {
    try {
      const { data } = await apiClient.get<{ access_token: string }>('occtoken');
      if (isSameMember()) takeCommerceToken(data.access_token);
      return;
    } catch {
      // Asked again, a few times.
    }
  }
  throw new Error('API limit exceeded');
}

/** The bag's requests go out with it from now on. */
export function takeCommerceToken(token: string): void {
  cartClient.defaults.headers.Authorization = `Bearer ${token}`;
}

export function forgetCommerceToken(): void {
  delete cartClient.defaults.headers.Authorization;
}
