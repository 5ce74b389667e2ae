import type { DIContainerImpl, RegistrationName } from '@zq-bc/ports';
import { ReCaptchaChallenge } from '~/app/components/recaptcha';
import { WebPage } from '~/app/components/web-page';
import { onOtherCustomer } from '~/app/core/session';
import { openAccountRemoval } from '~/app/offers';
import { scanCard } from '~/platform/cardScanner';
import { getDeviceId } from '~/platform/device';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { decorate } from '../decorate';
import { AccountConfirmationControllerDecorator } from './AccountConfirmationControllerDecorator';
import { AddressCreationControllerImplWrapper } from './AddressCreationControllerImplWrapper';
import { AddressRepositoryDecorator } from './AddressRepositoryDecorator';
import { AuthenticationRepositoryImpl } from './AuthenticationRepositoryImpl';
import { ChangePasswordControllerWrapper } from './ChangePasswordControllerWrapper';
import { DataPrivacyRepositoryDecorator } from './DataPrivacyRepositoryDecorator';
import { ForgotPasswordControllerDecorator } from './ForgotPasswordControllerDecorator';
import { LgpdPdfRepositoryWrapper } from './LgpdPdfRepositoryWrapper';
import { LoginContentFactoryImplDecorator } from './LoginContentFactoryImplDecorator';
import { LoginNavigationImplWrapper } from './LoginNavigationImplWrapper';
import { NavigationAccountEdit } from './NavigationAccountEdit';
import { PaymentCardRepositoryDecorator } from './PaymentCardRepositoryDecorator';
import { RecaptchaControllerWrapperImpl } from './RecaptchaControllerWrapperImpl';
import { UserRepositoryDecoratorImpl } from './UserRepositoryDecoratorImpl';

/** Keeps the account package and the host's session in step. Without the package there is nothing to do. */
export class AccountWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    if (!container.get('UserRepository')) return;
    const ask = <Name extends RegistrationName>(name: Name) => container.inject(name);

    container
      .single('LoginNavigation', () => {
        return new LoginNavigationImplWrapper(ask('Navigator'), ask('CallbackNavigationLoginStrategy'));
      })
      .single('NavigationAccountEdit', () => new NavigationAccountEdit(ask('Navigator')))
      .single('RecaptchaController', () => new RecaptchaControllerWrapperImpl(ask('EnvironmentConfig')))
      .single('AccountDevice', () => ({ getId: getDeviceId }))
      .single('AccountRemoval', () => ({ navigate: openAccountRemoval }))
      .single('CardScanner', () => ({ scan: scanCard }))
      .single('ReCaptchaChallenge', () => ReCaptchaChallenge)
      .single('WebPage', () => WebPage)
      .single('LgpdPdfRepository', () => new LgpdPdfRepositoryWrapper())
      .single('ChangePasswordController', () => {
        return new ChangePasswordControllerWrapper(ask('ChangePasswordRepository'), ask('Navigator'));
      })
      .single('AddressCreationController', () => {
        const strategy = ask('CallbackNavigationStrategy');
        return new AddressCreationControllerImplWrapper(
          ask('ZipCodeRepository'),
          ask('AddressRepository'),
          strategy,
        );
      });

    decorate(container, 'AccountConfirmationController', controller => {
      return new AccountConfirmationControllerDecorator(controller, ask('LoginNavigation'));
    });
    decorate(container, 'ForgotPasswordController', controller => {
      return new ForgotPasswordControllerDecorator(controller, ask('LoginNavigation'));
    });
    decorate(container, 'LoginContentFactory', factory => new LoginContentFactoryImplDecorator(factory));
    decorate(container, 'AuthenticationRepository', inner => new AuthenticationRepositoryImpl(inner));
    decorate(container, 'AddressRepository', inner => new AddressRepositoryDecorator(inner));
    decorate(container, 'CreditCardRepository', inner => new PaymentCardRepositoryDecorator(inner));
    decorate(container, 'DataPrivacyRepository', inner => new DataPrivacyRepositoryDecorator(inner));
    decorate(container, 'UserRepository', inner => new UserRepositoryDecoratorImpl(inner));
    // What the last customer wanted an address or a card for is nothing that the next one chooses.
    onOtherCustomer(() => {
      ask('CallbackNavigationStrategy').reset();
      ask('CallbackNavigationStrategyPaymentCard').reset();
    });
  }
}
