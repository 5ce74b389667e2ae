export { NewHomePageAnalytics } from './analytics/NewHomePageAnalytics';
export { BannerMCP } from './campaign/BannerMCP';
export { ZqMcpProvider } from './campaign/ZqMcpProvider';
