import type { FlagValue, RouteName } from '@zq-bc/ports';
import type * as controllers from './controllerContracts';
import type {
  AcceleratorItem,
  FaqItem,
  LoyaltyCustomer,
  LoyaltyStatusFlag,
  MissionsInfo,
  OneClickMember,
} from './recordContracts';

export * from './controllerContracts';
export * from './recordContracts';

export interface AcceleratorsNavigation {
  navigateToAccelerators(item: AcceleratorItem): void;
}

/** The programme's own app. */
export interface EmbeddedNavigation {
  /** These steps give way to it. When the customer has left them, nothing happens. */
  navigateToZoltEmbedded(...flow: [] | [asker: string | undefined, steps: readonly RouteName[]]): void;
}

export interface BannerNavigation {
  navigateToBanner(route: string): void;
}

export interface GetUserInfoRepository {
  getUserInfo(token?: string | null): Promise<LoyaltyCustomer | null>;
}

export interface RegisterOneClickRepository {
  /** Gives how far the request has come. */
  registerUserOneClick(token: string | null | undefined, member: OneClickMember): Promise<number>;
}

export interface GetStatusFlagRepository {
  /** Nothing for a customer whom the programme doesn't know. */
  getStatusFlag(token?: string | null): Promise<LoyaltyStatusFlag | null>;
}

export interface OldRegisterRepository {
  oldRegisterUser(token?: string | null): Promise<{ name: string; value: boolean }>;
}

export interface OneClickRepository {
  /** What customers agree to, with markup. */
  terms(): Promise<string>;
}

export interface RegulationLoyaltyRepository {
  /** With markup. */
  listTerms(): Promise<string>;
}

export interface BalanceRepository {
  /** The customer's points, with dots between the thousands; nothing where the programme has none to tell. */
  getBalance(): Promise<string | undefined>;
}

export interface AcceleratorsRepository {
  getAccelerators(token?: string | null): Promise<AcceleratorItem[] | null>;
}

export interface MissionsRepository {
  getMissionsInfo(token?: string | null): Promise<MissionsInfo | null>;
  startMissions(token: string | null | undefined, missionsId: number[]): Promise<void>;
}

export interface FaqRepository {
  getFaq(token?: string | null): Promise<{ getZoltFaqs?: FaqItem[] | null }>;
}

export interface ContactLoyaltyRepository {
  getPhone(): string;
  getEmail(): string;
}

export interface BannerRepository {
  loadBanner(key: string): Promise<FlagValue>;
}

export interface RegisterPopUpRepository {
  /** Whether to invite the customer to join; `id` names who asks and for whom. */
  shouldLoyaltyUserRegister(id: string): Promise<boolean>;
}

export interface CheckIsRegisteredUserRepository {
  verifyUserIsRegistred(): Promise<boolean>;
}

export interface GetUserLoyaltyStatusRepository {
  getStatusUser(): Promise<'NoRegister' | 'InProgress' | 'Concluded'>;
}

declare module '@zq-bc/ports' {
  interface Routes {
    'loyalty/oneclick': undefined;
    'loyalty/oneclick-feedback': { oneclickStatusCode: number | null };
    'loyalty/old-register': undefined;
    'loyalty/home': undefined;
    'loyalty/regulation': undefined;
    'loyalty/faq': undefined;
    'loyalty/faq-details': { question: string; answer: string };
    'loyalty/contact': undefined;
  }

  interface Registrations {
    FaqController: controllers.FaqController;
    RegisterOneClickController: controllers.RegisterOneClickController;
    /** Leads to the step of the programme that the customer has come to. */
    GetStatusFlagController: controllers.GetStatusFlagController;
    OneClickController: controllers.OneClickController;
    RegulationLoyaltyController: controllers.RegulationLoyaltyController;
    OldRegisterController: controllers.OldRegisterController;
    ContactLoyaltyController: controllers.ContactLoyaltyController;
    BannerController: controllers.BannerController;
    /** One class, but each name has observers of its own: subscribe and call on the same one. */
    BalanceController: controllers.HomeLoyaltyController;
    MissionsController: controllers.HomeLoyaltyController;
    AcceleratorsController: controllers.HomeLoyaltyController;
    HomeLoyaltyController: controllers.HomeLoyaltyController;
    MissionActiveController: controllers.HomeLoyaltyController;
    LoyaltyTaggingController: controllers.LoyaltyTaggingController;

    AcceleratorsNavigation: AcceleratorsNavigation;
    EmbeddedNavigation: EmbeddedNavigation;
    BannerNavigation: BannerNavigation;

    FaqRepository: FaqRepository;
    GetUserInfoRepository: GetUserInfoRepository;
    RegisterOneClickRepository: RegisterOneClickRepository;
    GetStatusFlagRepository: GetStatusFlagRepository;
    AcceleratorsRepository: AcceleratorsRepository;
    RegulationLoyaltyRepository: RegulationLoyaltyRepository;
    OldRegisterRepository: OldRegisterRepository;
    OneClickRepository: OneClickRepository;
    BalanceRepository: BalanceRepository;
    BannerRepository: BannerRepository;
    MissionsRepository: MissionsRepository;
    ContactLoyaltyRepository: ContactLoyaltyRepository;
    RegisterPopUpRepository: RegisterPopUpRepository;
    CheckIsRegisteredUserRepository: CheckIsRegisteredUserRepository;
    GetUserLoyaltyStatusRepository: GetUserLoyaltyStatusRepository;
  }
}
