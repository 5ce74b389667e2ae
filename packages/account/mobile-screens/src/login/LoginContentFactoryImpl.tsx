import type { LoginContentFactory, LoginContentProps } from '../../contracts';
import { B2CLogin } from './B2CLogin';
import { PasswordLogin } from './PasswordLogin';

export class LoginContentFactoryImpl implements LoginContentFactory {
  create(props: LoginContentProps, isB2C: boolean) {
    return isB2C ? <B2CLogin {...props} /> : <PasswordLogin {...props} />;
  }
}
