export { analyticsAddEvents } from './analyticsAddEvents';
export { BannerGoogleSection } from './BannerGoogleSection';
export { type BannerFields, openBanner } from './openBanner';
