import { SessionEndedError } from '@zq-bc/ports';
import type { AuthData, AuthenticationRepository, UserRecord } from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { refreshToken } from '~/app/core/graphql/refreshToken';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';

/** The packages' view of the host's session, which alone knows who is logged in and renews it. */
export class AuthenticationRepositoryImpl implements AuthenticationRepository {
  private readonly session = Container.get(UserProvider);

  constructor(private readonly repository: AuthenticationRepository) {}

  async setAuthData(authData: AuthData, isAwaited = () => true): Promise<boolean> {
    await this.repository.setAuthData(authData);
    const { user, ...tokenData } = authData;
    try {
      return await this.session.login(user, tokenData, isAwaited);
    } catch (error) {
      console.log('The host could not log in', error);
      return true;
    }
  }

  async getAuthData(): Promise<AuthData | undefined> {
    await this.session.restored;
    const { user, tokenData, expirationTimestamp = 0 } = this.session.state;
    const { token, retoken, zoltToken } = tokenData ?? {};
    return user && token && retoken
      ? { user, token, retoken, zoltToken, expirationTime: expirationTimestamp }
      : undefined;
  }

  async getToken(): Promise<string | undefined> {
    return (await this.getAuthData())?.token;
  }

  async refreshToken(): Promise<void> {
    if ((await refreshToken()) === 'forward') return;
    throw new SessionEndedError(Localized.strings.errors.expiredSession.message);
  }

  async changeUser(id: UserRecord['id'], change: Partial<UserRecord>): Promise<AuthData | undefined> {
    return (await this.repository.changeUser(id, change)) && this.getAuthData();
  }
}
