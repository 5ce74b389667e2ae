import { findProduct } from '../data/products.ts';
import { drawProduct } from '../pictures/drawProduct.ts';
import type { Route } from './Route.ts';

const svg = (drawing: string | undefined) =>
  drawing
    ? new Response(drawing, {
        headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' },
      })
    : new Response('', { status: 404 });

/** Names end in ".svg". */
const idOf = (name = '') => Number.parseInt(name, 10);

export const pictureRoutes: Route[] = [
  {
    method: 'GET',
    path: '/pictures/products/:name',
    answer({ parameters: { name } }) {
      const product = findProduct(idOf(name));
      return svg(product && drawProduct(product));
    },
  },
];
