import type { ReactNode } from 'react';
import { FeatureContract } from '../core/FeatureContract';

interface ViewedItem {
  productId: string;
  productName: string;
  evgDescription: string;
  imageUrl: string;
  price: number;
  url: string;
}

/** Tells the campaign bridge what the customer looks at. Until the bridge is built nobody listens. */
export class ZqMcpProvider {
  viewItem(_item: ViewedItem): void {}
  /** An empty name stands for no page. */
  trackActionNavigateTo(_routeName: string): void {}
}

/** A campaign that the bridge has for a customer. */
export interface Campaign {
  experienceId: string;
  experienceName: string;
  data: {
    trackingTrigger?: string;
    utm_source?: string;
    utm_medium?: string;
    utm_content?: string;
    redirectUrl?: string;
  };
}

interface CampaignBannerProps {
  userId: string;
  onAppear: (campaign: Campaign) => void;
  onTap: (campaign: Campaign) => void;
}

/** The bridge's banner over the whole screen. Until the bridge is built there is no campaign. */
export const CampaignBanner = (_props: CampaignBannerProps): ReactNode => null;

interface CampaignRecord {
  screenName: string;
  promotions: { item_id: string; item_name: string; creative_name: string; creative_slot: string }[];
}

/** What analytics learns about the home page and its campaigns. */
export abstract class NewHomePageAnalytics extends FeatureContract {
  abstract handleViewItemModalMcp(record: CampaignRecord): void;
  abstract handleSelectContentModalMcp(record: CampaignRecord): void;
}
