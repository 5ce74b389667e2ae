import { lazyScreen, type PackageMain, type ScreenComponent, ScreenInfo } from '@zq-bc/ports';
import { loginFirst } from './components/loginFirst';
import { LoginContentFactoryImpl } from './login/LoginContentFactoryImpl';

type Screens = typeof import('./screens');
type Entry = [route: string, name: keyof Screens, title: string];

const openToAll: Entry[] = [
  ['account/auth/pre-login-screen', 'PreLoginScreen', 'Entrar'],
  ['account/auth/login-screen', 'LoginScreen', 'Entrar'],
  ['account/available/channels-select-screen', 'ChannelsScreen', 'Receber código'],
  ['account/available/code-screen', 'CodeScreen', 'Receber código'],
  ['account/user/sign-up-screen', 'SignUpScreen', 'Criar conta'],
  ['account/user/account-confirmation-success', 'AccountConfirmationSuccessScreen', 'Criar conta'],
  ['account/user/password-reset', 'PasswordResetScreen', 'Redefinir senha'],
  ['account/user/password-recovery-success', 'PasswordRecoverySuccessScreen', 'Redefinir senha'],
  ['account/lgpd/legal-text-screen', 'LegalTextScreen', 'Privacidade'],
  ['account/lgpd/pdf-screen', 'PrivacyPolicyScreen', 'Privacidade'],
];

const forCustomers: Entry[] = [
  ['account/user/change-password-screen', 'ChangePasswordScreen', 'Alterar senha'],
  ['account/user/account-edit-screen', 'AccountEditScreen', 'Meus dados'],
  ['account/address/addresses-screen', 'AddressesScreen', 'Meus endereços'],
  ['account/address/search-by-zip-code-screen', 'SearchByZipCodeScreen', 'Novo endereço'],
  ['account/address/address-creation-screen', 'AddressCreationScreen', 'Novo endereço'],
  ['account/address/address-edition-screen', 'AddressEditionScreen', 'Editar endereço'],
  ['account/address/addresses-selection-screen', 'AddressSelectionScreen', 'Escolher endereço'],
  ['account/address/duplicated-address-screen', 'DuplicatedAddressScreen', 'Novo endereço'],
  ['account/card/payment-cards-screen', 'PaymentCardsScreen', 'Meus cartões'],
  ['account/card/payment-card-register-screen', 'PaymentCardRegisterScreen', 'Novo cartão'],
  ['account/card/payment-card-detail-screen', 'PaymentCardDetailScreen', 'Meu cartão'],
  ['account/card/payment-card-selection-screen', 'PaymentCardSelectionScreen', 'Escolher cartão'],
  ['account/lgpd/data-privacy-onboarding-screen', 'PrivacyOnboardingScreen', 'Privacidade'],
  ['account/lgpd/edit-privacy-screen', 'EditPrivacyScreen', 'Privacidade'],
  ['account/lgpd/data-privacy-success', 'PrivacySuccessScreen', 'Privacidade'],
];

const loadScreen = (name: keyof Screens): Promise<ScreenComponent> =>
  import('./screens').then(module => module[name]);

const main: PackageMain = container => {
  container
    .single('LoginContentFactory', () => new LoginContentFactoryImpl())
    .single('LoginFirst', () => loginFirst)
    .single('PaymentCardForm', () => lazyScreen(() => loadScreen('PaymentCardRegisterScreen')));
  const writer = container.inject('NavigationMapWriter');
  const toInfo = ([route, name, title]: Entry, guard = (screen: ScreenComponent) => screen) => {
    const screen = lazyScreen(() => loadScreen(name));
    return new ScreenInfo(route, guard(screen), title, 'default', true);
  };
  for (const entry of openToAll) writer.addScreen(toInfo(entry));
  for (const entry of forCustomers) writer.addScreen(toInfo(entry, loginFirst));
};

export default main;
