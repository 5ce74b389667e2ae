import { form } from './form';

export const checkout = {
  gate: {
    noAddress: 'É necessário preencher o endereço de cadastro.',
    noDeliveryAddress: 'Escolha o endereço de entrega.',
    noDelivery: 'Selecione o tipo de entrega!!',
    noDeliveries: ' Selecione o tipo de entrega. Você pode ter mais de uma entrega neste pedido.',
    scheduleOver: 'O dia escolhido para a entrega não está mais disponível. Escolha outro.',
    hourOver: 'O horário escolhido para a entrega não está mais disponível. Escolha outro.',
  },
  couponOf: (saving?: string) => `Cupom de ${saving}`,
  payment: {
    title: 'Pagamento',
    required: 'Escolha a forma de pagamento',
    debitOpen: 'Valide o desconto em folha para continuar.',
    debitStands: 'O desconto em folha ainda vale nesta compra. Finalize de novo para cancelar.',
    debitOutdated: {
      total: 'O valor da compra mudou. Valide o desconto em folha de novo.',
      limit: 'Seu limite do desconto em folha mudou. Valide o desconto de novo ou pague de outra forma.',
    },
    failed: 'Não conseguimos carregar as formas de pagamento.',
    cardUnavailable: 'Não conseguimos validar o cartão. Tente novamente.',
    cardNotForBoth:
      'Assinaturas e produtos de lojas parceiras não podem ser pagos juntos agora. Compre um de cada vez.',
    surplusTitle: 'Pague o valor restante',
    shippingTitle: 'Pague o frete',
    defaultFormFieldName: 'payment',
    secondaryFormFieldName: 'secondaryPayment',
    createCreditCard: 'Usar outro cartão',
    chooseCreditCard: 'Escolher cartão salvo',
    revalidateCreditCard: 'Validar cartão novamente',
    subscription: {
      billet: { prefix: 'Assinaturas são pagas com ', boldText: 'cartão de crédito.' },
      pix: { prefix: 'Assinaturas são pagas com ', boldText: 'cartão de crédito.' },
      accessibility: {
        billet: 'Boleto indisponível: assinaturas são pagas com cartão de crédito.',
        pix: 'Pix indisponível: assinaturas são pagas com cartão de crédito.',
      },
    },
  },
  shipping: {
    title: 'Receba em casa',
    required: 'Escolha uma forma de entrega',
    bottomSheet: { title: 'Escolha a entrega' },
    none: 'Não encontramos nenhuma forma de entrega para o seu endereço.',
  },
  products: { title: 'Produtos' },
  billingAddress: { label: 'Endereço de cadastro', required: 'Escolha o endereço de cadastro' },
  coupon: {
    icon: 'icon.custom.coupons.checkCoupon',
    label: 'Adicionar cupom',
    inputLabel: 'Código do cupom',
    requiredMessage: 'Digite o cupom',
    addCouponButtonLabel: 'Adicionar cupom',
    successMessage: 'Cupom adicionado!',
    gone: (name: string) => `A cesta mudou, e o cupom ${name} saiu dela.`,
    useAgain: 'Usar de novo',
    notRemoved: 'Não conseguimos remover o cupom. Tente novamente.',
    applied: { title: (name: string) => `Cupom ${name}`, freeShipping: 'Frete grátis' },
  },
  orderFailed: 'Não conseguimos finalizar o pedido. Tente novamente.',
  notSent: 'Seu pedido não foi enviado. Finalize de novo. Se não der certo, verifique sua conexão.',
  inDoubt: {
    title: 'Estamos confirmando seu pedido',
    open: 'Não finalize de novo. Em até 2 minutos você vê aqui se o pedido foi feito.',
    offline:
      'Não finalize de novo. Você está sem conexão: assim que ela voltar, você vê aqui se o pedido foi feito.',
    made: (orderId: string) => `Seu pedido ${orderId} foi realizado. Veja aqui como ele está.`,
    notMade:
      'Seu último pedido não foi concluído. Os produtos continuam na sua cesta: você pode finalizar de novo.',
  },
  cartChanged: {
    other: 'Sua cesta mudou. Confira os produtos e o total antes de finalizar.',
    emptied: 'Sua cesta está vazia agora. Se você já finalizou esta compra, ela está em Meus pedidos.',
    newAddress: 'O endereço de entrega mudou. Confira o endereço e o total antes de finalizar.',
    newPrice: 'O preço de um produto mudou. Confira o novo total antes de finalizar.',
    newFreight: 'O frete mudou. Confira o novo total antes de finalizar.',
    later: 'A entrega agora demora mais. Confira o novo prazo e o total antes de finalizar.',
    newBenefit: 'O benefício ativo mudou. Confira o novo total antes de finalizar.',
    newTotal: 'O total da compra mudou. Confira antes de finalizar.',
    couponGone: (name: string) => `O cupom ${name} não vale mais. Confira o novo total antes de finalizar.`,
  },
  orderStatusIndicator: { title: 'Estamos finalizando seu pedido' },
  buyAndPickUp: { selectStore: 'Escolher a loja', selectOtherStore: 'Escolher outra loja' },
  withdraw: {
    title: 'Quem vai retirar?',
    required: 'Escolha quem vai retirar',
    firstPartyPickUp: 'Eu vou retirar',
    thirdPartyPickUp: 'Outra pessoa vai retirar',
    name: form.name,
    cpf: form.cpf,
  },
  whoPickUp: {
    title: 'Quem vai retirar o pedido?',
    titleDataWhoPickUp: 'Quem vai retirar?',
    labelMePickup: 'Eu vou retirar',
    labelOtherPickup: 'Outra pessoa vai retirar',
    chosen: 'Loja escolhida',
    labelButtonContinue: 'Continuar',
    withdrawnBy: 'Quem vai retirar:',
    form: { name: form.name, cpf: form.cpf },
    cardInformative: { label: 'Na retirada, é preciso mostrar um documento com foto.' },
  },
  finish: 'Finalizar',
  followOrder: 'Acompanhe seu pedido',
};

export const checkoutSuccess = {
  title: 'Pedido realizado!',
  description: (orderId: string) => `O número do seu pedido é ${orderId}. Acompanhe tudo em Meus pedidos.`,
  checkOrders: 'Ver meus pedidos',
  buyAndPickUp: {
    title: 'Retire na loja',
    openMapButton: 'Ver no mapa',
    disclaimer1: ['Leve um ', 'documento com foto', ' e o número do pedido.'],
    disclaimer2: 'Avisamos você quando o pedido estiver pronto.',
  },
  benviraCardDiscount: {
    title: 'Você comprou com o benefício',
    button: 'Ver detalhes do benefício',
    testIdText: 'benvira-card-discount-text',
    testIdImage: 'benvira-card-discount-image',
    testIdImageBenvira: 'benvira-card-discount-image-benvira',
    testIdButton: 'benvira-card-discount-button',
  },
  subscription: {
    infoMessagePrefix: 'Sua assinatura está ativa. Cuide dela em ',
    infoMessageSufix: 'Minhas assinaturas.',
    infoCardTitle: 'Sua assinatura está ativa',
    infoCardSubTitle: ['Nos próximos pedidos, a entrega é ', 'grátis', '.'],
    accessibility: {
      infoCardAccessibility: 'Sua assinatura está ativa. Nos próximos pedidos, a entrega é grátis.',
    },
  },
  header: 'Sucesso',
  billetByEmail: 'Dentro de instantes você receberá um e-mail com o boleto para pagamento.',
};

export const warningWeight = {
  title: 'Sua compra está pesada',
  subTitle: 'Para a entrega rápida, reduza a quantidade:',
  warningMsg: (quantity: number, allowed: number) => `De ${quantity} para ${allowed} unidades`,
  buttonReduce: 'Reduzir e continuar',
  buttonMaintain: 'Manter minha cesta',
  errorMsg: 'Não foi possível alterar a quantidade. Tente novamente.',
};

const freeFreight = 'Grátis';

export const cardFreight = {
  freePrice: freeFreight,
  shipping: {
    title: 'Entrega por',
    titleAlt: 'Entregue por',
    soldBy: 'Vendido por',
    scheduled: 'Entrega agendada',
    text: (deadline: number | string) =>
      `Entrega em até ${deadline} ${Number(deadline) === 1 ? 'dia útil' : 'dias úteis'}`,
    textDefault: 'Digite o CEP para calcular a entrega.',
    onlyInStore:
      'Produtos refrigerados são vendidos só para retirada na loja. Para receber outros produtos em casa, faça uma compra separada.',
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
      sufix: 'só o primeiro pedido. Os próximos chegam no seu endereço.',
      accessibility: {
        withdrawFreeAccessibility: 'Assinatura: só o primeiro pedido. Os próximos chegam no seu endereço.',
      },
    },
    withoutStockWathing: {
      start: (isPharmacy?: boolean) => `Estas ${isPharmacy ? 'farmácias' : 'lojas'} não têm`,
      bold: 'todos os produtos',
      end: 'da sua cesta.',
    },
  },
};

export const delivery = {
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
    new: 'Cadastrar endereço',
    newDescription: 'Cadastre seu endereço para finalizar a compra.',
  },
  subscription: {
    buyAndPickUp: [
      'Na assinatura, retire ',
      'o primeiro pedido',
      ' na loja ',
      'de graça',
      '. Os próximos chegam no seu endereço.',
    ],
    accessibility: {
      buyAndPickUpAccessibility:
        'Na assinatura, retire o primeiro pedido na loja de graça. Os próximos chegam no seu endereço.',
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

export const deliverySteps = {
  title: (seller: string) => `Entregue por ${seller}`,
  stepInfo: (current: number, total: number) => `Entrega ${current} de ${total}`,
  totalItens: (count: number) => `${count} ${count === 1 ? 'item' : 'itens'}`,
};

export const prime = {
  primeLabel: 'Clube',
  freePrice: 'Grátis',
  shipping_title: 'Frete grátis do clube',
  shipping_description: 'Um benefício da sua assinatura',
};
