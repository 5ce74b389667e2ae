import type { DIContainerImpl } from '@zq-bc/ports';
import { RefreshTokenErrorInterceptor } from './RefreshTokenErrorInterceptor';
import { RefreshTokenInterceptor } from './RefreshTokenInterceptor';
import { TokenInjectInterceptor } from './TokenInjectInterceptor';

/** From here on every package's requests pass through the account's interceptors. */
export function provideInterceptors(mapper: DIContainerImpl): void {
  const authentication = mapper.inject('AuthenticationRepository');
  const interceptors = mapper
    .inject('InterceptorWriter')
    .add(new TokenInjectInterceptor(authentication))
    .add(new RefreshTokenInterceptor(authentication, mapper.inject('UserRepository')));
  const errorInterceptors = mapper
    .inject('ErrorInterceptorWriter')
    .add(new RefreshTokenErrorInterceptor(authentication, mapper.inject('StringsRepository')));
  mapper.inject('Networking').resetLink(interceptors, errorInterceptors);
}
