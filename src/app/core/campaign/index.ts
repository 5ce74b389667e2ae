export type { Campaign } from './Campaign';
export { ZqMcpProvider } from './ZqMcpProvider';
