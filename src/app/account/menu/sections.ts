import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { prefer, telling, toPackage, toPage, type Way } from '~/app/core/navigation';
import { isAccountOn, isOn, RemoteConfigService } from '~/app/core/remote-config';
import { commonStrings, Localized } from '~/app/core/texts';
import { PublicPageRouteEnum, SubscriptionFlags } from '~/app/subscriptions';
import { menuEvents } from './menuEvents';
import { toAdherence, toClub, toCoupons, toLoyalty } from './services';

export interface MenuEntry {
  label: string;
  /** Name of a picture of "icon.custom". */
  icon: string;
  open: () => void;
  showNewBadge?: boolean;
  /** The icon keeps its own colours. */
  isPrime?: boolean;
  isZolt?: boolean;
}

export interface MenuSection {
  title?: string;
  items: MenuEntry[];
}

type EntryOrNone = MenuEntry | false | undefined;

/** An entry that leads nowhere is left out. */
const entry = (label: string, icon: string, open: Way, marks?: Partial<MenuEntry>): EntryOrNone =>
  open && { label, icon, open, ...marks };

const section = (title: string | undefined, entries: EntryOrNone[]): MenuSection => ({
  title,
  items: entries.filter(item => item !== false && item !== undefined),
});

const { ENTRY } = ANALYTICS_STRINGS.MORE;
const tellingOf = (event: string, way: Way) => telling(menuEvents.entry(event), way);
const navigate = (service: { navigate(): void }) => service.navigate();

export function MoreMenuMyAccount(): MenuSection {
  const { title, orders, benefits, cards, addresses, password, subscriptions } =
    Localized.strings.moreMenu.myAccount;
  const buyAgain = commonStrings.components.cardFrequentlyBuy.titleHeaderPage;
  const ownBuyAgain = Container.get(RemoteConfigService).getString('string_title_frequently_buy_carousel');

  const toBenefits = prefer(
    isOn('enable_micro_benefit'),
    toPackage('benefit/home', 'BenefitNavigation', service => service.goToBenefitHome()),
    toPage('BenviraCardListPage'),
  );
  const toCards = prefer(
    isAccountOn('enable_micro_4x_account_credit_card'),
    toPackage('account/card/payment-cards-screen', 'PaymentCardsNavigation', navigate),
    toPage('CreditCardListPage'),
  );
  const toAddresses = prefer(
    isAccountOn('enable_micro_4x_account_address'),
    toPackage('account/address/addresses-screen', 'AddressesNavigation', navigate),
    toPage('NewAddressListPageWithBottom'),
  );
  const toPassword = prefer(
    isAccountOn('enable_micro_4x_account_password_reset'),
    toPackage('account/user/change-password-screen', 'ChangePasswordNavigator', navigate),
    toPage('ChangePasswordPage'),
  );
  const toSubscriptions = prefer(
    Container.get(SubscriptionFlags).state.enableMicroSubscription,
    toPackage(PublicPageRouteEnum.LIST_SUBSCRIPTION, 'ISubscriptionNavigation', service =>
      service.navigate(PublicPageRouteEnum.LIST_SUBSCRIPTION),
    ),
    toPage('MySubcriptionPage'),
  );
  return section(title, [
    entry(orders, 'orders', tellingOf(ENTRY.ORDERS, toPage('OrderListPage'))),
    isOn('enable_frequently_buy_menu') &&
      entry(
        ownBuyAgain || buyAgain,
        'buyAgain',
        telling(menuEvents.frequentlyBought, toPage('FrequentlyBuyPage')),
        { showNewBadge: isOn('enable_frequently_buy_new_menu') },
      ),
    isOn('enable_benvira') && entry(benefits, 'benefits', telling(menuEvents.benefits, toBenefits)),
    !isOn('hide_save_card_checkbox') && entry(cards, 'cards', tellingOf(ENTRY.CARDS, toCards)),
    entry(addresses, 'addresses', tellingOf(ENTRY.ADDRESSES, toAddresses)),
    entry(password, 'password', tellingOf(ENTRY.PASSWORD, toPassword)),
    entry(subscriptions, 'calendarPackageBoxIcon', telling(menuEvents.subscriptions, toSubscriptions), {
      showNewBadge: true,
    }),
  ]);
}

interface CustomerServices {
  /** The club takes this customer. */
  enablePrime: boolean;
  /** The adherence programme is there in the customer's city. */
  adherenceVisible: boolean;
}

export function ZQAndYou({ enablePrime, adherenceVisible }: CustomerServices): MenuSection {
  const { adherence, moreMenu, zolt } = Localized.strings;
  return section(zolt.home.cardTitle, [
    isOn('enable_micro_prime') &&
      enablePrime &&
      entry('Clube Quor', 'primeDiamond', toClub(), { isPrime: true }),
    adherenceVisible && entry(adherence.more.adherenceTitle, 'pill', toAdherence()),
    entry(zolt.more.points, 'pointsMenu', toLoyalty(), { isZolt: true }),
    isOn('coupon_enabled') && entry(moreMenu.zqAndYou.myCoupon, 'coupon', toCoupons()),
  ]);
}

export function MoreMenuZivo(): MenuSection {
  const toOffers = prefer(
    isOn('enable_micro_offer'),
    toPackage('offer/home', 'OfferController', navigate),
    toPage('offer'),
  );
  return section(undefined, [entry('Suas ofertas', 'zivo', telling(menuEvents.offers, toOffers))]);
}

export function MoreMenuLgpd(): MenuSection {
  const { title, lgpd } = Localized.strings.moreMenu.settings;
  const toConsents = prefer(
    isAccountOn('enable_micro_4x_account_lgpd'),
    toPackage('account/lgpd/edit-privacy-screen', 'LgpdEditPrivacyNavigation', navigate),
    toPage('LgpdPage'),
  );
  return section(title, [entry(lgpd, 'shield', tellingOf(ENTRY.LGPD, toConsents))]);
}

export function MoreMenuOthers(): MenuSection {
  const { title, help, contact, stores, feedback, devTools } = Localized.strings.moreMenu.others;
  const isHelpOn = isOn('enable_micro_4x_zolt');
  const hasDeveloperTools = Container.get(EnvironmentService).getString('ENABLE_DEVELOPER_TOOLS') === '1';

  const toHelp = prefer(
    isHelpOn,
    toPackage('help/help-home', 'HelpScreenNavigation', navigate),
    tellingOf(ENTRY.HELP, toPage('HelpPage')),
  );
  const toContact = prefer(
    isHelpOn,
    toPackage('help/contact-page', 'ContactScreenNavigation', navigate),
    tellingOf(ENTRY.CONTACT, toPage('ContactPage')),
  );
  const toStores = prefer(
    isOn('enable_micro_4x_store'),
    toPackage('store/store-screen', 'StoreScreenNavigator', navigate),
    toPage('StoreListPage'),
  );
  return section(title, [
    entry(help, 'help', toHelp),
    entry(contact, 'phone', toContact),
    entry(stores, 'stores', tellingOf(ENTRY.STORES, toStores)),
    entry(feedback, 'feedback', telling(menuEvents.feedback, toPage('FeedbackBottomSheet'))),
    hasDeveloperTools && entry(devTools, 'feedback', tellingOf(ENTRY.DEV_TOOLS, toPage('BackendPage'))),
  ]);
}
