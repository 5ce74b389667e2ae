import type { DocumentData } from '../http/remoteDocuments.ts';
import { loyaltyDocuments } from './loyalty/terms.ts';

/** The remote documents as they are at the start, by collection and id. */
export const initialDocuments: Record<string, DocumentData> = {
  'app-update/staging': {
    latestVersion: '4.20.0',
    minVersion: '4.0.0',
    androidStoreLink: 'https://play.example/quor-calmitov',
    iosStoreLink: 'https://apps.example/quor-calmitov',
  },
  'app-unavailable/stage': {
    active: false,
    title: 'Estamos em manutenção',
    body: 'Nosso app volta em instantes. Enquanto isso, você pode comprar em uma de nossas lojas.',
    footer: 'Obrigado pela paciência.',
  },
  'envs/staging': {},
  'sensedia-api-gateway/staging': { enabled: false },
  'oauth/staging': { enable_azure_ad_b2c: false, enable_pre_login: false },
  'black-friday/staging': { type: 'blackfriday' },
  'pix-payment-descriptions/staging': { prioritize_pix_info_message: '' },
  'features-switch/app': { 'enable-pbm': true },
  ...loyaltyDocuments,
};
