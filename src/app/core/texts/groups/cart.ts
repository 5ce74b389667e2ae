export const cart = {
  isAdded: 'Tudo certo! O que você adicionou está na sua cesta.',
  messageBlackFriday: 'Os preços da Black Friday valem enquanto durarem os estoques.',
  remove: {
    title: 'Remover produto?',
    description: (product: string) => `${product} vai sair da sua cesta.`,
  },
  item: {
    discount: {
      common: { you: 'Você', saved: (label: string) => `economizou ${label}`, with: 'com' },
      message: {
        lmpm: {
          label: (quantity: number) => `Leve ${quantity}`,
          pay: 'e pague',
          unit: (price: string) => `${price} cada`,
        },
      },
    },
  },
};

export const freightmeter = {
  benefit: 'frete grátis',
  buttonLabel: 'Ver cesta',
  promotionalMechanics: 'com o seu benefício',
};

/** The lines of the notice after a coupon was activated. */
export const enjoyTheDiscount = (brand: string) => (onlyInApp: boolean) =>
  onlyInApp
    ? `Cupom ativado! \nAproveite o desconto exclusivo \nno seu app ${brand}.`
    : `Cupom ativado! \nAproveite o desconto no app ou em \nqualquer loja ${brand}.`;

export const coupon = {
  activate: 'Ativar cupom',
  add: 'Adicionar',
  allPurchaseUp: (saving: string, minimum: string) => [
    `${saving} de desconto`,
    `em compras acima de ${minimum}`,
  ],
  couponActivated: 'Cupom ativado!',
  couponActivatedSuccess: 'Cupom ativado na sua cesta!',
  couponActive: 'Cupom ativo',
  couponAdd: 'Cupom adicionado!',
  couponAvailable: 'Cupom disponível',
  emptyCoupon: 'Você ainda não tem cupons para ativar',
  noneActive: 'Nenhum cupom seu está ativo. Ative um em Mais > Meus cupons, ou digite um código.',
  enjoyTheDiscount: enjoyTheDiscount('Calmi Quor'),
  /** A remote-config key. */
  flagNavigation: 'coupon_home_navigation',
  invalidCoupon: 'Cupom inválido, digite novamente.',
  justInApp: 'Exclusivo no APP',
  offAllApp: (percentage: string) => [`${percentage} de desconto`, 'OFF em todo o app'],
  rules: 'Regras',
  searchProducts: 'Buscar produtos',
  seeDetails: 'Ver regras',
  termOfUse: 'Prazo de uso',
  typeTheCoupon: 'Digite o código',
  validityUntil: (date: string) => `Vence no dia ${date}`,
  winDiscountPercentage: (percentage: string) => `Ganhe ${percentage} de desconto`,
  winDiscountValue: (saving: string) => `Ganhe ${saving} de desconto`,
};

export const accessAvailability = {
  button: 'Consultar',
  cardLabelUnavailability: 'Consulte a disponibilidade para o seu CEP',
  unavailableForDelivery: 'Indisponível para entrega no seu CEP',
  unavailableDelivery: 'Há produtos indisponíveis para entrega no seu CEP.',
  unavailableQuantity: 'Não temos esta quantidade para o seu CEP.',
  unavailableQuantityAlreadyInCart: 'Você já tem na cesta toda a quantidade disponível para o seu CEP.',
  removeUnavailableProduct: 'Remova da cesta os produtos indisponíveis para continuar.',
  checkAvailability: {
    title: 'Onde você quer receber?',
    subtitle: 'Digite seu CEP e veja se o produto está disponível na sua região.',
    availability: 'O estoque e os preços mudam de uma região para outra.',
    unavailable: (zipCode: string) => `Este produto não está disponível para o CEP ${zipCode}.`,
    failed: (zipCode: string) => `Não conseguimos consultar o CEP ${zipCode}. Tente novamente.`,
    accessibility: { inputCep: 'Digite seu CEP' },
  },
  bottomSheet: {
    title: 'Como você prefere receber sua compra?',
    deliveryAtStore: 'Retirar na loja',
    deliveryAtHome: 'Receber em casa',
  },
  checkout: {
    adjustAdressBottomSheet: {
      title: 'Qual é o endereço da entrega?',
      text: 'Você escolheu o CEP $ZIPCODE, mas ainda não tem um endereço com ele.',
      primaryButton: 'Cadastrar endereço',
      secondaryButton: 'Agora não',
    },
    invalidCartBottomSheet: {
      title: 'Alguns produtos estão indisponíveis',
      text: 'A disponibilidade muda de uma região para outra.',
      subText: 'Reveja sua cesta para receber no CEP $ZIPCODE.',
      primaryButton: 'Rever cesta',
      secondaryButton: 'Agora não',
    },
  },
};

export const warningWeight = {
  title: 'Sua compra está pesada',
  subTitle: 'Para a entrega rápida, reduza a quantidade:',
  warningMsg: (quantity: number, allowed: number) => `De ${quantity} para ${allowed} unidades`,
  buttonReduce: 'Reduzir e continuar',
  buttonMaintain: 'Manter minha cesta',
  errorMsg: 'Não foi possível alterar a quantidade. Tente novamente.',
};
