import { InterceptorStatus, type RequestContext, type RequestInterceptor } from '@zq-bc/ports';
import type { AuthenticationRepository, UserRepository } from '../../contracts';
import { mentionsToken } from './TokenInjectInterceptor';

/** These give a session; an old one is no concern of theirs. */
const sessionOperations = ['login', 'auth', 'relogin', 'refreshtoken'];

/** Renews an expired session before a request that needs it. */
export class RefreshTokenInterceptor implements RequestInterceptor {
  constructor(
    private readonly authentication: AuthenticationRepository,
    private readonly users: UserRepository,
  ) {}

  async before(request: RequestContext): Promise<InterceptorStatus> {
    const needsSession =
      mentionsToken(request) && !sessionOperations.includes(request.operationName.toLowerCase());
    if (needsSession && (await this.isExpired())) {
      await this.authentication.refreshToken();
      const token = await this.authentication.getToken();
      if (token) request.variables.token = token;
    }
    return InterceptorStatus.forward;
  }

  private async isExpired(): Promise<boolean> {
    if (!(await this.users.isUserLoggedIn())) return false;
    const login = await this.authentication.getAuthData();
    return login !== undefined && Date.now() > login.expirationTime;
  }
}
