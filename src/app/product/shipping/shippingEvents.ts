import type { ShippingProvider } from '~/app/cart/shared';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Localized } from '~/app/core/texts';

type Quotes = Pick<ShippingProvider['state'], 'listShipping' | 'listStores'>;

const send = (name: string, params: object) =>
  Container.get(AnalyticsService).sendEvent(name, { screenName: '/produto', ...params });

const tapped = (eventLabel: string) => () =>
  send(eventLabel, { eventCategory: 'cep_produto', eventAction: 'clicou', eventLabel });

export const shippingEvents = {
  consulted: tapped('consultar_frete'),
  changed: tapped('alterar_endereco_frete'),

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
