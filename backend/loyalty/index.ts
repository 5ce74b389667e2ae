import { createConfig, features } from '../data/loyalty/config.ts';
import type { Route } from '../http/Route.ts';
import { memberRoutes } from './members.ts';
import { forEverybody } from './services.ts';

const configRoutes = forEverybody({
  'GET config': ({ url }) => createConfig(url.origin),
  'GET config/features': ({ state }) => ({
    config: features.map(feature => ({
      ...feature,
      value: state.settings.loyaltyFeatures[feature.key] ?? feature.value,
    })),
  }),
});

/** The loyalty programme's REST services */
export const loyaltyRoutes: Route[] = [...configRoutes, ...memberRoutes];
