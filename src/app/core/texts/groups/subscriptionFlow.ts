const success = 'icon.custom.success';
const warning = 'icon.custom.warning';

export const productDetailPage = {
  subscriptionPersonalization: {
    buttonIcon: 'zqicon-edit',
    buttonAccessibilityLabel: 'Toque para mudar o nome da sua assinatura',
  },
  subscriptionCard: {
    freeShipping: 'Frete grátis',
    freeShippingSecondOrder: 'Frete grátis a partir do 2º pedido',
    subscriptionDiscount: 'Desconto exclusivo na assinatura',
    subscriptionDiscountWithPercent: '{*}% de desconto exclusivo até {*}',
    laboratoryDiscount: 'Desconto do Laboratório',
    priceBenviraReduction: { label: 'Redução de preço com ', highlightedLabel: 'Desconto do Benefício' },
    freeCancel: 'Cancele quando quiser',
    subscribeAndToSaveMoney: 'Assinar e economizar',
    message: { label: 'Este produto já está ', highlightedLabel: 'na sua assinatura' },
    alternativeMessage: { label: 'Produto adicionado ', highlightedLabel: 'à assinatura' },
    accessibility: {
      discount: (text: string) => `${text} de desconto`,
      price: (text: string) => `Preço na assinatura: ${text}`,
      subscribeAndToSaveMoney: 'Assinar e economizar',
    },
  },
};

export const benefitsBanners = {
  accessibility: {
    discountOnSignedPrice: 'Redução de preço com Desconto do Laboratório',
    discountOnBenviraActivated: 'Redução de preço com Desconto do Benefício',
    buyAndPickup: 'Retire na loja sem custo',
    guarantee: 'Produtos garantidos todos os meses',
    customSubscription: 'Assinatura do seu jeito',
    pharmaceutical: 'Farmacêuticos para tirar suas dúvidas',
    practicality: 'Praticidade para não se preocupar',
    exclusiveSupport: 'Atendimento exclusivo para assinantes',
  },
};

export const onboarding = {
  header: {
    title: 'Assine e receba sem se preocupar',
    subTitle: 'Seus produtos de sempre, na hora certa.',
    subTitleWithPBM: 'Pague menos em todos os pedidos da assinatura.',
    secondaryTitlePBM: 'com Desconto do Laboratório',
    subTitleWithBenvira: 'Pague menos em todos os pedidos da assinatura.',
    secondaryTitleBenvira: 'com Desconto do Benefício',
  },
  bannerTitle: 'Vantagens de assinar',
  bannerTitleWithPBM: 'Vantagens de assinar com desconto',
  bannerTitleWithBenvira: 'Vantagens de assinar com o benefício',
  btnSetDelivery: 'Escolher entrega',
  btnSetDeliveryBenvira: 'Escolher entrega',
  btnApplyDiscount: 'Ativar desconto e assinar',
  btnApplyWithoutDiscount: 'Assinar sem desconto',
  timeline: {
    healthPlan: { regular: 'Ative seu ', bold: 'Desconto do Laboratório.' },
    calendar: { regular: 'Informe seu CPF e escolha ', bold: 'o período e a frequência de entrega.' },
    creditCard: { regular: 'Pague no cartão antes de cada entrega, ', bold: 'sem taxas.' },
  },
  accessibility: {
    header: { btnClose: 'Fechar' },
    choosePeriodAndFrequency: 'Escolha o período e a frequência de entrega para receber seus pedidos.',
    automaticPayment:
      'Pague de forma automática no cartão de crédito antes de cada entrega, sem taxas e com cancelamento gratuito.',
    activeYourDiscounts: 'Ative seu Desconto do Laboratório.',
    informYourCPFandChoose: 'Informe seu CPF e escolha o período e a frequência de entrega.',
    keepActiveBenefit:
      'Mantenha sempre o benefício ativo para garantir o desconto em todos os pedidos da sua assinatura.',
    btnSetDelivery: 'Escolher entrega',
    btnSetDeliveryBenvira: 'Escolher entrega',
    btnApplyDiscount: 'Ativar desconto e assinar',
    btnApplyWithoutDiscount: 'Assinar sem desconto',
  },
};

export const customizeSubscription = {
  pageOptions: { pageName: 'Assinar produto' },
  pageOptionsPbm: { pageName: 'Assinar com desconto' },
  units: (count: number) => `${count} ${count === 1 ? 'unidade' : 'unidades'} por entrega`,
  payment: {
    text: 'A cobrança é feita no cartão de crédito antes de cada entrega. ',
    bold: 'Cancele quando quiser.',
  },
  confirm: 'Confirmar assinatura',
  toastSuccessMessage: { message: 'A assinatura do produto está na sua cesta', icon: success },
  toastErrorText: { Message: 'Não foi possível salvar sua assinatura. Tente novamente', Icon: warning },
  toastPbmResultErrorText: {
    Message: 'Não foi possível ativar o Desconto do Laboratório neste produto',
    Icon: warning,
  },
  deliveryAddress: {
    titleIcon: 'zqicon-location',
    title: 'Endereço de entrega',
    subtitle: 'Escolha onde quer receber sua assinatura.',
    subtitleWithAddress: 'Sua assinatura vai para:',
    addressButtonLabel: 'Escolher endereço',
    addressButtonLabelWithAddress: 'Alterar endereço',
  },
  benefitBenvira: {
    title: 'Desconto do Benefício',
    subTitle: 'Benefício desta assinatura:',
    statusBenefit: 'Ativo',
    benefitDescription: ['Mantenha o ', 'benefício ativo', ' para ter o desconto em todos os pedidos.'],
    accessibility: {
      title: 'Desconto do Benefício',
      subTitle: 'Benefício desta assinatura',
      benefitName: (name: string) => `Benefício ${name}`,
      benefitDescription: 'Mantenha o benefício ativo para ter o desconto em todos os pedidos.',
    },
  },
  labDiscount: {
    title: 'Desconto do Laboratório',
    ActiveDiscount: 'Para ativar o desconto, confirme o ',
    registeredCpf: 'CPF cadastrado ',
    programInLab: 'no programa do laboratório.',
    privateWarning: 'Aviso de privacidade',
    registeredCpfInProgram: 'CPF cadastrado no programa',
    inputCpf: 'Usar o CPF',
    field: { label: 'Informe o CPF', otherLabel: 'Usar outro CPF', error: 'CPF inválido' },
  },
  accessibility: {
    deliveryAddressTitle: 'Endereço de entrega',
    filledAddressLabel: 'Sua assinatura vai para este endereço',
    emptyAddressLabel: 'Nenhum endereço escolhido',
    addressText: (address: string) => `Endereço: ${address}`,
    changeAddressButton: 'Alterar endereço',
    selectAddressButton: 'Escolher endereço',
  },
};

export const customizeBottomSheet = {
  iconColor: '#8D3FF9',
  edit: { icon: 'icon.custom.vatro-icon.zqicon-edit', label: 'Editar entrega' },
  delete: { icon: 'icon.custom.vatro-icon.zqicon-delete', label: 'Remover da assinatura' },
  deleteSuccessMessage: { message: 'Produto removido da assinatura', icon: success },
  deleteErrorMessage: { message: 'Não foi possível remover o produto. Tente novamente', icon: warning },
};

export const pbmCustomizeBottomSheet = {
  title: { prefix: 'Quer o Desconto', sufix: 'do Laboratório?' },
  subTitle: { prefix: 'Informe o CPF cadastrado', sufix: 'no programa.' },
  buttonInsert: 'Informar CPF',
  buttonContinue: 'Continuar sem desconto',
  pbmDiscountErrorBottomSheet: {
    maximumLimitRetry: 3,
    title: 'Não conseguimos ativar o desconto',
    description: 'O laboratório não respondeu. Tente de novo ou continue sem o desconto.',
    primaryButton: 'Tentar novamente',
    secondaryButton: 'Continuar sem desconto',
  },
};
