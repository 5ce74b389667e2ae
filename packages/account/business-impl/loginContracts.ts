import type { Observed } from '@zq-bc/ports';
import type { UserRecord } from './contracts';

/** The signal ends a login whose screen has closed: it must not come about later, when somebody else may be in. */
export interface AuthenticationZQStrategy {
  login(username: string, password: string, rcToken?: string, isAwaited?: () => boolean): Promise<void>;
}

export interface AuthenticationB2CStrategy {
  login(accessToken: string, code: string, isAwaited?: () => boolean): Promise<void>;
}

/** The login with a password. What comes after a login is up to whoever opened it. */
export interface LoginZQComponentController extends Observed {
  login(username: string, password: string, rcToken?: string, isAwaited?: () => boolean): Promise<void>;
  navigateToSignUpScreen(): void;
  navigateToChannelsSelectScreen(isForgotPasswordFlow: boolean, cpf: string): void;
  /** Whether a login needs a token of the reCAPTCHA service. */
  getFeatureFlagRecaptcha(): boolean;
}

export interface B2CConfig {
  clientId: string;
  redirectURI: string;
  userFlowPolicy: string;
  authorityHost: string;
  prompt: string;
  scope: string[];
}

/** Where a web view is about to go. */
export interface WebViewRequest {
  url: string;
  mainDocumentURL?: string;
}

/** The login on the identity service's page. An error means that the page has to be loaded anew. */
export interface LoginB2CComponentController extends Observed {
  generateLoginUrl(login?: string): { uri: string };
  url(login?: string): string;
  setConfigB2C(config: B2CConfig): void;
  onShouldStartLoadWithRequest(request: WebViewRequest, isAwaited?: () => boolean): boolean;
  isRedirectUrl(request: WebViewRequest): boolean;
  login(accessToken: string, code: string, isAwaited?: () => boolean): Promise<void>;
}

/** Does what the identity service's page asks for. */
export interface LoginB2CStrategy extends Observed {
  handleOnMessage(event: { data: string }): void;
}

export interface PreLoginController extends Observed<void> {
  isUserOnAzureWhitelist(username: string, isAwaited?: () => boolean): Promise<void>;
}

/** What the customer has changed; the rest stays as it is. */
export interface ProfileForm {
  name?: string;
  email?: string;
  /** "YYYY-MM-DD+h:mm" */
  birthdate?: string;
  phoneMobile?: string;
  oldPhoneMobile?: string;
  phoneResidential?: string;
  oldPhoneResidential?: string;
  gender?: number | null;
}

export interface AccountEditController extends Observed<Partial<UserRecord> | undefined> {
  getCurrentUser(): Promise<void>;
  /** Gives the failure, if there was one. */
  updateUser(form: ProfileForm): Promise<unknown>;
}

/** Holds one moment. */
export interface DayJsAdapterController {
  format(pattern?: string): string;
  in(value: string, pattern: string): DayJsAdapterController;
  isValid(): boolean;
  toISOString(): string;
  utc(): DayJsAdapterController;
}

export interface AnalyticsAccountController {
  /** The event that stands for something on a screen; calling it sends it. */
  getEvent(group: string, key: string): (values?: Record<string, string>) => Promise<void>;
}

export interface StringsRepository {
  getString(key: string): string | undefined;
}

declare module '@zq-bc/ports' {
  interface Routes {
    'account/auth/pre-login-screen': undefined;
    /** `userOnAzureWhitelist` is known once the pre-login has asked. */
    'account/auth/login-screen': { username?: string; userOnAzureWhitelist?: boolean };
    'account/user/account-edit-screen': undefined;
  }

  interface Registrations {
    AccountEditController: AccountEditController;
    AnalyticsAccountController: AnalyticsAccountController;
    AuthenticationB2CStrategy: AuthenticationB2CStrategy;
    AuthenticationZQStrategy: AuthenticationZQStrategy;
    DayJsAdapterController: DayJsAdapterController;
    LoginB2CComponentController: LoginB2CComponentController;
    LoginB2CStrategy: LoginB2CStrategy;
    LoginZQComponentController: LoginZQComponentController;
    PreLoginController: PreLoginController;
    StringsRepository: StringsRepository;
  }
}
