import { InterceptorStatus, type RequestContext, type RequestInterceptor } from '@zq-bc/ports';
import type { AuthenticationRepository } from '../../contracts';

/** These give a session; an old one is no concern of theirs. */
const sessionOperations = ['login', 'auth', 'relogin', 'refreshtoken'];

export const needsSession = ({ documentParams, operationName }: RequestContext) =>
  documentParams.includes('"token') && !sessionOperations.includes(operationName.toLowerCase());

/** Fills the session's token into every request whose document names one. */
export class TokenInjectInterceptor implements RequestInterceptor {
  constructor(private readonly authentication: () => AuthenticationRepository) {}

  async before(request: RequestContext): Promise<InterceptorStatus> {
    const token = needsSession(request) ? await this.authentication().getToken() : undefined;
    if (token) request.variables.token = token;
    return InterceptorStatus.forward;
  }
}
