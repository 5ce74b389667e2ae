import type { ShippingProvider } from '~/app/cart/shared';
import { ANALYTICS_STRINGS, sendEvent } from '~/app/core/analytics';
import { Localized } from '~/app/core/texts';

type Quotes = Pick<ShippingProvider['state'], 'listShipping' | 'listStores'>;

const { ACCESS_AVAILABILITY, GLOBAL_ADDRESS } = ANALYTICS_STRINGS;

const send = (name: string, params: object) => sendEvent(name, { screenName: '/produto', ...params });

const tapped = (eventLabel: string, screen?: { screenName: string }) => () =>
  send(eventLabel, { ...screen, eventCategory: 'cep_produto', eventAction: 'clicou', eventLabel });

const sendRegion = (name: string, eventAction: string, eventLabel = 'consultar') =>
  send(name, { eventCategory: 'access_availability_pdp', eventAction, eventLabel });

/** The page that takes the postal code. */
const calculator = { screenName: '/consulta_frete' };

/** What analytics hears of the ways to get a product. */
export const shippingEvents = {
  consulted: tapped('consultar_frete'),
  changed: tapped('alterar_endereco_frete'),

  calculatorViewed: () => send('screenView', calculator),
  zipCodeSubmitted: tapped('consultar_frete', calculator),

  /** The postal code now counts for the whole app. */
  placeChanged: (zipCode: string) =>
    send(GLOBAL_ADDRESS.EVENT, {
      eventCategory: 'produto',
      eventAction: 'alterar_cep_entrega',
      eventLabel: zipCode,
    }),

  /** Only some regions get the product: the page asks for the customer's, which is looked up and answered. */
  regionWanted: () => sendRegion(ACCESS_AVAILABILITY.PDP_CHECK_AVAILABILITY_DISPLAY, 'carregou'),
  regionSubmitted: () => sendRegion(ACCESS_AVAILABILITY.PDP_CHECK_AVAILABILITY_CLICK, 'clicou'),
  regionAnswered: (isServed: boolean) =>
    sendRegion(
      ACCESS_AVAILABILITY.PDP_CHECK_AVAILABILITY_RETURN,
      isServed ? 'consultar_disponivel' : 'indisponivel',
      'retornou',
    ),

  /** The ways to get the product are on show. */
  listed({ listShipping, listStores }: Quotes): void {
    const quotes = listShipping.map(({ title, price, deadline }) => ({
      item_name: title,
      price: price.value,
      item_category: 'Entrega',
      dimension13: `${deadline} dia(s)`,
    }));
    const stores = listStores.map(({ name, priceRange }) => ({
      item_name: `Retirar na loja - ${name}`,
      price: priceRange,
      item_category: 'Retirada',
      dimension13: Localized.strings.zipcodeCheck.pickUpStoreTime,
    }));
    const items = [...quotes, ...stores].map((item, index) => ({ ...item, index }));
    send('view_item_list', { item_list: 'Opções de entrega', items });
  },
};
