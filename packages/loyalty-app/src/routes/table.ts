/*
 * Maps each route name to a screen and sorts the screens into groups, one for each screens module.
 * Every constant hands family a deferred import() and is then called once per screen with a
 * string, so the table can be built without this module itself running any of the screens' code.
 * The key of an entry is what callers pass to navigate; the string goes to the group's function.
 * For the about group those strings are the names that its index exports, so the two have to
 * change together.
 */
import { family } from './family';

/**
 * The arrow function matters: a bare import() as the argument would start loading every group as
 * soon as this module is evaluated. The path stays a literal on each line, because a bundler has
 * to find the module without running the code.
 */
const start = family(() => import('../screens/start'));
const home = family(() => import('../screens/home'));
const earning = family(() => import('../screens/earning'));
/**
 * One letter apart from exchanges below, and easy to mix up: Bag and CreditCard come from this
 * group, MyExchanges and CancelItem from the other.
 */
const exchange = family(() => import('../screens/exchange'));
const exchanges = family(() => import('../screens/exchanges'));
const transfer = family(() => import('../screens/transfer'));
const coins = family(() => import('../screens/coins'));
const partners = family(() => import('../screens/partners'));
const rewards = family(() => import('../screens/rewards'));
/**
 * Address returns to MyAccount by its key once a postal code is saved, so that key is in use
 * inside the group as well.
 */
const account = family(() => import('../screens/account'));
const about = family(() => import('../screens/about'));
const tour = family(() => import('../screens/tour'));
const statement = family(() => import('../screens/statement'));
const join = family(() => import('../screens/join'));
const code = family(() => import('../screens/code'));
/**
 * The failure hooks open ErrorStatus and GenericError by bare strings, and ask whether
 * ExpiredSession is in front. The names travel as plain strings, as in MenuRow, so the type
 * checker may not notice a key renamed here alone.
 */
const trouble = family(() => import('../screens/trouble'));
/**
 * WebView is the one entry whose key and string differ: callers navigate to WebView, while the
 * group is asked for WebViewPage.
 */
const help = family(() => import('../screens/help'));

/** The programme's screens, by the name that others open them with. */
export const routes = {
  Greeting: start('Greeting'),

  Home: home('Home'),

  JoinZolt: earning('JoinZolt'),
  JoinZoltFaq: earning('JoinZoltFaq'),
  PartnerDetail: earning('PartnerDetail'),

  Bag: exchange('Bag'),
  CreditCard: exchange('CreditCard'),
  ExchangeMultiItems: exchange('ExchangeMultiItems'),
  SuccessExchangeMultiItems: exchange('SuccessExchangeMultiItems'),
  NoCartBag: exchange('NoCartBag'),
  ExchangeNoCart: exchange('ExchangeNoCart'),
  SuccessExchangeNoCart: exchange('SuccessExchangeNoCart'),

  MyExchanges: exchanges('MyExchanges'),
  VoucherDetail: exchanges('VoucherDetail'),
  VoucherProductDetail: exchanges('VoucherProductDetail'),
  CancelItem: exchanges('CancelItem'),
  SuccessCancelItem: exchanges('SuccessCancelItem'),

  P2PPresentation: transfer('P2PPresentation'),
  P2PContact: transfer('P2PContact'),
  P2PZoltPoints: transfer('P2PZoltPoints'),
  P2PSummary: transfer('P2PSummary'),
  P2PSuccess: transfer('P2PSuccess'),
  P2PError: transfer('P2PError'),

  KepCoinWelcome: coins('KepCoinWelcome'),
  KepCoinTermsOfUse: coins('KepCoinTermsOfUse'),
  KepCoinHome: coins('KepCoinHome'),
  KepCoinConversion: coins('KepCoinConversion'),
  KepCoinConversionSucess: coins('KepCoinConversionSucess'),
  KepCoinConversionFail: coins('KepCoinConversionFail'),

  JoinPartner: partners('JoinPartner'),
  JoinRedirect: partners('JoinRedirect'),
  JoinAllPartners: partners('JoinAllPartners'),
  PDV: partners('PDV'),
  MGM: partners('MGM'),

  AllPartners: rewards('AllPartners'),
  CampaignCategory: rewards('CampaignCategory'),
  Catalog: rewards('Catalog'),
  Categories: rewards('Categories'),
  Explore: rewards('Explore'),
  Filter: rewards('Filter'),
  ManualProductRecommendation: rewards('ManualProductRecommendation'),
  OrderInfo: rewards('OrderInfo'),
  PromotionalCategory: rewards('PromotionalCategory'),
  UsageRules: rewards('UsageRules'),
  ZoltForBusiness: rewards('ZoltForBusiness'),
  ProductDetail: rewards('ProductDetail'),
  ProductDetailDescription: rewards('ProductDetailDescription'),
  StoreAvailability: rewards('StoreAvailability'),
  Search: rewards('Search'),
  PartnerVouchers: rewards('PartnerVouchers'),
  ShoppingVouchers: rewards('ShoppingVouchers'),

  MyAccount: account('MyAccount'),
  Profile: account('Profile'),
  UpdateProfileInfo: account('UpdateProfileInfo'),
  Address: account('Address'),
  Notifications: account('Notifications'),
  NotificationDetails: account('NotificationDetails'),

  About: about('About'),
  AllRegulations: about('AllRegulations'),
  WhoWeAre: about('WhoWeAre'),

  MeetZolt: tour('MeetZolt'),
  HomeTour: tour('HomeTour'),
  HomeTourEmbedded: tour('HomeTourEmbedded'),
  Extract: statement('Extract'),
  PointsValidity: statement('PointsValidity'),

  OnboardingApp: join('OnboardingApp'),
  Welcome: join('Welcome'),
  CodeVerification: join('CodeVerification'),
  RegisterForm: join('RegisterForm'),
  Regulation: join('Regulation'),
  RegulationHtml: join('RegulationHtml'),
  SuccessCreateMember: join('SuccessCreateMember'),

  Mfa: code('Mfa'),
  ResendCode: code('ResendCode'),

  ErrorStatus: trouble('ErrorStatus'),
  ExpiredSession: trouble('ExpiredSession'),
  FraudError: trouble('FraudError'),
  GenericError: trouble('GenericError'),
  IncompleteMemberError: trouble('IncompleteMemberError'),
  LimitChangeError: trouble('LimitChangeError'),
  Maintenance: trouble('Maintenance'),
  NewAppVersion: trouble('NewAppVersion'),
  HelpZolt: help('HelpZolt'),
  HelpZoltCategory: help('HelpZoltCategory'),
  HelpZoltWebview: help('HelpZoltWebview'),
  WebView: help('WebViewPage'),
  ChatBotPage: help('ChatBotPage'),
  SupportPhone: help('SupportPhone'),
};
