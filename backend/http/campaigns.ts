import type { Route } from './Route.ts';

/** Campaigns by the place of the app that they are meant for. */
const byTarget: Record<string, (origin: string) => object[]> = {
  bmftop: origin => [
    {
      experienceId: 'farmacia-1',
      experienceName: 'Compre de novo e ganhe frete',
      data: {
        image: `${origin}/pictures/banners/506-320x100.svg`,
        redirectUrl: `https://app.calmitov.example/searchresults?campaignId=506`,
      },
    },
  ],
};

/** The campaign service, which picks what a customer is shown. */
export const campaignRoutes: Route[] = [
  {
    method: 'POST',
    path: '/campaigns',
    async answer({ request, url }) {
      const { target, user } = await request.json();
      return { campaigns: user ? (byTarget[target]?.(url.origin) ?? []) : [] };
    },
  },
];
