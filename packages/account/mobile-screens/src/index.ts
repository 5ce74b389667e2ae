import { addScreens, lazyScreen, type PackageMain } from '@zq-bc/ports';
import { LoginContentFactoryImpl } from './login/LoginContentFactoryImpl';

const load = () => import('./screens');

/** Where links lead that stand for a step or a result. */
const fromLogin = { flowStart: 'account/auth/login-screen' } as const;
const fromAddresses = { flowStart: 'account/address/addresses-screen' } as const;
const fromCards = { flowStart: 'account/card/payment-cards-screen' } as const;
const fromConsents = { flowStart: 'account/lgpd/edit-privacy-screen' } as const;

const main: PackageMain = container => {
  container
    .single('LoginContentFactory', () => new LoginContentFactoryImpl())
    .single('PaymentCardForm', () => lazyScreen(async () => (await load()).PaymentCardRegisterScreen));

  addScreens(container, load, [
    ['account/auth/pre-login-screen', 'PreLoginScreen', 'Entrar'],
    ['account/auth/login-screen', 'LoginScreen', 'Entrar'],
    ['account/available/channels-select-screen', 'ChannelsScreen', 'Receber código'],
    ['account/available/code-screen', 'CodeScreen', 'Receber código', fromLogin],
    ['account/user/sign-up-screen', 'SignUpScreen', 'Criar conta'],
    [
      'account/user/account-confirmation-success',
      'AccountConfirmationSuccessScreen',
      'Criar conta',
      fromLogin,
    ],
    ['account/user/recovery-contacts-screen', 'RecoveryContactsScreen', 'Redefinir senha'],
    ['account/user/password-reset', 'PasswordResetScreen', 'Redefinir senha', fromLogin],
    ['account/user/password-recovery-success', 'PasswordRecoverySuccessScreen', 'Redefinir senha', fromLogin],
    ['account/lgpd/legal-text-screen', 'LegalTextScreen', 'Privacidade', fromConsents],
    ['account/lgpd/pdf-screen', 'PrivacyPolicyScreen', 'Privacidade'],
  ]);

  addScreens(
    container,
    load,
    [
      ['account/user/change-password-screen', 'ChangePasswordScreen', 'Alterar senha', { keepsInput: true }],
      ['account/user/account-edit-screen', 'AccountEditScreen', 'Meus dados', { keepsInput: true }],
      ['account/address/addresses-screen', 'AddressesScreen', 'Meus endereços'],
      [
        'account/address/search-by-zip-code-screen',
        'SearchByZipCodeScreen',
        'Novo endereço',
        { keepsInput: true },
      ],
      [
        'account/address/address-creation-screen',
        'AddressCreationScreen',
        'Novo endereço',
        { ...fromAddresses, keepsInput: true },
      ],
      [
        'account/address/address-edition-screen',
        'AddressEditionScreen',
        'Editar endereço',
        { ...fromAddresses, keepsInput: true },
      ],
      [
        'account/address/addresses-selection-screen',
        'AddressSelectionScreen',
        'Escolher endereço',
        fromAddresses,
      ],
      [
        'account/address/duplicated-address-screen',
        'DuplicatedAddressScreen',
        'Novo endereço',
        fromAddresses,
      ],
      ['account/card/payment-cards-screen', 'PaymentCardsScreen', 'Meus cartões'],
      [
        'account/card/payment-card-register-screen',
        'PaymentCardRegisterScreen',
        'Novo cartão',
        { keepsInput: true },
      ],
      ['account/card/payment-card-detail-screen', 'PaymentCardDetailScreen', 'Meu cartão', fromCards],
      [
        'account/card/payment-card-selection-screen',
        'PaymentCardSelectionScreen',
        'Escolher cartão',
        fromCards,
      ],
      ['account/lgpd/data-privacy-onboarding-screen', 'PrivacyOnboardingScreen', 'Privacidade'],
      ['account/lgpd/edit-privacy-screen', 'EditPrivacyScreen', 'Privacidade', { keepsInput: true }],
      ['account/lgpd/data-privacy-success', 'PrivacySuccessScreen', 'Privacidade', fromConsents],
    ],
    { isForCustomers: true },
  );
};

export default main;
