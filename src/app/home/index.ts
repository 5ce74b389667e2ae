export { type Campaign, CampaignBanner, NewHomePageAnalytics, ZqMcpProvider } from './contracts';
