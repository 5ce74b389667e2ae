import { createConfig, features } from '../data/loyalty/config.ts';
import { cardGatewayRoutes } from '../http/cardGateway.ts';
import type { Route } from '../http/Route.ts';
import { bagRoutes } from './bag.ts';
import { catalogueRoutes } from './catalogue.ts';
import { findContent } from './content.ts';
import { exchangeRoutes } from './exchanges.ts';
import { kepCoinRoutes } from './kepCoins.ts';
import { memberRoutes } from './members.ts';
import { partnerRoutes } from './partners.ts';
import { pinRoutes } from './pin.ts';
import { pointRoutes } from './points.ts';
import { registrationRoutes } from './registration.ts';
import { forEverybody, refuse } from './services.ts';

const documentRoutes = forEverybody({
  'GET config': ({ url }) => createConfig(url.origin),

  'GET config/features': ({ state }) => ({
    config: features.map(({ key, value }) => ({ key, value: state.settings.loyaltyFeatures[key] ?? value })),
  }),

  'GET content/:name': ({ url, parameters: { name = '' } }) =>
    findContent(name, url.origin) ?? refuse(404, 'ZL0404', 'Conteúdo não encontrado'),
});

/** The programme's card gateway is the shop's, under its published address. */
const cardRoutes = cardGatewayRoutes.map(route => ({ ...route, path: '/core/v5/tokens' }));

/** The loyalty programme's REST services. The first route that fits answers, so ids in paths come last. */
export const loyaltyRoutes: Route[] = [
  ...documentRoutes,
  ...cardRoutes,
  ...catalogueRoutes,
  ...bagRoutes,
  ...registrationRoutes,
  ...partnerRoutes,
  ...exchangeRoutes,
  ...pointRoutes,
  ...pinRoutes,
  ...kepCoinRoutes,
  ...memberRoutes,
];
