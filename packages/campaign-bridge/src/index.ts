export type { Campaign, CampaignEvent } from './Campaign';
export { BannerInApp } from './components/BannerInApp';
export { BannerMinhaFarmacia } from './components/BannerMinhaFarmacia';
export { BottomSheet } from './components/BottomSheet';
export { IsSigneded } from './components/IsSigneded';
export { SubscriptionOnboardingTestAb } from './components/SubscriptionOnboardingTestAb';
export { type CampaignSdk, linkCampaignSdk, type ProductView } from './sdk';
export {
  type Consents,
  trackActionLgpd,
  trackActionLgpdCall,
  trackActionLgpdEmail,
  trackActionLgpdLab,
  trackActionLgpdNotifications,
  trackActionLgpdSms,
  trackActionLgpdUpdated,
  trackActionLgpdZivo,
  trackActionNavigateTo,
  trackActionRegisterUpdated,
  viewItem,
} from './tracking';
export { TargetTypes, TrackActionEvents } from './vocabulary';
