/** The texts of a campaign; which ones it has depends on what shows it. */
interface CampaignData {
  component?: string;
  componentType?: string;
  image?: string;
  title?: string;
  description?: string;
  buttonTitle?: string;
  ctaButtonTitle?: string;
  textCallToActionButton?: string;
  textCloseButton?: string;
  redirectUrl?: string;
  trackingTrigger?: string;
  utm_source?: string;
  utm_medium?: string;
  utm_content?: string;
}

/** What the kit delivers. */
export interface CampaignEvent {
  data?: CampaignData | null;
  experienceId?: string;
  experienceName?: string;
  /** The customer is one of those who see no change. */
  isControlGroup?: boolean;
}

/** A campaign that was accepted for its place. */
export interface Campaign extends CampaignEvent {
  data: CampaignData;
  target: string;
}
