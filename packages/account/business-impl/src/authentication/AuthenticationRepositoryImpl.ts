import type { CacheStore } from '@zq-bc/ports';
import type { AuthData, AuthenticationRepository, UserRecord } from '../../contracts';
import type { Operations } from '../../endpoints.generated';

/** The host writes the same record when it logs a customer in, and removes it when one logs out. */
const LOGIN = '@account:auth';

/** Keeps who is logged in, with the tokens. */
export class AuthenticationRepositoryImpl implements AuthenticationRepository {
  constructor(
    private readonly cache: CacheStore,
    private readonly operations: Operations,
  ) {}

  async setAuthData(answer: AuthData): Promise<boolean> {
    await this.cache.set(LOGIN, { ...answer, expirationTime: Date.now() + answer.expirationTime });
    return true;
  }

  getAuthData(): Promise<AuthData | undefined> {
    return this.cache.get(LOGIN);
  }

  async getToken(): Promise<string | undefined> {
    return (await this.getAuthData())?.token;
  }

  /** An answer for a customer who is gone by then is dropped. */
  async refreshToken(): Promise<void> {
    const asking = await this.getAuthData();
    if (!asking) return;
    const { refreshToken } = await this.operations.run('AuthenticationRepository.refreshToken', {
      retoken: asking.retoken,
    });
    if (await this.heldBy(asking.user?.id)) await this.setAuthData(refreshToken);
  }

  async changeUser(id: UserRecord['id'], change: Partial<UserRecord>): Promise<AuthData | undefined> {
    const held = await this.heldBy(id);
    if (!held) return undefined;
    const changed = { ...held, user: { ...held.user, ...change } };
    await this.cache.set(LOGIN, changed);
    return changed;
  }

  private async heldBy(id?: UserRecord['id']): Promise<AuthData | undefined> {
    const held = await this.getAuthData();
    return held && String(held.user?.id) === String(id) ? held : undefined;
  }
}
