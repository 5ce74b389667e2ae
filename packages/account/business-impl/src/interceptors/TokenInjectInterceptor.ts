import { InterceptorStatus, type RequestContext, type RequestInterceptor } from '@zq-bc/ports';
import type { AuthenticationRepository } from '../../contracts';

export const mentionsToken = ({ documentParams }: RequestContext) => documentParams.includes('"token');

/** Fills the session's token into every request whose document names one. */
export class TokenInjectInterceptor implements RequestInterceptor {
  constructor(private readonly authentication: AuthenticationRepository) {}

  async before(request: RequestContext): Promise<InterceptorStatus> {
    const token = mentionsToken(request) ? await this.authentication.getToken() : undefined;
    // While the host logs people in there is no record here, and packages send the host's token themselves.
    if (token) request.variables.token = token;
    return InterceptorStatus.forward;
  }
}
