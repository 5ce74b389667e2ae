import { type ErrorContext, type ErrorInterceptor, ErrorInterceptorStatus } from '@zq-bc/ports';
import type { AuthenticationRepository, StringsRepository } from '../../contracts';

/** Renews a session that the back end refused, and has the request sent once more. */
export class RefreshTokenErrorInterceptor implements ErrorInterceptor {
  constructor(
    private readonly authentication: () => AuthenticationRepository,
    private readonly strings: StringsRepository,
  ) {}

  canExecute({ errors, variables }: ErrorContext): boolean {
    const isRenewal = 'retoken' in variables;
    return !isRenewal && errors.graphQLErrors?.[0]?.message === this.strings.getString('jwtError');
  }

  /** Without a login there is nothing to renew, and the request ends with its own error. */
  async execute({ variables }: ErrorContext): Promise<ErrorInterceptorStatus | undefined> {
    if (!(await this.authentication().getAuthData())) return undefined;
    await this.authentication().refreshToken();
    const token = await this.authentication().getToken();
    if (token) variables.token = token;
    return ErrorInterceptorStatus.retry;
  }
}
