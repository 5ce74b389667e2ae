import { formatDecimal } from '@zq-bc/ports';

const sectionTitles = {
  forYou: 'Pra você',
  superOffers: 'Super ofertas',
  suggestionsForYou: 'Sugestões pra você',
};

export const zivo = {
  search: 'Buscar nas ofertas',
  activateButton: 'Ativar oferta',
  viewProducts: 'Ver produtos',
  viewSingleProduct: 'Ver produto',
  grm: 'Ver todos os produtos',
  noToffers: 'Você ainda não ativou ofertas',
  success: 'Oferta ativada!',
  error: 'Não foi possível ativar a oferta. Tente novamente.',
  disclaimer: 'Ofertas limitadas a 30 unidades por CPF, enquanto durarem os estoques.',
  newSections: {
    titles: sectionTitles,
    subtitles: {
      forYou: 'Escolhidas pelo seu jeito de comprar',
      superOffers: 'Os maiores descontos da semana',
      suggestionsForYouDH: 'Descontos que combinam com você',
      suggestionsForYouDontDH: 'Produtos que você pode gostar',
      suggestionsForYouBlock: 'Feitas sob medida, com a sua autorização',
    },
  },
  /** The titles that the back end gives its sections. */
  sections: {
    titles: {
      personalizedZivo: 'Ofertas personalizadas',
      highlighted: 'Em destaque',
      mightLike: 'O que você pode gostar',
    },
  },
  emptyOffers: {
    title: ['Nenhuma oferta', 'por enquanto'],
    subtitle: ['Continue comprando com a gente', 'para receber novas ofertas.'],
    explore: 'Ver produtos',
  },
  toast: { title: 'Não foi possível ativar', subtitle: 'Esta oferta já acabou.' },
  blackFriday: { title: 'Black Friday', subtitle: 'Descontos por tempo limitado' },
  activatedZivoList: {
    activatedZivo: 'Ofertas ativadas',
    placeholder: 'Use no aplicativo ou diga seu CPF no caixa da loja.',
    zivoDetail: 'Produtos da oferta',
  },
  banner: {
    title: 'Ofertas ativadas',
    activeZivo: (count: number) => (count === 1 ? 'oferta ativada' : 'ofertas ativadas'),
  },
  card: {
    each: 'em cada',
    take: (quantity: number | null = null, terms = '') => `Leve ${quantity ?? ''} e ${terms}`,
    forValue: (price = '') => `pague ${price} em cada`,
    forPercent: (percent?: number | null) => `ganhe ${formatDecimal(percent ?? '')}% de desconto em cada`,
    percent: (percent: number) => `${formatDecimal(percent)}% de desconto`,
    active: (days: number) => {
      if (days === 0) return 'Oferta acaba hoje';
      return days === 1 ? 'Ativa por 1 dia' : `Ativa por ${days} dias`;
    },
    activated: 'Oferta ativada',
    over: 'Encerrada',
    validUntil: (day: string) => `Valido até: ${day}`,
    qtyProducts: (count: number) => (count === 1 ? 'produto' : 'produtos'),
    discount: 'de desconto',
  },
  feedbackCoupon: {
    errorActivated: 'Não foi possível ativar o cupom. Tente novamente.',
    errorProduct3P: (brand: string) => `O cupom vale só para produtos vendidos pela ${brand}.`,
    removeCoupon: 'Cupom removido',
    removeItemCart: (minimum: string) => `O cupom vale para compras a partir de ${minimum}.`,
  },
  alert: {
    title: 'Como usar suas ofertas',
    submit: 'Entendi',
    buyOnline: ['Para comprar ', 'pelo aplicativo', ', depois de ', 'ativar a oferta:'],
    appDescription1: 'Escolha os produtos da oferta.',
    appDescription2: ['O desconto aparece ', 'na sua cesta.'],
    buyAtStore: ['Para comprar ', 'na loja:'],
    storeDescription: ['Diga seu ', 'CPF', ' no caixa.'],
  },
  consent: {
    title: 'Acesse ofertas exclusivas e programas de benefícios',
    description: 'Para ter acesso, precisamos de seu aceite para o uso dos seus dados',
  },
};

/** The lines of the notice after a coupon was activated. */
export const enjoyTheDiscount = (brand: string) => (onlyInApp: boolean) =>
  onlyInApp
    ? `Cupom ativado! \nAproveite o desconto exclusivo \nno seu app ${brand}.`
    : `Cupom ativado! \nAproveite o desconto no app ou em \nqualquer loja ${brand}.`;

export const coupon = {
  untilDay: (day: string) => `• Utilize até ${day}`,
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

export const lgpd = {
  removal: {
    done: 'Sua conta foi excluída.',
    failed: 'Erro ao remover Usuario',
    title: 'Exclusão de Conta',
    description:
      'A exclusão de conta é um passo irrevogável, uma vez que você escolha excluir sua conta, todos os seus dados sensíveis e acessos serão excluídos',
    cancel: 'Cancel',
    or: ', ou ',
    link: 'acesse',
    end: ' se optar por apagar os seus dados de conta.',
  },
  header: 'Privacidade dos meus dados',
  modalTitle: 'Seus dados, suas escolhas',
  mainModalTitle: 'Seus dados, suas escolhas',
  description: 'Escolha como podemos usar seus dados. Você pode mudar quando quiser.',
  description2: 'Antes de continuar, escolha como podemos usar seus dados.',
  buttonText: 'Ver minhas opções',
  updateLater: 'Decidir depois',
  messageSuccessUpdate: 'Suas escolhas foram salvas.',
  doneDescription: 'Você pode mudar de ideia quando quiser, no menu Mais.',
  done: 'Entendi',
  goOn: 'Continuar',
  removeAccount: 'Excluir minha conta',
  errorValidateMessage: 'Responda a todas as perguntas para continuar.',
  form: {
    topics: {
      communication: 'Ofertas e novidades',
      pbm: 'Desconto de laboratório',
      zivo: 'Ofertas feitas para você',
    },
    acceptAll: 'Aceitar tudo',
    choose: 'Quero escolher',
    save: 'Salvar minhas escolhas',
    accept: 'Aceito',
    notAccept: 'Não aceito',
    radioCommunication: 'Quero receber ofertas e novidades por:',
    sms: 'SMS',
    email: 'E-mail',
    phone: 'Telefone',
    notification: 'Notificações do aplicativo',
    radioPbm: 'Participar dos programas de desconto dos laboratórios',
    radioZivo: 'Receber ofertas feitas para mim',
  },
};

export const lgpdInfoDetail = {
  header: 'Como usamos seus dados',
  title: 'Por que pedimos sua autorização',
  text_highlight: 'Leia nossa política de privacidade',
  list_paragraphs: [
    'Você pode mudar suas escolhas a qualquer momento, em Mais > Privacidade dos meus dados.',
  ],
  zivo: { list_items: ['Com o seu histórico de compras, escolhemos ofertas que combinam com você.'] },
  communication: { list_items: ['Usamos seus contatos para avisar de ofertas, novidades e serviços.'] },
  pbm: {
    list_items: [
      'Para dar o desconto, o laboratório precisa saber seu CPF e quais medicamentos você compra.',
    ],
  },
};
