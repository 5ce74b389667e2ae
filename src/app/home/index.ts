export { BannerMCP } from './campaign/BannerMCP';
