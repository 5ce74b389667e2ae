import type { Navigator } from '@zq-bc/ports';
import type { LegalText, LegalTextController } from '../../contracts';

const contact = 'Usamos este contato para avisar de ofertas, novidades e serviços.';
const atAnyTime = 'Você pode mudar suas escolhas a qualquer momento, em Mais > Privacidade dos meus dados.';

const texts: Record<string, LegalText> = {
  email: { title: 'E-mail', paragraphs: [contact, atAnyTime] },
  sms: { title: 'SMS', paragraphs: [contact, atAnyTime] },
  phone: { title: 'Telefone', paragraphs: [contact, atAnyTime] },
  appNotification: { title: 'Notificações do aplicativo', paragraphs: [contact, atAnyTime] },
  siteAppPharmacy: {
    title: 'Ofertas feitas para você',
    paragraphs: [
      'Com o seu histórico de compras no site, no aplicativo e nas lojas, escolhemos ofertas que combinam com você.',
      atAnyTime,
    ],
  },
  pbm: {
    title: 'Programas de desconto dos laboratórios',
    paragraphs: [
      'Para dar o desconto, o laboratório precisa do seu CPF e dos medicamentos que você compra.',
      atAnyTime,
    ],
  },
};

export class LegalTextControllerImpl implements LegalTextController {
  constructor(private readonly navigator: Navigator) {}

  getLegalText(contentId: string): LegalText | undefined {
    return texts[contentId];
  }

  goBack(): void {
    this.navigator.goBack();
  }
}
