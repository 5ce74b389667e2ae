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
    quantity: 'Seletor de quantidade',
    remove: 'Lixeira',
  },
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

export const summary = {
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
};
