import { brandContacts } from '@zq-bc/ports';
import { pageTitles } from './pageTitles';

export const helpMenu = {
  privacyPolicy: 'Política de privacidade',
  terms: 'Termos de uso',
  howToBuy: 'Como comprar',
  freightAndDelivery: 'Frete e entrega',
  exchange: 'Troca e devolução',
  refund: 'Reembolso',
  installment: 'Formas de pagamento',
  buyAndPickUp: 'Compre e retire',
  pbm: 'Desconto de Laboratório',
  benvira: 'Benefícios Benvira',
  benviraTitle: 'Benefícios Benvira',
  zivo: 'Ofertas para você',
  reminder: 'Lembretes de medicamentos',
};

export const contact = { header: pageTitles.contact, ...brandContacts.Calmiquor };
