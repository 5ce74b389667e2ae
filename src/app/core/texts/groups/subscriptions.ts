import {
  benefitsBanners,
  customizeBottomSheet,
  customizeSubscription,
  onboarding,
  pbmCustomizeBottomSheet,
  productDetailPage,
} from './subscriptionFlow';
import { mySubscriptionNeedHelp, needHelpMenu, termsAndConditions } from './subscriptionHelp';

const success = 'icon.custom.success';
const checked = 'icon.custom.storeDetail.checked';
const warning = 'icon.custom.warning';

const couponText = '{*}% de desconto exclusivo';
const discountAltText = `${couponText} até {*} e frete grátis a partir do segundo pedido`;

const reais = (part: string | number) => `${part} ${Number(part) === 1 ? 'real' : 'reais'}`;
const cents = (part: string | number) => `${part} ${Number(part) === 1 ? 'centavo' : 'centavos'}`;
type PriceParts = readonly (string | number)[];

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

export const subscriptions = {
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
    pickUpAdvantage: 'Retire na loja com frete grátis.',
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
      subtitle: 'Assine pela página do produto e escolha esta assinatura.',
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
};
