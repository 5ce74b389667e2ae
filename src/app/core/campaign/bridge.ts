import { linkCampaignSdk } from '@zq-bc/campaign-bridge';
import { campaignKit } from '~/platform/campaignKit';

linkCampaignSdk(campaignKit);

// Importing the bridge from here makes sure that it is linked with the app.
export {
  BannerInApp,
  BannerMinhaFarmacia,
  trackActionLgpd,
  trackActionNavigateTo,
  trackActionRegisterUpdated,
  viewItem,
} from '@zq-bc/campaign-bridge';
