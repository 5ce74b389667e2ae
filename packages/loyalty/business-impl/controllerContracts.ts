/*
 * Describes how the loyalty screens talk to their controllers; there are only types here, and
 * contracts.ts registers the controllers by name. A screen subscribes an observer first and then
 * calls an operation, whose result arrives at the observer's success or error method. A promise of
 * void therefore tells only that the operation is over, not how it ended. Contact details are the
 * exception, returned directly.
 */
import type {
  AcceleratorItem,
  FaqItem,
  LoyaltyBanner,
  LoyaltyStatusFlag,
  Mission,
  MissionsInfo,
} from './recordContracts';

/** Each operation tells the one observer of its kind what came of it, and never fails. */
export interface HomeLoyaltyController {
  getBalance(): Promise<void>;
  /**
   * Subscribe on the same registered name that is called later: an observer given to
   * BalanceController hears nothing of a getBalance on HomeLoyaltyController.
   */
  subscribeBalance(observer: BalanceObserver): void;
  /**
   * This is the one that ends the subscription, as unsubscribeBalance leaves the observer in
   * place.
   */
  unsubscribeBalanceHome(): void;
  /** Changes nothing: the observer stays. */
  unsubscribeBalance(): void;

  getAccelerators(): Promise<void>;
  subscribeAccelerator(observer: ListObserver<AcceleratorItem[]>): void;
  unsubscribeAccelerator(): void;

  getMissionsInfo(): Promise<void>;
  /** Tells the missions' observer of a failure alone. */
  activate(missions: Mission[]): Promise<void>;
  subscribeMission(observer: ListObserver<MissionsInfo | null>): void;

  goToRegulation(): void;
  goToFaq(): void;
  goToContact(): void;
}

export interface BalanceObserver {
  /**
   * Takes text with dots between the thousands, such as "12.500". The repository may also give
   * undefined, which this type doesn't admit, so the controller has to deal with it first.
   */
  onBalanceSuccess(balance: string): void;
  onBalanceError(nothing: null): void;
}

export interface ListObserver<Data> {
  /**
   * For missions Data may be null, so a null here is still a success; only a call of onError means
   * failure.
   */
  onSuccess(data: Data): void;
  onError(nothing: null): void;
}

export interface FaqController {
  getFaq(): Promise<void>;
  subscribeFaqReducer(observer: FaqObserver): void;
  /**
   * Takes no observer, because there is a single place for one.
   */
  unsubscribeFaqReducer(): void;
  goDetails(item: FaqItem): void;
}

export interface FaqObserver {
  onFaqSuccess(items: FaqItem[]): void;
  /**
   * Typed as a list, unlike the null of most other observers, so one handler can take both
   * results.
   */
  onFaqError(nothing: FaqItem[]): void;
}

export interface RegulationLoyaltyController {
  listTerms(): Promise<void>;
  subscribeRegulationState(observer: RegulationObserver): void;
  unsubscribeRegulationState(): void;
}

export interface RegulationObserver {
  onRegulationSuccess(text: string): void;
  onRegulationError(nothing: null): void;
}

export interface ContactLoyaltyController {
  getPhone(): string;
  getEmail(): string;
  goBack(): void;
}

export interface BannerController {
  getBanner(): Promise<void>;
  subscribeState(observer: BannerObserver): void;
  unsubscribeState(): void;
}

export interface BannerObserver {
  /**
   * The repository gives a bare FlagValue; the controller has to make a banner of it before this
   * call.
   */
  onBannerSuccess(banner: LoyaltyBanner): void;
  onBannerError(nothing: null): void;
}

export interface GetStatusFlagController {
  /** Nothing for a customer whom the programme doesn't know, and after a failure: only the observer can tell them apart. */
  getStatusFlag(): Promise<LoyaltyStatusFlag | null>;
  subscribeStatusFlagReducer(observer: StatusFlagObserver): void;
  unsubscribeStatusFlagReducer(): void;
  goBack(): void;
  navigateToLoyalty(): void;
}

export interface StatusFlagObserver {
  /**
   * Null stands for a customer unknown to the programme. The error method receives null as well,
   * so a handler shared by both would lose the difference.
   */
  onStatusFlagSuccess(flag: LoyaltyStatusFlag | null): void;
  onStatusFlagError(nothing: null): void;
}

export interface OneClickController {
  /** Opens what the customer has come to, in place of the programme's entry. Fails when it can't be known. */
  resolveNavigate(flag: LoyaltyStatusFlag | null, screen?: string): Promise<void>;
  oneClickNavigate(flag: LoyaltyStatusFlag | null): void;
  withoutOneClickNavigate(flag: LoyaltyStatusFlag | null): void;
  resetNavigation(): void;
  goBackOneClick(): void;
  /**
   * The code may be null, as in the parameters of the oneclick-feedback route.
   */
  goBackTagOneClick(code: number | null): void;
  pressButtonClose(code: number | null): void;
  analyticsButtonClose(name: string, label: string): void;
  terms(): Promise<void>;
  subscribeTerms(observer: TermsObserver): void;
  unsubscribeReducer(): void;
}

export interface TermsObserver {
  onTermsSuccess(text: string): void;
  onTermsError(nothing: string): void;
}

export interface RegisterOneClickController {
  /**
   * Takes neither token nor member, though the repository's method needs both: the implementation
   * has to obtain them.
   */
  registerUserOneClick(): Promise<void>;
  subscribeOneClickRegisterReducer(observer: RegisterOneClickObserver): void;
  unsubscribeOneClickRegisterReducer(): void;
  goBack(): void;
}

export interface RegisterOneClickObserver {
  onRegisterOneClickSuccess(code: number): void;
  /**
   * Unlike most errors here, this one carries a value: a code, just as success does.
   */
  onRegisterOneClickError(code: number): void;
}

export interface OldRegisterController {
  oldRegisterUser(): Promise<void>;
  subscribeState(observer: OldRegisterObserver): void;
  unsubscribeState(): void;
}

export interface OldRegisterObserver {
  /**
   * Admits true alone, so the boolean that the repository gives must be checked before this call.
   */
  onOldRegisterReducerSuccess(isDone: true): void;
  onOldRegisterReducerOnError(nothing: null): void;
}

export interface LoyaltyTaggingController {
  /**
   * The two operations that take an origin can be awaited; the other four give nothing to wait
   * for.
   */
  taggingStatusUser(origin: string): Promise<void>;
  taggingPopUpregister(origin: string): Promise<void>;
  taggingYourPointsIsNotRegistered(): void;
  taggingYourPointsIsRegistered(): void;
  taggingChangePoints(): void;
  taggingGoToZolt(): void;
}
