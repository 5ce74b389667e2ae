export { BuyBanners } from './BuyBanners';
export { type CampaignBanner, openCampaign } from './campaignBanners';
export { RichBanner } from './RichCarousel';
