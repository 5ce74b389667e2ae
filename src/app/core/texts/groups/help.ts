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

export const chat = {
  title: pageTitles.chat,
  startChat: 'Iniciar conversa',
  typeSomething: 'Digite sua mensagem',
  exitAndClose: 'Sair da conversa',
  updateChat: 'Recomeçar conversa',
  connectError: 'Não consegui me conectar. Tente novamente em instantes ',
  orders: {
    lastOrders: (count: number) =>
      count === 1 ? 'Este é o seu último pedido:\n' : `Seus últimos ${count} pedidos:\n`,
    listOrder: (position: number, order: string, date: string) =>
      `Compra ${position}: pedido ${order}, de ${date}`,
    selectOrder: 'Sobre qual deles você quer falar?',
    dontKnowMyOrder: 'Não sei qual é o pedido',
  },
  storeCard: {
    callToStore: 'Ligar para a loja',
    seeAddress: 'Ver no mapa',
    findError: 'Não foi possível abrir o mapa.',
  },
};

const ratingNames = ['Péssimo', 'Ruim', 'Regular', 'Bom', 'Ótimo'];

export const feedback = {
  newOpinionImportant: 'Sua opinião ajuda a melhorar o aplicativo para todo mundo.',
  success: { newThanks: 'Obrigado pela sua avaliação!' },
  avaliation: { rating1: 'Péssima', rating2: 'Ruim', rating3: 'Regular', rating4: 'Boa', rating5: 'Ótima' },
  bottomSheet: {
    title: 'O que você está achando do aplicativo?',
    commentTitle: 'Quer contar mais?',
    commentDetail: 'Escreva seu comentário',
    acts: { commentLater: 'Agora não', send: 'Enviar' },
  },
  accessibility: {
    close: 'Fechar avaliação',
    mainTitle: 'O que você está achando do aplicativo?',
    subTitle: 'Quer contar mais?',
    commentDetail: 'Escreva seu comentário',
    commentLater: 'Agora não',
    sendComment: 'Enviar comentário',
    rating: (stars: number, isSelected: boolean) =>
      `${ratingNames[stars - 1]}, nota ${stars} de 5${isSelected ? ', escolhida' : ''}`,
  },
};

export const tooltipModal = {
  header: 'Desconto de Laboratório',
  body: 'Os laboratórios dão descontos em medicamentos de uso contínuo. Informe seu CPF, cartão ou cupom do programa e o desconto entra na sua cesta.',
  buttonText: 'Entendi',
};

export const terms = {
  modalStrings: {
    modalTitle: 'Antes de continuar',
    readPolicyTerms: 'Li e aceito a política de privacidade.',
    readUseTerms: 'Li e aceito os termos de uso.',
    readTerms: 'Ler',
  },
  politicTerms: {
    title: 'Política de privacidade',
    longDescription:
      'Usamos seus dados de contato e de saúde só para agendar e realizar o serviço escolhido. Eles ficam protegidos por sigilo e são guardados pelo prazo que a lei exige.',
  },
  generalTerms: {
    title: 'Termos de uso',
    longDescription:
      'Chegue 10 minutos antes do horário, com um documento com foto. Você pode cancelar ou remarcar pelo aplicativo até 2 horas antes. Menores de 18 anos precisam de um responsável.',
  },
};
