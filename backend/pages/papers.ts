import { describe } from '../data/descriptions.ts';
import { findProduct } from '../data/products.ts';
import type { Route } from '../http/Route.ts';
import { isPayable } from '../orders/progress.ts';
import type { State } from '../state.ts';
import { escapeHtml, htmlPage } from './htmlPage.ts';

const findOrder = (state: State, id?: string) =>
  state.orders.find(({ order }) => order.idString === id)?.order;

/** Package leaflets and the papers of payments, which the app opens by their address. */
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
    // The shops' site, where customers send a prescription; the app knows that they have when they come back.
    method: 'GET',
    path: '/prescriptions',
    answer: () =>
      htmlPage(
        'Envio de receita',
        '<h1>Envie sua receita</h1><p>Depois do envio, volte ao aplicativo.</p><label>Receita <input type="file"></label>',
      ),
  },
  {
    method: 'GET',
    path: '/billets/:id',
    answer({ state, parameters }) {
      const order = findOrder(state, parameters.id);
      if (!order) return new Response('', { status: 404 });
      const { idString, payment, total } = order;
      return htmlPage(
        'Boleto',
        `<h1>Boleto do pedido ${idString}</h1><p>${payment.billet?.number ?? ''}</p><p>${total.label}</p>`,
      );
    },
  },
  {
    method: 'GET',
    path: '/club-payments/:number',
    answer: ({ parameters }) =>
      htmlPage(
        'Comprovante',
        `<h1>Comprovante da mensalidade ${Number(parameters.number)}</h1><p>Clube: R$ 19,90</p><p>Pago com cartão de crédito.</p>`,
      ),
  },
  {
    method: 'GET',
    path: '/payments/:id',
    answer({ state, parameters }) {
      const placed = state.orders.find(({ order }) => order.idString === parameters.id);
      if (!placed) return new Response('', { status: 404 });
      const { order } = placed;
      if (!isPayable(placed)) return htmlPage('Pagamento', '<h1>Este link não vale mais.</h1>');
      return htmlPage(
        'Pagamento',
        `<h1>Pedido ${order.idString}</h1><p>${order.total.label}</p><form method="post"><button>Pagar</button></form>`,
      );
    },
  },
  {
    // What a customer's bank does, for payment links, instant payments and bank slips alike.
    method: 'POST',
    path: '/payments/:id',
    answer({ state, parameters }) {
      const placed = state.orders.find(({ order }) => order.idString === parameters.id);
      if (!placed) return new Response('', { status: 404 });
      if (!isPayable(placed)) {
        return htmlPage('Pagamento', '<h1>Este pedido não pode mais ser pago.</h1>');
      }
      placed.paidAt = Date.now();
      return htmlPage('Pagamento', '<h1>Pagamento recebido. Obrigado!</h1>');
    },
  },
];
