import { Container } from '~/app/core/container';
import {
  telling,
  toAddresses,
  toBenefits,
  toCards,
  toClub,
  toConsents,
  toContact,
  toCoupons,
  toHelp,
  toOffers,
  toPage,
  toPassword,
  toStores,
  toSubscriptions,
  type Way,
} from '~/app/core/navigation';
import { isOn, RemoteConfigService } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { CouponUseCase } from '~/app/offers';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { type MenuEvent, menuEvents } from './menuEvents';
import { toLoyalty, toTreatments } from './services';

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

const tellingOf = (event: MenuEvent, way: Way) => telling(menuEvents.entry(event), way);

export function MoreMenuMyAccount(): MenuSection {
  const { title, orders, benefits, cards, addresses, password, subscriptions } =
    Localized.strings.moreMenu.myAccount;
  const buyAgain = Localized.strings.components.cardFrequentlyBuy.titleHeaderPage;
  const ownBuyAgain = Container.get(RemoteConfigService).getString('string_title_frequently_buy_carousel');

  return section(title, [
    entry(orders, 'orders', tellingOf('ORDERS', toPage('OrderListPage'))),
    isOn('enable_frequently_buy_menu') &&
      entry(
        ownBuyAgain || buyAgain,
        'buyAgain',
        telling(menuEvents.frequentlyBought, toPage('FrequentlyBuyPage')),
        { showNewBadge: isOn('enable_frequently_buy_new_menu') },
      ),
    isOn('enable_benvira') && entry(benefits, 'benefits', telling(menuEvents.benefits, toBenefits())),
    !isOn('hide_save_card_checkbox') && entry(cards, 'cards', tellingOf('CARDS', toCards())),
    entry(addresses, 'addresses', tellingOf('ADDRESSES', toAddresses())),
    entry(password, 'password', tellingOf('PASSWORD', toPassword())),
    entry(subscriptions, 'calendarPackageBoxIcon', telling(menuEvents.subscriptions, toSubscriptions()), {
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
      entry(Localized.strings.moreMenu.myAccount.club, 'primeDiamond', toClub(), { isPrime: true }),
    adherenceVisible && entry(adherence.more.adherenceTitle, 'pill', toTreatments()),
    entry(zolt.more.points, 'pointsMenu', toLoyalty(), { isZolt: true }),
    isOn('coupon_enabled') &&
      entry(
        moreMenu.zqAndYou.myCoupon,
        'coupon',
        telling(() => new CouponUseCase().moreMenuEvent(), toCoupons()),
      ),
  ]);
}

export function MoreMenuZivo(): MenuSection {
  return section(undefined, [
    entry(Localized.strings.moreMenu.zqAndYou.offers, 'zivo', telling(menuEvents.offers, toOffers())),
  ]);
}

export function MoreMenuLgpd(): MenuSection {
  const { title, lgpd } = Localized.strings.moreMenu.settings;
  return section(title, [entry(lgpd, 'shield', tellingOf('LGPD', toConsents()))]);
}

export function MoreMenuOthers(): MenuSection {
  const { title, help, contact, stores, feedback, devTools } = Localized.strings.moreMenu.others;
  // The package reports its own visits.
  const ofHelp = (event: MenuEvent, way: Way) => (isOn('enable_micro_4x_zolt') ? way : tellingOf(event, way));
  const hasDeveloperTools = buildEnvironment.ENABLE_DEVELOPER_TOOLS === '1';

  return section(title, [
    entry(help, 'help', ofHelp('HELP', toHelp())),
    entry(contact, 'phone', ofHelp('CONTACT', toContact())),
    entry(stores, 'stores', tellingOf('STORES', toStores())),
    entry(feedback, 'feedback', telling(menuEvents.feedback, toPage('FeedbackBottomSheet'))),
    hasDeveloperTools && entry(devTools, 'feedback', tellingOf('DEV_TOOLS', toPage('BackendPage'))),
  ]);
}
