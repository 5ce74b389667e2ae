import type { LoginContentFactory, LoginContentProps } from '@zq-bc-account/mobile-screens/contracts';
import type { ReactElement } from 'react';
import { isOn } from '~/app/core/remote-config';

/** Lets remote config hold back the login pages of Azure AD B2C. */
export class LoginContentFactoryImplDecorator implements LoginContentFactory {
  constructor(private readonly factory: LoginContentFactory) {}

  create(props: LoginContentProps, isB2C: boolean): ReactElement {
    const allowsB2C = isOn('enable_bc_account_azure_ad_b2c');
    return this.factory.create(props, isB2C && allowsB2C);
  }
}
