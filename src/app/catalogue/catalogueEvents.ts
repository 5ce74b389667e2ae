import { analyticsAddEvents } from '~/app/components/ad-banner';
import { ANALYTICS_STRINGS, sendEvent, tagifyMiddleware } from '~/app/core/analytics';
import { Localized } from '~/app/core/texts';
import { validateObj, validNumber, validString } from '~/app/core/validation';
import { toCategorySlug } from './list-analytics/screenNames';

const { ACCESS_AVAILABILITY, BUY } = ANALYTICS_STRINGS;

/** The price of a product that only some regions get. */
const sendRegional = (name: string, screenName: string) =>
  sendEvent(name, {
    screenName,
    eventCategory: 'access_availability',
    eventAction: 'exibiu',
    eventLabel: 'consultar',
  });

/** An ad for products that are cheaper together. */
interface CollectionAd {
  collectionId: number;
  picture: string;
  quantity: string;
  discount: string;
  position?: number;
}

function sendPromotion(
  name: 'view_promotion' | 'select_promotion',
  { collectionId, picture, quantity, discount, position }: CollectionAd,
): void {
  const params = {
    slot_size: validString({ value: position === undefined ? undefined : String(position) }),
    creative_name: validString({ value: picture }),
    location_id: validNumber({ value: collectionId }),
    promotion_id: validString({ value: discount }),
    promotion_name: validString({ value: quantity }),
    event_source: 'sdk-firebase-migracao',
  };
  if (validateObj(params, ['promotion_id', 'promotion_name'])) tagifyMiddleware(name, params);
}

type SoldPlaces = Omit<Parameters<typeof analyticsAddEvents>[0], 'eventName'>;

/** What analytics hears of the ways through the catalogue, beside searches and lists. */
export const catalogueEvents = {
  categoryOpened: (label: string) => sendEvent('screenView', { screenName: `/${toCategorySlug(label)}` }),
  subCategoriesViewed: () => sendEvent(BUY.CATEGORY.LIST_OPEN_SCREEN),

  collectionViewed: () => sendEvent('screenView', { screenName: '/colecao' }),
  collectionAdSeen: (ad: CollectionAd) => sendPromotion('view_promotion', ad),
  collectionAdOpened: (ad: CollectionAd) => sendPromotion('select_promotion', ad),

  /** Banners in the places that are sold to advertisers. */
  bannersSeen: (places: SoldPlaces) => analyticsAddEvents({ eventName: 'view_item_list', ...places }),
  bannerOpened: (places: SoldPlaces) => analyticsAddEvents({ eventName: 'select_content', ...places }),

  /** A card stands without a price until the customer's region is known. */
  regionWanted: () => sendRegional(ACCESS_AVAILABILITY.PRICE_CHECK_AVAILABILITY_DISPLAY, '/compra'),
  regionSubmitted: () => sendRegional(ACCESS_AVAILABILITY.PRICE_CHECK_AVAILABILITY_CLICK, '/vitrine'),

  /** The customer wants to hear when a product is back. */
  noticeWanted: (screenName?: string) =>
    sendEvent('avise_me', {
      screenName,
      eventCategory: 'produto',
      eventAction: 'clicou',
      eventLabel: 'avise_me',
    }),
  /** The same for one that only some regions get, from its card. */
  regionalNoticeWanted: () =>
    sendEvent(ACCESS_AVAILABILITY.PRICE_NOT_SELLABLE_NOTIFY_ME, {
      eventCategory: 'access_availability',
      eventAction: 'clicou',
      eventLabel: 'aviseme',
    }),

  ratingsFiltered: (tab: keyof typeof Localized.strings.ratings.tab) =>
    sendEvent(BUY.PRODUCT.RATINGS.FILTER_TAB, {
      screenName: '/produto/avaliacoes',
      eventCategory: 'produto',
      eventAction: 'clicou',
      eventLabel: Localized.strings.ratings.tab[tab],
    }),
};
