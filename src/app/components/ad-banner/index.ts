export { analyticsAddEvents } from './analyticsAddEvents';
export { BannerGoogleSection } from './BannerGoogleSection';
export { type BannerFields, bannerTarget, openBanner } from './openBanner';
