import type { ConsentRecord } from '@zq-bc-account/business-impl/contracts';

/** In the order in which customers are asked. */
export const consents: [name: keyof ConsentRecord, label: string][] = [
  ['siteAppPharmacy', 'Ofertas feitas para você'],
  ['pbm', 'Descontos dos laboratórios'],
  ['email', 'Contato por e-mail'],
  ['sms', 'Contato por SMS'],
  ['phone', 'Contato por telefone'],
  ['appNotification', 'Notificações do aplicativo'],
];
