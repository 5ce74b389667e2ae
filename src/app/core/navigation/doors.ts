import { packageService, type Registrations } from '@zq-bc/ports';
import type { SavedCreditCard } from '~/app/data/graphql/operations.generated';
import { isAccountOn, isOn } from '../remote-config';
import { prefer, toPackage, toPage, type Way } from './ways';

// Where a place has a page of the host and a screen of a package, every button that leads there takes the same way.

const navigate = (service: { navigate(): void }) => service.navigate();

/** While a package has the task, its way; nothing where the host's page needs more than a door can hand on. */
const onlyPackage = (isPackageOn: boolean, way: Way): Way => (isPackageOn ? way : undefined);

/** To the account package's choice of an address, which tells its id. */
export const toAddressSelection = (take: (id: string) => unknown, selectedId = ''): Way =>
  onlyPackage(
    isAccountOn('enable_micro_4x_account_address'),
    toPackage('account/address/addresses-selection-screen', 'AddressSelectionNavigation', addresses =>
      addresses.navigate(take, selectedId),
    ),
  );

/** To its first step of a new one. */
export const toAddressCreation = (take: (id: string) => unknown): Way =>
  onlyPackage(
    isAccountOn('enable_micro_4x_account_address'),
    toPackage('account/address/search-by-zip-code-screen', 'ZipCodeNavigationImpl', addresses =>
      addresses.navigate(take, ''),
    ),
  );

export const toAddresses = (): Way =>
  prefer(
    isAccountOn('enable_micro_4x_account_address'),
    toPackage('account/address/addresses-screen', 'AddressesNavigation', navigate),
    toPage('NewAddressListPageWithBottom'),
  );

/** To the treatment programme. The host's way is up to who asks, since it depends on whether the customer is a member. */
export const toAdherence = (
  enter: (programme: Registrations['AdherenceController']) => unknown,
  ofHost: Way,
): Way =>
  prefer(
    isOn('enable_micro_adherence'),
    toPackage('adherence/home-adherence', 'AdherenceController', enter),
    ofHost,
  );

export const toBenefits = (): Way =>
  prefer(
    isOn('enable_micro_benefit'),
    toPackage('benefit/home', 'BenefitNavigation', service => service.goToBenefitHome()),
    toPage('BenviraCardListPage'),
  );

/** To the saved cards, where the customer picks one. */
export const toCardChoice = (take: (card: SavedCreditCard) => void): Way =>
  prefer(
    isAccountOn('enable_micro_4x_account_credit_card'),
    toPackage('account/card/payment-card-selection-screen', 'PaymentCardSelectionNavigation', cards =>
      cards.navigate(card => {
        take({ ...card, gatewayId: card.gatewayId ?? null });
        packageService('Navigator')?.goBack();
      }),
    ),
    toPage('CreditCardListPage', { onTap: take }),
  );

export const toCards = (): Way =>
  prefer(
    isAccountOn('enable_micro_4x_account_credit_card'),
    toPackage('account/card/payment-cards-screen', 'PaymentCardsNavigation', navigate),
    toPage('CreditCardListPage'),
  );

/** To the club's member area, or to what it offers. */
export const toClub = (): Way =>
  toPackage('prime/my-prime', 'OnboardingPrimeController', club => club.onStart());

export const toConsents = (): Way =>
  prefer(
    isAccountOn('enable_micro_4x_account_lgpd'),
    toPackage('account/lgpd/edit-privacy-screen', 'LgpdEditPrivacyNavigation', navigate),
    toPage('LgpdPage'),
  );

export const toContact = (): Way =>
  prefer(
    isOn('enable_micro_4x_zolt'),
    toPackage('help/contact-page', 'ContactScreenNavigation', navigate),
    toPage('ContactPage'),
  );

/** To the coupon package's choice for the checkout. */
export const toCouponChoice = (): Way =>
  onlyPackage(
    isOn('enable_micro_coupon'),
    toPackage('coupon/coupon-checkout', 'CouponController', coupons => void coupons.start('checkout')),
  );

export const toCoupons = (): Way =>
  prefer(
    isOn('enable_micro_coupon'),
    toPackage('coupon/home-coupon', 'CouponController', coupons => void coupons.start('more')),
    toPage('Meus Cupons'),
  );

export const toExchangeConditions = (): Way =>
  prefer(
    isOn('enable_micro_4x_zolt'),
    toPackage('help/exchange-return-conditions', 'ExchangeReturnConditionsScreenNavigation', navigate),
    toPage('ExchangeReturnConditions'),
  );

export const toHelp = (): Way =>
  prefer(
    isOn('enable_micro_4x_zolt'),
    toPackage('help/help-home', 'HelpScreenNavigation', navigate),
    toPage('HelpPage'),
  );

export const toOffers = (): Way =>
  prefer(isOn('enable_micro_offer'), toPackage('offer/home', 'OfferController', navigate), toPage('offer'));

export const toPassword = (): Way =>
  prefer(
    isAccountOn('enable_micro_4x_account_password_reset'),
    toPackage('account/user/change-password-screen', 'ChangePasswordNavigator', navigate),
    toPage('ChangePasswordPage'),
  );

export const toProfile = (): Way =>
  prefer(
    isAccountOn('enable_micro_4x_account_profile'),
    toPackage('account/user/account-edit-screen', 'NavigationAccountEdit', navigate),
    toPage('AccountEditPage'),
  );

export const toStores = (): Way =>
  prefer(
    isOn('enable_micro_4x_store'),
    toPackage('store/store-screen', 'StoreScreenNavigator', navigate),
    toPage('StoreListPage'),
  );

export const toSubscriptions = (): Way =>
  prefer(
    isOn('enable_micro_subscription'),
    toPackage('subscription/home', 'ISubscriptionNavigation', service =>
      service.navigate('subscription/home'),
    ),
    toPage('MySubcriptionPage', { syncFlags: true }),
  );
