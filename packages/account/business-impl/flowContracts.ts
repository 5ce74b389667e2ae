import type { Observed } from '@zq-bc/ports';

export interface NewAccount {
  name: string;
  cpf: string;
  email: string;
  password: string;
  phoneMobile: string;
  /** "YYYY-MM-DD" */
  birthdate: string;
  subscriber: boolean;
}

export interface AccountCreationRepository {
  createUser(user: NewAccount): Promise<void>;
}

/** Controllers lead on from an answer unless the screen that asked has closed by then, which `isAwaited` tells. */
export interface AccountCreationController extends Observed<NewAccount> {
  createUser(user: NewAccount, isAwaited?: () => boolean): Promise<void>;
  navigateToLGPD(): void;
  navigateToAccountConfirmation(user: NewAccount): void;
}

export interface CodeRequest {
  /** "sms" or "email" */
  channel: string;
  /** What the code is for. */
  service: string;
  device: string;
  /** The field that identifies the customer, and its value. */
  validationField: string;
  validationValue: string;
}

export interface CodeCheck {
  service: string;
  device: string;
  code: string;
}

export interface AccountConfirmation {
  service: string;
  device: string;
  confirmationToken: string;
}

/** Where a code can go. */
export interface AvailableChannels {
  email?: string | null;
  telephone?: string | null;
}

/** A code confirms a new account or, after a forgotten password, lets the customer choose another. */
export interface ChannelsParams extends AvailableChannels {
  isForgotPasswordFlow?: boolean;
  /** What the customer typed at the login; it may be an e-mail address. */
  cpf?: string;
  isEnabledRecaptchaFlag?: boolean;
}

export interface CodeParams {
  isForgotPasswordFlow?: boolean;
  isEnabledRecaptchaFlag?: boolean;
  cpf: string;
  channel: string;
  /** Where the code went. */
  contact?: string | null;
}

export interface AccountConfirmationRepository {
  sendConfirmationCode(request: CodeRequest): Promise<void>;
  validateConfirmationCode(check: CodeCheck): Promise<{ token: string }>;
  accountConfirmation(confirmation: AccountConfirmation): Promise<{ message?: string }>;
  getAvailableChannels(cpf: string, email: string): Promise<AvailableChannels>;
}

export interface AccountConfirmationController extends Observed {
  sendConfirmationCode(request: CodeRequest): Promise<void>;
  /** A right code confirms the account at once. False when no answer came, which is no "no". */
  validateConfirmationCode(check: CodeCheck, isAwaited?: () => boolean): Promise<boolean>;
  accountConfirmation(confirmation: AccountConfirmation, isAwaited?: () => boolean): Promise<boolean>;
  getAvailableChannels(cpf: string, email: string): Promise<AvailableChannels | undefined>;
  navigateToAccountConfirmationSuccessPage(): void;
  navigateToLoginScreen(): void;
  showVersion(): string;
}

export interface RecoveryRequest {
  cpf: string;
  fieldValidation?: string;
  identify?: string;
  channelCodeRecovery?: string;
  device?: string;
}

export interface RecoveryResult {
  channelCodeRecovery?: string;
  success: boolean;
  /** Where the code went, masked. */
  contact?: string | null;
}

export interface ForgotPasswordRepository {
  recoveryPassword(request: RecoveryRequest, rcToken: string): Promise<RecoveryResult>;
  validateCodeRecoverPassword(code: string, device: string): Promise<{ success: boolean }>;
  resetPassword(code: string, device: string, newPassword: string): Promise<{ success: boolean }>;
}

export interface ForgotPasswordController extends Observed<RecoveryResult> {
  recoveryPassword(request: RecoveryRequest, rcToken?: string): Promise<void>;
  /** False when no answer came, which is no "no". */
  validateCodeRecoverPassword(code: string, device: string, isAwaited?: () => boolean): Promise<boolean>;
  resetPassword(code: string, device: string, newPassword: string): Promise<void>;
  navigateToNewPasswordScreen(code: string, device: string): void;
  navigateToPasswordRecoverySuccessScreen(): void;
  navigateToLoginScreen(): void;
}

export interface PasswordChange {
  oldPassword: string;
  newPassword: string;
}

export interface ChangePasswordRepository {
  /** Only the answer true means that the password was changed. */
  updatePassword(change: PasswordChange): Promise<boolean>;
}

export interface ChangePasswordController extends Observed {
  updatePassword(change: PasswordChange): Promise<void>;
  navigate(): void;
}

declare module '@zq-bc/ports' {
  interface Routes {
    'account/user/sign-up-screen': undefined;
    'account/available/channels-select-screen': ChannelsParams;
    'account/available/code-screen': CodeParams;
    'account/user/account-confirmation-success': undefined;
    'account/user/recovery-contacts-screen': undefined;
    'account/user/password-reset': { code: string; device: string };
    'account/user/password-recovery-success': undefined;
    'account/user/change-password-screen': undefined;
  }

  interface Registrations {
    AccountConfirmationController: AccountConfirmationController;
    AccountConfirmationRepository: AccountConfirmationRepository;
    AccountCreationController: AccountCreationController;
    AccountCreationRepository: AccountCreationRepository;
    ChangePasswordController: ChangePasswordController;
    ChangePasswordNavigator: { navigate(): void };
    ChangePasswordRepository: ChangePasswordRepository;
    ForgotPasswordController: ForgotPasswordController;
    ForgotPasswordRepository: ForgotPasswordRepository;
  }
}
