import { BRAND_TOKENS } from '@zq-bc/design-system';
import { brandContacts } from '@zq-bc/ports';

const success = 'icon.custom.success';

const checked = 'icon.custom.storeDetail.checked';

const warning = 'icon.custom.warning';

const couponText = '{*}% de desconto exclusivo';

const discountAltText = `${couponText} até {*} e frete grátis a partir do segundo pedido`;

const reais = (part: string | number) => `${part} ${Number(part) === 1 ? 'real' : 'reais'}`;

const cents = (part: string | number) => `${part} ${Number(part) === 1 ? 'centavo' : 'centavos'}`;

type PriceParts = readonly (string | number)[];

const productDetailPage = {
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

const benefitsBanners = {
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

const onboarding = {
  /** Before, in and after the bold words. */
  steps: {
    period: ['Escolha ', 'o período e a frequência de entrega', ' para receber seus pedidos.'],
    payment: [
      'Pague de forma automática no cartão de crédito antes de cada entrega, ',
      'sem taxas e com cancelamento gratuito.',
    ],
    frequency: ['Escolha o período e a frequência de ', 'entrega', ' para receber seus pedidos.'],
    benefit: [
      'Mantenha sempre o ',
      'benefício ativo',
      ' para garantir o desconto em todos os pedidos da sua assinatura.',
    ],
    card: ['Pague de forma automática no cartão de crédito, ', 'sem taxas e com cancelamento gratuito.'],
  } satisfies Record<string, [string, string, string?]>,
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

const customizeSubscription = {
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
    forAll: 'Os outros produtos da sua assinatura também vão para este endereço.',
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

const customizeBottomSheet = {
  iconColor: BRAND_TOKENS.colorSubscription500,
  edit: { icon: 'icon.custom.vatro-icon.zqicon-edit', label: 'Editar entrega' },
  delete: { icon: 'icon.custom.vatro-icon.zqicon-delete', label: 'Remover da assinatura' },
  deleteSuccessMessage: { message: 'Produto removido da assinatura', icon: success },
  deleteErrorMessage: { message: 'Não foi possível remover o produto. Tente novamente', icon: warning },
};

const pbmCustomizeBottomSheet = {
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

const addProducts = {
  pageName: 'SubscriptionAddProducts',
  startSearching: 'Toque para começar a sua busca',
  searchProductPlaceholder: {
    label: 'Buscar produtos...',
    accessibilityLabel: {
      input: 'Digite o nome do produto que gostaria de buscar',
      icon: 'Toque para apagar o texto',
    },
  },
  searchProductCancelButton: { label: 'Cancelar', accessibilityLabel: 'Toque para cancelar a sua busca' },
  productsNotFound: {
    title: 'Nenhum resultado encontrado.',
    subtitle: 'Tente novamente ou use nossas sugestões.',
    accessibilityLabel: 'Nenhum resultado encontrado tente novamente ou use nossas sugestões',
  },
  productSuggestions: {
    accessibilityLabel: (suggestion: string) => `Toque para pesquisar a sugestão ${suggestion}`,
  },
  quantityProducts: {
    label: (count: number) => `${count} ${count === 1 ? 'Resultado encontrado' : 'Resultados encontrados'}`,
    accessibilityLabel: (count: number) =>
      `Você encontrou ${count} ${count === 1 ? 'resultado' : 'resultados'}`,
  },
  productItem: {
    /** Reais and cents of the old price, then of the new one. */
    price: {
      accessibilityLabel: ([oldReais = 0, oldCents = 0, newReais = 0, newCents = 0]: PriceParts) =>
        `De ${reais(oldReais)} e ${cents(oldCents)} por ${reais(newReais)} e ${cents(newCents)}`,
    },
    discountLabel: {
      accessibilityLabel: (percentage: number | string) => `${percentage} por cento de desconto`,
    },
    addButton: {
      label: 'Adicionar',
      accessibilityLabel: (name: string) => `Toque para adicionar o ${name} na sua assinatura`,
    },
  },
  maxQuantity: { Message: 'Limite máximo de 30 itens alcançado.', Icon: warning },
};

const subscriptionPersonalization = {
  pageOptions: { title: 'Personalizar assinatura' },
  headerTitle: 'Personalizar Assinatura',
  inputSubscriptionNameLabel: 'Sua Assinatura será chamada por',
  inputSubscriptionNameExistErrorMessage: 'Este nome já está em uso',
  inputSubscriptionNameIsInvalidErrorMessage: 'Use apenas letras e números',
  buttonSaveChangesLabel: 'Salvar alteração',
  buttonSaveChangesLabelAccessibility: 'Toque salvar alteração',
  statusTrackingMessageTitle: 'O seu pedido está em preparaçāo',
  statusTrackingMessageBody: 'Aguarde a entrega para editar o nome da sua Assinatura',
  statusTrackingMessageIcon: 'zqicon-warning',
  inputNameAccessibilityLabel: 'O nome atual da sua assinatura é %. Toque para escrever outro nome',
  informativeMessageAccessibilityLabel:
    'O seu pedido está em preparaçāo. Aguarde a entrega para editar o nome da sua assinatura',
  flashMessage: {
    success: { Message: 'Você alterou o nome da sua Assinatura', Icon: success },
    error: { Message: 'Não foi possível editar o nome da assinatura\nTente novamente', Icon: warning },
  },
};

/** One text for the product page, one for elsewhere, each with its spoken form. */
const benefit = (icon: string, description: string, spoken: string, alternative = [description, spoken]) => ({
  icon,
  description,
  accessibilityLabel: spoken,
  altDescription: alternative[0] ?? description,
  altAccessibilityLabel: alternative[1] ?? spoken,
});

const benefitsDescription = {
  discount: {
    ...benefit(
      'zqicon-ticket-discount',
      `<b>${couponText}</b> até {*} e frete grátis a partir do 2º pedido`,
      discountAltText,
    ),
    discount: true,
  },
  freeShipping: {
    ...benefit(
      'zqicon-truck-delivery-fast',
      '<b>Frete grátis</b> a partir do 2º pedido',
      'Frete grátis a partir do segundo pedido',
    ),
    freeShipping: false,
    discount: false,
  },
  pbm: {
    ...benefit('zqicon-sale-outline', 'Desconto do Laboratório', 'Desconto do Laboratório', [
      '<b>Redução de preço</b> com Desconto do Laboratório',
      'Redução de preço com Desconto do Laboratório',
    ]),
    pbm: true,
  },
  benvira: {
    ...benefit('zqicon-sale-outline', 'Desconto do Benefício', 'Desconto do Benefício', [
      '<b>Redução de preço</b> com Desconto do Benefício',
      'Redução de preço com Desconto do Benefício',
    ]),
    benvira: true,
  },
  default: {
    ...benefit(
      'zqicon-box-checkmark',
      '<b>Assinatura gratuita, sem taxas mensais</b>',
      'Assinatura gratuita, sem taxas mensais',
      ['<b>Assinatura gratuita</b>, sem taxas mensais', 'Assinatura gratuita, sem taxas mensais'],
    ),
    default: true,
  },
};

const checkout = {
  unsaved: 'Não conseguimos salvar a sua assinatura. Tente de novo.',
  payment: {
    cardSection: { prefix: 'A assinatura é cobrada neste cartão ', boldText: 'antes de cada entrega.' },
    infoCardSection: { prefix: 'A assinatura é paga com ', boldText: 'cartão de crédito', sufix: '.' },
    disclaimerSection: {
      infoMessage: 'A cobrança é feita antes de cada entrega. ',
      infoMessageSufix: 'Cancele quando quiser.',
      infoDeliverMessage: 'O frete é grátis a partir do 2º pedido.',
    },
  },
  delivery: {
    disclaimerSection: {
      infoMessagePrefix: 'O primeiro pedido chega ',
      infoMessage: 'no prazo escolhido',
      infoMessageSufix: ' nesta compra.',
      infoUnavailableBuyAndPickUp: 'A retirada na loja não vale para assinaturas.',
      infoDeliverMessage: 'O frete é grátis ',
      infoDeliverSufix: 'a partir do 2º pedido.',
      infoCalendarMessagePrefix: 'Os próximos chegam ',
      infoCalendarMessage: 'na semana e na frequência',
      infoCalendarMessageSufix: ' que você escolheu.',
    },
  },
  adressSelection: {
    changeAddress: 'Alterar endereço da assinatura',
    freeShippingMessage: {
      greenText: 'Frete grátis ',
      messagePrefix: 'na assinatura ',
      boldText: 'a partir do 2º pedido',
      messageSuffix: ' neste endereço.',
    },
    accessibility: {
      freeShippingAccessibility: 'Frete grátis na assinatura a partir do segundo pedido neste endereço.',
    },
  },
};

const needHelpMenu = {
  title: 'Precisa de ajuda?',
  menu: [
    {
      id: 'faq',
      icon: 'zqicon-question-circle',
      title: 'Perguntas frequentes',
      pageName: 'SubscriptionFAQPage',
    },
    { id: 'terms', icon: 'zqicon-document', title: 'Termos e condições', pageName: 'TermsAndConditions' },
  ],
};

const mySubscriptionNeedHelp = {
  pageOptions: { title: 'Ajuda' },
  pageTitle: 'Perguntas frequentes',
  textFieldPlaceholder: 'Qual é a sua dúvida?',
  emptyResult: 'Não encontramos uma resposta. Tente buscar por outra palavra.',
  duvidasFrequentes: [
    {
      id: 'what',
      title: 'O que é a assinatura?',
      content:
        '<p>É uma compra que se repete. Você escolhe os produtos, a semana e a frequência, e nós entregamos na data certa.</p>',
    },
    {
      id: 'price',
      title: 'Quanto custa assinar?',
      content: '<p>Nada. Você paga só os produtos, e o frete é grátis a partir do 2º pedido.</p>',
    },
    {
      id: 'payment',
      title: 'Quando é feita a cobrança?',
      content: '<p>No cartão de crédito cadastrado, antes de cada entrega.</p>',
    },
    {
      id: 'products',
      title: 'Quais produtos posso assinar?',
      content:
        '<p>Os que mostram a opção <b>Assinatura</b> na página do produto, até 30 unidades de cada um. Medicamentos que exigem receita retida não podem ser assinados.</p>',
    },
    {
      id: 'change',
      title: 'Posso mudar os produtos ou a data?',
      content:
        '<p>Sim. Em <b>Minhas assinaturas</b>, escolha a assinatura e edite:</p><ul><li>os produtos e as quantidades</li><li>a semana e a frequência</li><li>o endereço e o cartão</li></ul><p>Enquanto um pedido está em preparação ou a caminho, os produtos e a frequência ficam como estão.</p>',
    },
    {
      id: 'prices',
      title: 'Os preços podem mudar?',
      content: '<p>Sim. Cada pedido é cobrado pelo preço do dia.</p>',
    },
    {
      id: 'refused',
      title: 'E se o pagamento for recusado?',
      content:
        '<p>A assinatura fica suspensa, e você vê um aviso em <b>Minhas assinaturas</b>. Escolha outro cartão para voltar a receber.</p>',
    },
    {
      id: 'cancel',
      title: 'Como cancelo?',
      content:
        '<p>Em <b>Minhas assinaturas</b>, escolha a assinatura e toque em <b>Preciso de ajuda</b>. Você cancela quando quiser e sem multa.</p>',
    },
  ],
};

/** What holds for prices and stock. `site` is the brand's. */
export const commercialConditions = (
  site: string,
): { title?: string; description: string; link?: string }[] => [
  { title: 'Preço', description: 'Vale o preço do dia da cobrança de cada pedido.' },
  {
    title: 'Estoque',
    description: 'Se faltar um produto, enviamos os outros e cobramos só o que foi enviado.',
  },
  {
    title: 'Pagamento',
    description: 'Se o cartão for recusado, a assinatura fica suspensa até que você escolha outro.',
  },
  { description: 'As condições completas estão em nosso site:', link: `https://${site}/assinatura` },
];

const termsAndConditions = {
  pageTitle: 'Termos e condições',
  termsAndConditions: {
    title: 'Como funciona a assinatura',
    content: [
      'A assinatura repete a compra dos produtos escolhidos, na semana e na frequência que você definir.',
      'Medicamentos que exigem receita retida não podem ser assinados.',
    ],
  },
  advantages: {
    title: 'Vantagens',
    subTitle: 'Quem assina tem:',
    content: [
      { title: 'Frete grátis', description: 'a partir do 2º pedido.' },
      { title: 'Sem fidelidade', description: 'cancele quando quiser, sem multa.' },
    ],
    exclusiveService: {
      title: 'Atendimento exclusivo',
      content: 'Fale com a gente pelo e-mail',
      email: brandContacts.Calmiquor.subscriptionEmail,
      openingHours: 'todos os dias, das 8h às 20h.',
    },
  },
  frequencyAndPeriod: {
    title: 'Frequência e período',
    subTitle: 'Você escolhe quando receber.',
    content: {
      title: 'Opções de entrega:',
      descriptions: ['a cada 30, 60 ou 90 dias', 'na 1ª, 2ª, 3ª ou 4ª semana do mês'],
    },
  },
  commercialConditions: {
    title: 'Condições comerciais',
    content: commercialConditions(brandContacts.Calmiquor.site),
  },
  aggrement: 'Ao assinar, você concorda com estas condições.',
};

export const subscriptions = {
  tracking: ['Preparação', 'Transporte', 'Entrega'],
  fewer: 'Diminuir',
  more: 'Aumentar',
  brand: { title: 'Assinatura' },
  addProducts,
  subscriptionPersonalization,
  benefitsDescription,
  checkout,
  benefitsBanners,
  customizeBottomSheet,
  customizeSubscription,
  onboarding,
  pbmCustomizeBottomSheet,
  productDetailPage,
  mySubscriptionNeedHelp,
  needHelpMenu,
  termsAndConditions,
  exclusiveDiscountBanner: {
    discountText: couponText,
    expirationDateAndFreeShipping: 'até {*} e <b>frete grátis</b> a partir do 2º pedido',
    accessibilityExpirationDateAndFreeShipping: 'até {*} e frete grátis a partir do 2º pedido',
  },
  cart: {
    weekPrefix: 'Entrega na ',
    weekSufix: 'ª semana do mês',
    editWeek: 'Mudar a semana da entrega',
    subscribe: 'Assine e receba todo mês',
    subscribeWithDiscount: 'Assine e ganhe {*}% de desconto',
    help: 'Como funciona a assinatura',
    advantages: ['Você escolhe a semana e a frequência da entrega.', 'Cancele quando quiser.'],
    pickUpAdvantage: 'Retire o primeiro pedido na loja de graça.',
  },
  edit: {
    updateSuccess: {
      icon: checked,
      addressMessage: 'Você alterou o endereço da sua assinatura',
      paymentMessage: 'Você alterou o cartão da sua assinatura',
    },
    updateError: {
      icon: warning,
      addressMessage: 'Não foi possível alterar o endereço da assinatura. Tente novamente',
      paymentMessage: 'Não foi possível alterar o cartão da assinatura. Tente novamente',
    },
    addressDeleteBottomSheetTitle: 'Este endereço é usado em uma assinatura',
    addressDeleteBottomSheetMessage: 'Escolha outro endereço para a assinatura antes de excluir este.',
    addressDeleteBottomSheetOnTap: 'Ver minhas assinaturas',
    addressDeleteBottomSheetOnClose: 'Agora não',
  },
  editProducts: {
    maxQuantityPerProduct: 30,
    noLongerSold: 'Produto fora de linha',
    searchProductTitle: 'Adicione produtos à assinatura',
    searchProductPlaceholder: 'Buscar produtos...',
    informativeMessage: {
      title: 'Quer incluir outros produtos?',
      subtitle: 'Assine pela página do produto: ele virá em uma assinatura própria.',
    },
    confirmationAttachmentBottomSheet: {
      title: 'Salvar as alterações?',
      description: 'Você mudou os produtos da sua assinatura.',
      save: 'Salvar alterações',
      leaveWithoutSaving: 'Sair sem salvar',
    },
  },
  editDeliveryFrequency: {
    pageOptions: { title: 'Editar frequência de entrega' },
    trackingAlert: {
      title: 'Pedido em preparação',
      message: 'Aguarde a entrega do seu pedido para editar a sua frequência',
    },
    deliveryDaysSubscription: 'Seus pedidos chegam de',
    radioItem: {
      period: {
        title: 'Receber na:',
        data: [1, 2, 3, 4].map(value => ({ value, text: `${value}ª Semana` })),
      },
      frequency: {
        title: 'Entregar a cada:',
        data: [30, 60, 90].map(value => ({ value, text: `${value} Dias` })),
      },
    },
    progress: { InProgress: [1, 2, 3] },
    toast: {
      updated: { Message: 'Você alterou a frequência de entrega da sua assinatura', Icon: checked },
      notUpdated: {
        Message: 'Não foi possível alterar a frequência de entrega da sua assinatura',
        Icon: warning,
      },
      error: {
        Message:
          'Houve um problema ao tentar alterar a frequência de entrega da sua assinatura. Tente novamente',
        Icon: warning,
      },
    },
  },
  privacyNotice: {
    title: 'Aviso de privacidade',
    content: 'Usamos seus dados para entregar e cobrar a sua assinatura. Saiba mais na nossa ',
    privacyPolicy: 'Política de privacidade',
  },
  quantity: 'Quantidade na assinatura',
  cancellation: {
    already: 'Esta assinatura já foi cancelada',
    link: 'Cancele a sua assinatura',
    title: 'Cancelar sua assinatura',
  },
  /** "Receber a cada 30 dias na 2ª semana do mês." */
  recurrence: {
    every: 'Receber a cada',
    days: (count?: number | string | null) => ` ${count} dias`,
    inThe: ' na',
    week: (position?: number | string | null) => ` ${position}ª semana do mês.`,
  },
};
