export * from './addressContracts';
export * from './cardContracts';
export * from './consentContracts';
export * from './flowContracts';
export * from './loginContracts';
export * from './rules';

type Text = string | null | undefined;

/** The logged-in customer, as packages hand it to each other. */
export class User {
  readonly id: string;
  readonly legacyId: string;
  /** Read with the offers. The account has none to give. */
  readonly userInfoToken?: string;

  constructor(
    id: string | number,
    readonly cpf: string,
    readonly name: string,
    readonly token: Text,
    readonly vucCode: Text,
    legacyId: string | number | null | undefined,
    readonly email: string,
    readonly phoneMobile: string,
    readonly phoneResidential: Text,
    readonly gender: number | null | undefined,
    readonly birthdate: Text,
  ) {
    this.id = String(id);
    this.legacyId = String(legacyId ?? '');
  }
}

export class UserNotLoggedInException extends Error {
  override name = 'UserNotLoggedInException';

  constructor() {
    super('User is not logged in');
  }
}

/** The account exists, but its owner hasn't confirmed it yet. */
export class UnconfirmedUserException extends Error {
  override name = 'UnconfirmedUserException';

  constructor() {
    super('The account is not confirmed');
  }
}

/** The customer as the back end gives it. */
export interface UserRecord {
  id: string | number;
  cpf: string;
  name: string;
  vucCode?: string | null;
  legacyId?: string | number | null;
  email: string;
  phoneMobile?: string | null;
  phoneResidential?: string | null;
  gender?: number | null;
  birthdate?: string | null;
  subscriber?: boolean | null;
}

export interface AuthData {
  user: UserRecord;
  token: string;
  retoken: string;
  zoltToken?: string | null;
  /** From the back end how long the token is valid, in milliseconds; as stored, until when. */
  expirationTime: number;
}

export interface AuthenticationRepository {
  /** Gives whether the customer is in: `isAwaited` is asked again right before, since the way there takes a while. */
  setAuthData(answer: AuthData, isAwaited?: () => boolean): Promise<boolean>;
  getAuthData(): Promise<AuthData | undefined>;
  getToken(): Promise<string | undefined>;
  refreshToken(): Promise<void>;
  /** Changes the held customer, when it is still this one. Gives the login as it is then. */
  changeUser(id: UserRecord['id'], change: Partial<UserRecord>): Promise<AuthData | undefined>;
}

export interface UserRepository {
  /** This and the next fail with `UserNotLoggedInException` when nobody is logged in. */
  getUser(): Promise<UserRecord>;
  getCurrentUser(): Promise<User>;
  isUserLoggedIn(): Promise<boolean>;
  updateUser(user: object): Promise<Partial<UserRecord> | undefined>;
  isUserOnAzureWhitelist(username: string): Promise<boolean>;
}

/** What to do after the next login. */
export interface CallbackNavigationLoginStrategy {
  add(callback?: () => void): void;
  execute(): void;
}

export interface LoginNavigation {
  navigate(callback?: () => void): void;
}

export interface RecaptchaController {
  getKeys(): { loginSiteKey: string; passwordSiteKey: string; domain: string };
}

declare module '@zq-bc/ports' {
  interface Registrations {
    AuthenticationRepository: AuthenticationRepository;
    CallbackNavigationLoginStrategy: CallbackNavigationLoginStrategy;
    LoginNavigation: LoginNavigation;
    NavigationAccountEdit: { navigate(): void };
    RecaptchaController: RecaptchaController;
    UserRepository: UserRepository;
  }
}
