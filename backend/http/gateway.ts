/*
 * Gives out the gateway's tokens for client credentials and checks them on later requests; both
 * halves have to name the same 'gateway' kind.
 */
import { issueToken, tokenSubject } from '../tokens.ts';
import type { Route } from './Route.ts';

const CREDENTIALS = 'local-gateway-user:local-gateway-password';

/** The gateway in front of the GraphQL endpoint wants a token of its own. */
export function passesGateway(request: Request): boolean {
  // A header that is missing or has no "Bearer " in it leaves the token empty.
  const [, token = ''] = (request.headers.get('authorization_sensedia') ?? '').split('Bearer ');
  return tokenSubject('gateway', token) !== undefined;
}

export const gatewayRoutes: Route[] = [
  {
    method: 'POST',
    path: '/gateway/token',
    async answer({ state, request }) {
      const credentials = `Basic ${Buffer.from(CREDENTIALS).toString('base64')}`;
      const form = new URLSearchParams(await request.text());
      if (request.headers.get('authorization') !== credentials) return new Response('', { status: 401 });
      if (form.get('grant_type') !== 'client_credentials') return new Response('', { status: 400 });

      // In milliseconds, while expires_in tells seconds: 60000 goes out as 60.
      const lifetime = state.settings.gatewayTokenTime;
      return {
        access_token: issueToken('gateway', 'app', lifetime),
        token_type: 'bearer',
        expires_in: lifetime / 1000,
      };
    },
  },
];
