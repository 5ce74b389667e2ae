export type { Campaign } from './Campaign';
export { NewHomePageAnalytics } from './NewHomePageAnalytics';
export { ZqMcpProvider } from './ZqMcpProvider';
