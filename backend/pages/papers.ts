import { describe } from '../data/descriptions.ts';
import { findProduct } from '../data/products.ts';
import type { Route } from '../http/Route.ts';
import { escapeHtml, htmlPage } from './htmlPage.ts';

/** Package leaflets and bank slips, which the app opens by their address. */
export const paperRoutes: Route[] = [
  {
    method: 'GET',
    path: '/leaflets/:sku',
    answer({ parameters }) {
      const product = findProduct(parameters.sku);
      if (!product) return new Response('', { status: 404 });
      return htmlPage(`Bula de ${product.name}`, `<h1>${escapeHtml(product.name)}</h1>${describe(product)}`);
    },
  },
  {
    method: 'GET',
    path: '/billets/:id',
    answer({ state, parameters }) {
      const order = state.orders.find(({ order: { idString } }) => idString === parameters.id)?.order;
      const number = order?.payment.billet?.number ?? '';
      return htmlPage(
        'Boleto',
        `<h1>Boleto do pedido ${escapeHtml(parameters.id ?? '')}</h1><p>${escapeHtml(number)}</p><p>${order?.total.label ?? ''}</p>`,
      );
    },
  },
];
