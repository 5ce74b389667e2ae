import { InterceptorStatus, type RequestContext, type RequestInterceptor } from '@zq-bc/ports';
import type { AuthenticationRepository, UserRepository } from '../../contracts';
import { needsSession } from './TokenInjectInterceptor';

/** Renews an expired session before a request that needs it. */
export class RefreshTokenInterceptor implements RequestInterceptor {
  constructor(
    private readonly authentication: () => AuthenticationRepository,
    private readonly users: () => UserRepository,
  ) {}

  async before(request: RequestContext): Promise<InterceptorStatus> {
    if (needsSession(request) && (await this.isExpired())) {
      await this.authentication().refreshToken();
      const token = await this.authentication().getToken();
      if (token) request.variables.token = token;
    }
    return InterceptorStatus.forward;
  }

  private async isExpired(): Promise<boolean> {
    if (!(await this.users().isUserLoggedIn())) return false;
    const login = await this.authentication().getAuthData();
    return login !== undefined && Date.now() > login.expirationTime;
  }
}
