import { pageTitles } from './pageTitles';

export const orderList = {
  title: pageTitles.orderList,
  statusTag: {
    paymentAccept: 'Aguardando pagamento',
    paymentExpired: 'Prazo para\npagar encerrado',
    cancelling: 'Cancelamento\nem andamento',
  },
  moreProducts: (count: number) => (count === 1 ? 'e mais 1 produto' : `e mais ${count} produtos`),
  deliveries: (count: number) => `Dividido em ${count} entregas`,
  missingPage: 'Não foi possível carregar os pedidos.',
  retry: 'Tentar de novo',
  seeCategories: 'Ver categorias',
  loggedOut: { title: 'Entre na sua conta para acompanhar seus pedidos', login: 'Entrar' },
};

export const orderDetail = {
  sums: { subtotal: 'Subtotal', coupon: 'Cupom', freight: 'Frete', free: 'Grátis', total: 'Total' },
  orderNumber: 'Pedido',
  orderDate: 'Data',
  soldAndDeliveredBy: 'Vendido e entregue por',
  purchasedProducts: 'Produtos',
  buyAgain: 'Comprar novamente',
  shippingSectionTitle: 'Entrega',
  buyAndPickupSectionTitle: 'Retirada na loja',
  summary: 'Resumo do pedido',
  paymentSectionTitle: 'Pagamento',
  paymentExpired:
    'O pagamento não chegou a tempo, e nada será cobrado. Se você já pagou, a confirmação pode levar alguns minutos.',
  emailWarning: 'Enviamos o boleto para o seu e-mail.',
  trackOrderButtonText: 'Rastrear entrega',
  notFound: {
    title: 'Não encontramos este pedido',
    description: 'Confira se ele é desta conta. Os pedidos dela estão na sua lista.',
    button: 'Ver meus pedidos',
  },
  creditCard: { title: 'Cartão de crédito' },
  messages: {
    kitAdded: (quantity: number | null) =>
      quantity === 1 ? '1 produto adicionado à cesta' : `${quantity ?? 0} produtos adicionados à cesta`,
    goToCart: 'Ver cesta',
  },
  pickup: { disclaimer3: 'Para retirar, leve um documento com foto e o número do pedido.' },
  orderBannerStatus: {
    cancelling: 'Estamos cancelando o seu pedido',
    paymentExpired: 'O prazo para pagar este pedido terminou',
    delivered: 'Pedido entregue',
    pickedUp: 'Pedido retirado',
    ready: 'Pronto para retirada',
    pendingPaymentBuyAndPickUp: 'Depois do pagamento, separamos seu pedido para retirada',
    pendingPaymentDelivery: 'Depois do pagamento, preparamos a sua entrega',
    pickUpForecast: 'Retirada na loja',
    delivery1day: 'Entrega em até 1 dia útil',
    deliveryPersonalizedForecast: 'Entrega em até',
    workingDays: 'dias úteis',
    deliveryDisclaimer: 'Entrega no seu endereço',
    fastDeliveryPersonalizedForecast: 'Entrega até as',
    delivery: 'Entrega no mesmo dia',
  },
  cancellation: {
    sectionTitleCell: { text: 'Precisa de ajuda com o pedido?' },
    cancelOrderTitleDisabled: 'Para cancelar ou devolver, fale com a gente:',
    cancellationButton: { cancelOrder: 'Cancelar pedido', giveBack: 'Trocar ou devolver' },
    nfe_status: { title: 'Nota fiscal emitida' },
  },
  notificationRequestModal: {
    title: 'Quer acompanhar seu pedido?',
    description: 'Ative as notificações e saiba de cada etapa da entrega.',
    buttons: { allow: 'Ativar notificações', notAllow: 'Agora não' },
    enabled: 'Notificações ativadas!',
  },
  orderCancelled: {
    title: 'Seu pedido foi cancelado',
    order: 'Pedido ',
    message: 'Veja como fica o seu reembolso:',
    call: 'Ligar',
    payment_type: {
      credit_card: 'O valor volta para o seu cartão em até 2 faturas.',
      boleto: 'O valor volta para a sua conta em até 10 dias úteis.',
      pix: 'O valor volta para a conta de origem em até 1 dia útil.',
      payment_link: 'O valor volta pela forma de pagamento que você escolheu no link.',
      unpaidBoleto: 'Se você já pagou o boleto, vamos entrar em contato para combinar o reembolso.',
      nothing: 'O pedido foi cancelado antes do pagamento: nada foi cobrado.',
    },
  },
  /** Read aloud before a step of an order, whose colour alone shows how far it is. */
  stepWords: { done: 'Concluído:', current: 'Etapa atual:', next: 'Próxima etapa:' },
  steps: {
    received: {
      card: {
        start: 'Legal, vamos preparar o seu pedido e deixar',
        bold: 'reservado o valor do pagamento',
        end: 'no seu cartão de crédito, tá?',
      },
      other: 'Legal, vamos preparar o seu pedido!',
    },
    packed: {
      delivery: 'O seu pedido já foi separado em nosso estoque e em breve será enviado para você!',
      pickUp: 'A loja já separou o seu pedido e logo mais estará pronto para a retirada!',
    },
    unpaid: {
      pix: 'O pagamento pode ser feito em até 30 minutos, ok?',
      other: 'A identificação do pagamento pode levar até 3 dias úteis.',
    },
    paid: {
      card: 'Tudo certo! Acabamos de fazer a cobrança no seu cartão de crédito.',
      other: 'Tudo certo! Acabamos de receber a confirmação do seu pagamento.',
    },
    invoiced: 'Enviamos para o seu e-mail cadastrado.',
    readyInStore: 'Agora é só ir até a loja, com o seu documento para retirar o pedido e a Nota Fiscal.',
    onItsWay: {
      tracked: 'Quando seu pedido estiver com a transportadora, rastreie sua entrega pelo botão.',
      other: 'O pedido será retirado pela transportadora e enviado para você.',
    },
    fetched:
      'O seu pedido já foi retirado e qualquer dúvida é só entrar em contato com nosso time de atendimento.',
    delivered: {
      own: 'O seu pedido já foi entregue, qualquer dúvida é só entrar em contato com nosso time de atendimento.',
      partner:
        'A transportadora já entregou o seu pedido, qualquer dúvida é só entrar em contato com nosso time de atendimento.',
    },
  },
};

export const cancellationOrder = {
  header: pageTitles.cancellationOrder,
  confirm: {
    title: 'Cancelar o pedido',
    atmAlertCad: 'Depois de confirmar, não é possível desfazer o cancelamento.',
    subscriptions: (names: readonly string[]) =>
      `Só este pedido é cancelado. ${names.length > 1 ? 'As assinaturas continuam' : 'A assinatura continua'}: ${names.join(', ')}.`,
    subscriptionsUnknown:
      'Só este pedido é cancelado. Se um destes produtos também vem por assinatura, ela continua. Confira em Minhas assinaturas.',
    continue: 'Confirmar cancelamento',
    description: 'Cancelado pelo cliente no aplicativo',
    TitleHeaderContainerCard: 'Produtos do pedido',
    subTotal: 'Subtotal',
    DetailProductQtd: { text1: ' unidades', text2: ' unidade' },
  },
  reasonTitle: { TitleCancellation: 'Por que você quer cancelar?' },
  reason: { atmButtonPrimaryFooter: 'Continuar' },
  paymentsMessage: { title: 'Veja como fica o seu reembolso:' },
  errorCancellation: {
    title: 'Não foi possível cancelar',
    subTitle: 'seu pedido agora',
    description: 'Fale com a nossa central de relacionamento para continuar.',
    atmButtonPrimaryFooter: 'Voltar aos pedidos',
  },
  cancellationInDoubt: {
    title: 'Ainda não sabemos',
    subTitle: 'se o pedido foi cancelado',
    description: 'A conexão caiu antes da resposta. Veja na lista de pedidos como ele está.',
  },
  // For who has left the cancellation before its answer came.
  outcome: {
    cancelled: (order: string) => `O pedido ${order} foi cancelado.`,
    notCancelled: (order: string) => `Não foi possível cancelar o pedido ${order}.`,
  },
  orderDetail: {
    listStatus: {
      emAnalise: 'Em análise',
      emSeparacao: 'Em separação',
      prontoParaRetirada: 'Pronto para retirada',
      emTransporte: 'Em Transporte',
      entregue: 'Entregue',
      cancelado: 'Pedido Cancelado',
      pagamentoRecusado: 'Pagamento recusado',
    },
    orderCancelled: {
      cancelado: 'Pedido cancelado!',
      description: 'Enviamos a confirmação para o seu e-mail.',
      disclaimer: 'Pedido cancelado',
      primaryFooter: 'Voltar aos pedidos',
      getDescriptionSac: (orderNumber: string) => `Vamos ajudar você com o pedido ${orderNumber}`,
      errorCancellationDescription: {
        text: 'Fale com a nossa ',
        text2: 'central de relacionamento',
        text3: ' para cancelar, trocar ou devolver. Tenha em mãos o ',
        text4: 'número do pedido.',
      },
    },
  },
  infoChangeReturn: {
    title3: 'Como trocar ou devolver',
    title5: 'Condições para troca e devolução',
    freeProduct: 'Sem custo para você',
    text1: 'Guarde a nota fiscal do pedido.',
    text2: 'O produto precisa estar na embalagem original, sem uso.',
    text3: 'O prazo é de 7 dias a partir da entrega.',
  },
  modal: { buttonFooter: 'Ver lojas' },
};

export const download = { download_error: 'Não foi possível abrir o arquivo. Tente novamente.' };

export const pix = {
  title: 'Pague com Pix',
  orderNumber: ['Passo 1', 'Passo 2', 'Passo 3'],
  copyCode: 'Copie o código Pix:',
  copyText: 'Copiar código',
  copySuccess: 'Código copiado!',
  openAppBank: 'Abra o aplicativo do seu banco e escolha Pix Copia e Cola.',
  endPayment: 'Cole o código, confira os dados e confirme o pagamento até as',
  nextMessage: 'Assim que o pagamento for aprovado, começamos a separar seu pedido.',
  alreadyPaidText: 'Já pagou?',
  updateStatusButton: 'Atualizar pagamento',
  paymentConfirmed: 'Pagamento confirmado!',
  confirmationAlert: {
    title: 'Ainda não recebemos seu pagamento',
    description: 'A confirmação do banco pode levar alguns minutos.',
    buttonText: 'Entendi',
  },
};

export const paymentLink = {
  title: 'Pague com o link de pagamento',
  orderNumber: pix.orderNumber,
  copyCode: 'Abra o link de pagamento:',
  openLink: 'Abrir link',
  openAppBank: 'Escolha como pagar e preencha os dados do cartão.',
  endPayment: 'Confira o valor e confirme o pagamento até as',
  textExtendedExpirationDate: 'do dia',
  nextMessage: pix.nextMessage,
};

export const billet = {
  title: 'Seu boleto',
  disclaimer: [
    'Pague o boleto em até ',
    '3 dias',
    ' depois da compra. O pedido é separado depois do pagamento.',
  ],
  copy: 'Copiar número',
  copySuccess: 'Número copiado!',
  download: 'Baixar boleto',
};

export const invoice = {
  see_invoice: 'Ver nota fiscal',
  invoice_not_found: 'A nota fiscal ainda não está disponível.',
  download_error: 'Não foi possível abrir a nota fiscal. Tente novamente.',
};

export const chat = {
  now: 'há alguns segundos',
  title: pageTitles.chat,
  startChat: 'Iniciar conversa',
  typeSomething: 'Digite sua mensagem',
  exitAndClose: 'Sair da conversa',
  updateChat: 'Recomeçar conversa',
  connectError: 'Não consegui me conectar. Tente novamente em instantes ',
  orders: {
    purchase: (position: number) => `Compra ${position}`,
    lastOrders: (count: number) =>
      count === 1 ? 'Este é o seu último pedido:\n' : `Seus últimos ${count} pedidos:\n`,
    listOrder: (position: number, order: string, date: string) =>
      `Compra ${position}: pedido ${order}, de ${date}`,
    selectOrder: 'Sobre qual deles você quer falar?',
    dontKnowMyOrder: 'Não sei qual é o pedido',
  },
  storeCard: {
    phoneError: 'Erro ao encontrar o numero da loja!',
    callToStore: 'Ligar para a loja',
    seeAddress: 'Ver no mapa',
    findError: 'Não foi possível abrir o mapa.',
  },
  checkData: 'Por favor, verifique seus dados novamente.',
  send: 'Enviar',
  typing: 'Digitando',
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
