import type { DIContainerImpl } from '@zq-bc/ports';
import { RefreshTokenErrorInterceptor } from './RefreshTokenErrorInterceptor';
import { RefreshTokenInterceptor } from './RefreshTokenInterceptor';
import { TokenInjectInterceptor } from './TokenInjectInterceptor';

/** From here on every package's requests pass through the account's interceptors. */
export function provideInterceptors(mapper: DIContainerImpl): void {
  // Asked for with each request: the host stands in front of them once all packages are there.
  const authentication = () => mapper.inject('AuthenticationRepository');
  const users = () => mapper.inject('UserRepository');
  const interceptors = mapper
    .inject('InterceptorWriter')
    .add(new TokenInjectInterceptor(authentication))
    .add(new RefreshTokenInterceptor(authentication, users));
  const errorInterceptors = mapper
    .inject('ErrorInterceptorWriter')
    .add(new RefreshTokenErrorInterceptor(authentication, mapper.inject('StringsRepository')));
  mapper.inject('Networking').resetLink(interceptors, errorInterceptors);
}
