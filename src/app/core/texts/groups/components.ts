const freeFreight = 'Grátis';

const cardFreight = {
  freePrice: freeFreight,
  shipping: {
    title: 'Entrega por',
    titleAlt: 'Entregue por',
    soldBy: 'Vendido por',
    scheduled: 'Entrega agendada',
    text: (deadline: number | string) =>
      `Entrega em até ${deadline} ${Number(deadline) === 1 ? 'dia útil' : 'dias úteis'}`,
    textDefault: 'Digite o CEP para calcular a entrega.',
  },
  buyAndPickUp: {
    title: 'Compre e retire',
    text: 'Retire na loja',
    freeText: 'Grátis',
    newText: 'em até 1 hora, em uma loja perto de você',
    unavailableWarningText:
      'Estes produtos são de uma loja parceira e não podem ser retirados em nossas lojas.',
    subscription: {
      prefix: 'Assinatura:',
      sufix: 'retire de graça também os próximos pedidos',
      accessibility: { withdrawFreeAccessibility: 'Assinatura: retire de graça também os próximos pedidos' },
    },
    withoutStockWathing: {
      start: (isPharmacy?: boolean) => `Estas ${isPharmacy ? 'farmácias' : 'lojas'} não têm`,
      bold: 'todos os produtos',
      end: 'da sua cesta.',
    },
  },
};

const delivery = {
  title: 'Entrega',
  freeFreight,
  freight: {
    check: 'Calcule o frete',
    other: 'Entregar em outro CEP',
    title: 'Para onde vamos enviar?',
    label: 'CEP',
    submit: 'Calcular',
    failed: 'Não conseguimos calcular o frete.',
    tryAgain: 'Tentar novamente',
  },
  zipCode: { required: 'Digite o CEP' },
  fastDelivery: {
    title: 'Entrega rápida',
    warningWeightNormal: 'Indisponível: sua compra passou do',
    warningWeightBold: 'peso máximo.',
  },
  store: { chooseStore: 'Escolher esta loja', chooseThis: 'Retirar aqui' },
  address: {
    new: 'Cadastrar endereço',
    newDescription: 'Cadastre um endereço para receber sua compra.',
    noneThere: (zipCode: string) =>
      `A entrega é para o CEP ${zipCode}, onde você ainda não tem endereço. Escolha um dos seus ou cadastre outro.`,
    noneChosen: 'Escolha onde receber sua compra.',
    newOther: 'Alterar ou editar endereço',
    other: 'Escolher outro endereço',
    adjustmentDescription: 'Faltam dados neste endereço. Complete-o para receber sua compra.',
    adjustmentButtonText: 'Completar endereço',
  },
  billingAddress: {
    new: 'Cadastrar endereço de cobrança',
    newDescription: 'Cadastre o endereço de cobrança do seu cartão.',
  },
  subscription: {
    buyAndPickUp: ['Na assinatura, ', 'retire na loja', ' e tenha ', 'frete grátis', ' em todos os pedidos.'],
    accessibility: {
      buyAndPickUpAccessibility: 'Na assinatura, retire na loja e tenha frete grátis em todos os pedidos.',
    },
  },
  deliveryOption: {
    title: 'Como você quer comprar?',
    banner: 'Este medicamento precisa de receita médica.',
    storeTitle: 'Retirar na loja',
    store: 'Leve a receita original e um documento com foto.',
    deliveryTitle: 'Receber em casa',
    delivery: 'Envie sua receita e receba no seu endereço.',
  },
  successScreen: {
    token: 'Código da receita enviado!',
    phone: 'Tudo certo! Vamos ligar para você.',
    attach: 'Receita enviada!',
  },
  changeDeliveryType: {
    receba_em_casa: 'Sua compra agora vai para a sua casa',
    compreretire_compreretire: 'Sua compra agora é para retirar na loja',
  },
};

const pix = {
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

const laboratoryPrice = {
  payLabel: 'Pague',
  accumulateLabel: 'Acumule',
  pointsLabel: 'pontos',
  howToKnowDiscountValue: 'Informe seu CPF para ver o desconto',
};

export const components = {
  cardFreight,
  delivery,
  pix,
  discountPricePointsPbm: laboratoryPrice,
  flashMessage: {
    containerTestID: 'flash-message',
    iconTestID: 'flash-message-icon',
    linkTestID: 'flash-message-link',
    accessibilityLabelCloseButton: 'Fechar aviso',
  },
  onboarding: {
    page1: {
      title: 'Ofertas para você',
      description: 'Ative descontos escolhidos pelo seu jeito de comprar.',
    },
    page2: {
      title: 'Compre do seu jeito',
      description: 'Receba em casa ou retire na loja mais perto, sem fila.',
    },
    page3: {
      title: 'Nunca mais esqueça',
      description: 'Crie lembretes para tomar e repor seus medicamentos.',
    },
  },
  paymentLink: {
    title: 'Pague com o link de pagamento',
    orderNumber: pix.orderNumber,
    copyCode: 'Abra o link de pagamento:',
    openLink: 'Abrir link',
    openAppBank: 'Escolha como pagar e preencha os dados do cartão.',
    endPayment: 'Confira o valor e confirme o pagamento até as',
    textExtendedExpirationDate: 'do dia',
    nextMessage: pix.nextMessage,
  },
  pixInfo: ['O código Pix vale por', '30 minutos', 'depois de finalizar a compra.'],
  billet: {
    title: 'Seu boleto',
    disclaimer: ['O boleto vence em ', '3 dias', '. O pedido é separado depois do pagamento.'],
    copy: 'Copiar número',
    copySuccess: 'Número copiado!',
    download: 'Baixar boleto',
  },
  invoice: {
    see_invoice: 'Ver nota fiscal',
    invoice_not_found: 'A nota fiscal ainda não está disponível.',
    download_error: 'Não foi possível abrir a nota fiscal. Tente novamente.',
  },
  summary: {
    title: 'Resumo da compra',
    subtotal: 'Subtotal',
    freight: 'Frete',
    discounts: 'Descontos',
    total: 'Total',
    withFreight: 'com frete',
    coupon: { title: 'Cupom' },
    benviraDebitPayment: {
      payrollDebit: 'Desconto em folha',
      billet: 'Boleto',
      creditCard: 'Cartão de crédito',
      freight: 'Frete',
      surplus: 'Valor restante',
    },
  },
  deliverySteps: {
    title: (seller: string) => `Entregue por ${seller}`,
    stepInfo: (current: number, total: number) => `Entrega ${current} de ${total}`,
    totalItens: (count: number) => `${count} ${count === 1 ? 'item' : 'itens'}`,
  },
  sellerInfoBottomSheet: {
    deliveredBy: 'Entregue por',
    courierMessage: (brand?: string) =>
      `A ${brand ?? 'nossa equipe'} cuida da entrega deste produto até a sua casa.`,
    legalName: 'Razão social',
    cnpj: 'CNPJ',
    address: 'Endereço',
  },
  prime: {
    primeLabel: 'Clube',
    freePrice: 'Grátis',
    shipping_title: 'Frete grátis do clube',
    shipping_description: 'Um benefício da sua assinatura',
  },
  conflictAlert: {
    title: 'Desconto inválido',
    conflictText:
      'Você tem itens com Desconto de Laboratório em conflito na sua cesta. Continue para comprar sem desconto.',
  },
  filterModal: { textModal: 'Nenhum produto com estes filtros. Mude a seleção e tente de novo.' },
  cardFrequentlyBuy: {
    titleHeaderPage: 'Compre novamente',
    title: 'Compre novamente',
    description: 'Tudo o que você já comprou, em um só lugar.',
    seeMore: 'Ver todos',
    button: { label: 'Ver produtos' },
    noPurchaseMessage: 'Você ainda não fez compras. Seus produtos de sempre vão aparecer aqui.',
  },
  cardMyBenefits: {
    title: 'Meus benefícios',
    description: 'Veja os descontos da sua empresa ou convênio.',
    newTitle: 'Preço com benefício',
    button: { label: 'Ver benefícios' },
  },
  cardPbmInfo: {
    title: 'Desconto de Laboratório',
    description: 'Cadastre-se e economize em medicamentos de uso contínuo.',
    button: { label: 'Conhecer programas' },
    pbmDetails: {
      title: 'Como funciona',
      firstCard: {
        title: 'Economize',
        descriptions: 'Veja na página do medicamento o preço para quem participa do programa.',
      },
      secondCard: {
        title: 'Cadastre-se',
        descriptions: 'Informe seu CPF e, se ainda não participa, faça o cadastro na hora.',
      },
    },
  },
  discountCardPbm: { seeAllDiscounts: 'Ver todos os descontos' },
  discountRulesPbm: { modalTitle: 'Regras de desconto' },
  recipeBannerPbm: {
    labNeedsSomeInformations: 'O laboratório precisa de algumas informações',
    doctorBannerTitle: 'Dados do médico',
    presciptionBannerTitle: 'Dados da receita',
    doctorState: { label: 'Estado do CRM', required: 'Escolha o estado' },
    doctorRegister: { label: 'CRM', placeholder: 'Número', required: 'Digite o CRM' },
    recipeDate: {
      label: 'Data da receita',
      placeholder: 'DD/MM/AAAA',
      maxDate: 'A data da receita não pode ser no futuro',
    },
    saveButton: 'Informar dados',
  },
  tabloid: { pdfAlert: 'As ofertas valem para a loja escolhida, enquanto durarem os estoques.' },
};
