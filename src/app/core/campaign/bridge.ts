import { linkCampaignSdk } from '@zq-bc/campaign-bridge';
import { campaignKit } from '~/platform/campaignKit';

linkCampaignSdk(campaignKit);

// Whoever takes the bridge from here finds it linked.
export {
  BannerInApp,
  BannerMinhaFarmacia,
  trackActionLgpd,
  trackActionNavigateTo,
  trackActionRegisterUpdated,
  viewItem,
} from '@zq-bc/campaign-bridge';
