export type { Campaign } from '@zq-bc/campaign-bridge';
