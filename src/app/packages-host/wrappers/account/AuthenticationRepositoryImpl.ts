import type { AuthData, AuthenticationRepository, UserRecord } from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';

/** Whoever logs in through the package is logged in to the host as well. */
export class AuthenticationRepositoryImpl implements AuthenticationRepository {
  private readonly session = Container.get(UserProvider);

  constructor(private readonly repository: AuthenticationRepository) {}

  async setAuthData(authData: AuthData): Promise<void> {
    await this.repository.setAuthData(authData);
    const { user, token, retoken, zoltToken, expirationTime } = authData;
    try {
      await this.session.login(user, { token, retoken, zoltToken, expirationTime });
    } catch (error) {
      console.log('The host could not log in', error);
    }
  }

  getAuthData(): Promise<AuthData | undefined> {
    return this.repository.getAuthData();
  }

  getToken(): Promise<string | undefined> {
    return this.repository.getToken();
  }

  refreshToken(): Promise<void> {
    return this.repository.refreshToken();
  }

  changeUser(id: UserRecord['id'], change: Partial<UserRecord>): Promise<AuthData | undefined> {
    return this.repository.changeUser(id, change);
  }
}
