import type { QueryData } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';

export type CampaignBanner = QueryData<'list-banner'>['listBanners'][number];

/** Shows the products of a banner's campaign. */
export const openCampaign = (campaignId: string | number) =>
  Navigation.push('SearchResultsPage', { campaignId });
