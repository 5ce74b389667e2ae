import { lazyScreen } from '@zq-bc/ports';
import type { LoginContentFactory, LoginContentProps } from '../../contracts';

const B2CLogin = lazyScreen(() => import('../screens').then(({ B2CLogin }) => B2CLogin));
const PasswordLogin = lazyScreen(() => import('../screens').then(({ PasswordLogin }) => PasswordLogin));

export class LoginContentFactoryImpl implements LoginContentFactory {
  create(props: LoginContentProps, isB2C: boolean) {
    return isB2C ? <B2CLogin {...props} /> : <PasswordLogin {...props} />;
  }
}
