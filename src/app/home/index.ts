export { BannerMCP } from './campaign/BannerMCP';
export { CLICK_ORIGIN } from './dynamic/dynamicHome';
