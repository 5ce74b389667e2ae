import { randomUUID } from 'node:crypto';
import { cardBrand } from '../resolvers/cards.ts';
import type { Route } from './Route.ts';

interface Card {
  number: string;
  holder_name: string;
  exp_month: string | number;
  exp_year: string | number;
}

/** Good until the end of its month. Years come with two digits or four. */
export function isExpired({ exp_month, exp_year }: Pick<Card, 'exp_month' | 'exp_year'>): boolean {
  const month = Number(exp_month);
  const year = Number(exp_year) % 100;
  return !(month >= 1 && month <= 12) || new Date(2000 + year, month, 1).getTime() <= Date.now();
}

/** Takes a card's data and gives a token for it; the shop never sees the number. */
export const cardGatewayRoutes: Route[] = [
  {
    method: 'POST',
    path: '/cards/tokens',
    async answer({ state, request }) {
      const { card }: { card: Card } = await request.json();
      const number = card.number.replace(/\D/g, '');
      if (isExpired(card) || number.length < 13) {
        const body = { status: 422, message: 'The request is invalid.' };
        return new Response(JSON.stringify(body), {
          status: 422,
          headers: { 'content-type': 'application/json' },
        });
      }
      const id = `token_${randomUUID()}`;
      state.cardTokens.set(id, {
        type: cardBrand(number) ?? 'VI',
        lastNumbers: number.slice(-4),
        ownerName: card.holder_name,
      });
      return {
        id,
        type: 'card',
        card: { last_four_digits: number.slice(-4), holder_name: card.holder_name },
      };
    },
  },
];
