import { appLink } from '../appLink.ts';
import type { Brand } from '../state.ts';
import type { Route } from './Route.ts';

/** Campaigns by the place of the app that they are meant for. */
const byTarget: Record<string, (origin: string, brand: Brand) => object[]> = {
  bmftop: (origin, brand) => [
    {
      experienceId: 'farmacia-1',
      experienceName: 'Compre de novo e ganhe frete',
      data: {
        image: `${origin}/pictures/banners/506-320x100.svg`,
        redirectUrl: appLink(brand, 'searchresults?campaignId=506'),
      },
    },
  ],
};

/** The campaign service, which picks what a customer is shown. */
export const campaignRoutes: Route[] = [
  {
    method: 'POST',
    path: '/campaigns',
    async answer({ state, request, url }) {
      const { target } = await request.json();
      return { campaigns: byTarget[target]?.(url.origin, state.brand) ?? [] };
    },
  },
];
