export { NewHomePageAnalytics } from './analytics/NewHomePageAnalytics';
export { BuyBanners } from './banners/BuyBanners';
export { BannerInApp } from './campaign/bridge';
export type { Campaign } from './campaign/Campaign';
