import type { DIContainerImpl } from '@zq-bc/ports';
import type { Operations } from '../../endpoints.generated';
import { AccountConfirmationControllerImpl } from './AccountConfirmationControllerImpl';
import { AccountConfirmationRepositoryImpl } from './AccountConfirmationRepositoryImpl';
import { AccountCreationControllerImpl } from './AccountCreationControllerImpl';
import { AccountCreationRepositoryImpl } from './AccountCreationRepositoryImpl';
import { ChangePasswordControllerImpl } from './ChangePasswordControllerImpl';
import { ChangePasswordRepositoryImpl } from './ChangePasswordRepositoryImpl';
import { ForgotPasswordControllerImpl } from './ForgotPasswordControllerImpl';
import { ForgotPasswordRepositoryImpl } from './ForgotPasswordRepositoryImpl';

/** Sign-up, the confirmation of an account, and passwords. */
export function provideFlows(mapper: DIContainerImpl, operations: Operations): void {
  mapper
    .single('AccountCreationRepository', () => new AccountCreationRepositoryImpl(operations))
    .single('AccountCreationController', () => {
      const accounts = mapper.inject('AccountCreationRepository');
      return new AccountCreationControllerImpl(accounts, mapper.inject('Navigator'));
    })
    .single('AccountConfirmationRepository', () => new AccountConfirmationRepositoryImpl(operations))
    .single('AccountConfirmationController', () => {
      return new AccountConfirmationControllerImpl(
        mapper.inject('AccountConfirmationRepository'),
        mapper.inject('Navigator'),
        mapper.inject('LoginNavigation'),
        mapper.inject('MoreMenuNavigation'),
      );
    })
    .single('ForgotPasswordRepository', () => new ForgotPasswordRepositoryImpl(operations))
    .single('ForgotPasswordController', () => {
      return new ForgotPasswordControllerImpl(
        mapper.inject('ForgotPasswordRepository'),
        mapper.inject('Navigator'),
        mapper.inject('LoginNavigation'),
        mapper.inject('MoreMenuNavigation'),
      );
    })
    .single(
      'ChangePasswordRepository',
      () => new ChangePasswordRepositoryImpl(operations, mapper.inject('UserRepository')),
    )
    .single('ChangePasswordController', () => {
      const passwords = mapper.inject('ChangePasswordRepository');
      return new ChangePasswordControllerImpl(passwords, mapper.inject('Navigator'));
    })
    .single('ChangePasswordNavigator', () => ({
      navigate: () => mapper.inject('Navigator').addToStack('account/user/change-password-screen'),
    }));
}
