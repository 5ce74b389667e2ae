/*
 * Serves map tiles as SVG, drawn on request from the zoom, column and row in the address.
 */
import { drawTile } from '../map/drawTile.ts';
import type { Route } from './Route.ts';

export const mapTileRoutes: Route[] = [
  {
    method: 'GET',
    path: '/map-tiles/:zoom/:column/:row',
    answer({ parameters }) {
      // parseInt ignores an ending, so "12.svg" counts as 12, and what is no number counts as 0.
      const [zoom = 0, column = 0, row = 0] = [parameters.zoom, parameters.column, parameters.row].map(
        text => Number.parseInt(text ?? '', 10) || 0,
      );
      return new Response(drawTile(zoom, column, row), {
        headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' },
      });
    },
  },
];
