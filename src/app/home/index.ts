export { type Campaign, CampaignBanner, NewHomePageAnalytics, ZqMcpProvider } from './contracts';
export { homeTab } from './pages';
