const percent = (value?: number | string | null) => (Number(value) ? `${Math.round(Number(value))}%` : '');

const discount = (value?: number | string | null) => (percent(value) ? `-${percent(value)}` : '');

export const productDetail = {
  price: { from: 'De', now: 'Por', fromTo: (price = '') => `De ${price} por:` },
  addToCart: 'Adicionar à cesta',
  addToCartSmall2: 'Adicionar',
  buyCart: 'Comprar',
  buyKit: 'Comprar kit',
  moreInfo: 'Saiba mais',
  removeDiscount: 'Remover desconto',
  otherBuyOptionsTitle: 'Outras opções de compra',
  sponsored: 'Patrocinado',
  showAllRatings: 'Ver todas as avaliações',
  exchangeReturnConditions: 'Condições de troca e devolução',
  help: 'Ajuda',
  black: 'Black',
  friday: 'Friday',
  heat: 'Esquenta',
  priceDiscount: discount,
  priceDiscountPdp: percent,
  priceDiscountCardProduct: discount,
  lmpm: {
    discountDisclaimer: (quantity: number) => `Levando ${quantity}, cada um sai por`,
    qty: (quantity: number) => `Kit com ${quantity} unidades`,
  },
  disclaimer: 'As fotos são ilustrativas. Preços e condições valem só para compras pelo aplicativo.',
  marketplaceDisclaimer:
    'As fotos são ilustrativas. Produto vendido por loja parceira, que responde por preço e estoque.',
  isNotSellable: 'Produto indisponível no momento',
  isControlled: 'Para comprar este medicamento, é preciso ter receita médica. Quer saber quando ele voltar?',
  wantNotify: 'Quer saber quando ele voltar?',
  notifyDoneCalmiQuor: 'Combinado! Avisamos você quando o produto voltar.',
  notifyMeSuccess: 'Pronto! Avisamos você quando o produto voltar.',
  messages: {
    added: 'produto adicionado à cesta',
    addedMany: 'produtos adicionados à cesta',
    updated: 'Cesta atualizada',
    goToCart: 'Ver cesta',
    errors: { limit: 'Quantidade máxima por pedido: ' },
  },
  sellerInfoCard: {
    soldBy: 'Vendido por',
    deliveredBy: 'Entregue por',
    soldAndDeliveredBy: 'Vendido e entregue por',
  },
  buyAndPickUpCard: {
    message: (brand?: string) => `Compre pelo aplicativo e retire em uma loja ${brand ?? 'perto de você'}.`,
  },
  onlyInStores: 'Este produto é vendido só em nossas lojas.',
  onlyInStoresByPrescription: 'Este medicamento é vendido só em nossas lojas, com receita médica.',
  gallery: {
    enlarge: (position: number, count: number) => `Ampliar foto ${position} de ${count}`,
    show: (position: number, count: number) => `Ver foto ${position} de ${count}`,
    close: 'Fechar fotos',
    title: 'Fotos do produto',
  },
  notFound: {
    title: 'Não encontramos este produto',
    button: 'Ver outros produtos',
  },
  menu: {
    details: 'Descrição do produto',
    moreInfo: 'Mais informações',
    info: {
      title: 'Informações do produto',
      sku: 'Código',
      packageQty: 'Quantidade',
      brand: 'Marca',
      ms: 'Registro MS',
      activeIngredient: 'Princípio ativo',
      dosage: 'Dosagem',
      leafletUrl: 'Bula',
      leafletUrlLinkButton: 'Ver bula',
    },
  },
  benefit: {
    discountOf: (isActive: boolean) => `Desconto do benefício ${isActive ? 'ativo' : ''}`,
    youHave: 'Seu CPF cadastrado possui ',
    several: 'benefícios disponíveis para ativação:',
    one: 'benefício',
    title: 'Benefícios',
  },
  quantity: 'Inserir quantidade do produto',
  pbm: {
    ownOffers: { calmitov: 'Oferta Calmitov', calmiquor: 'Oferta Calmiquor' },
    points: (points?: number | null, programme?: string | null) => `Ganhe ${points} pontos ${programme}`,
    help: 'Toque para ver como funciona',
    label: 'Digite seu CPF, cartão ou cupom',
    required: 'Digite um CPF, cartão ou cupom',
    buy: 'Comprar com desconto',
  },
  notifyButton: 'Botão: avise-me',
};

export const productItem = {
  availableAt: 'Produto indisponível',
  askForNotification: 'Quer receber um aviso quando ele voltar?',
  notifyMe: 'Avise-me',
};

export const lmpm = { eachText: 'cada' };

export const cardProductVatro = {
  tagLMPM: 'Leve mais, pague menos',
  tagBenvira: 'Benefício',
  tagPbm: 'Desc. Lab.',
};

export const flashOffer = {
  title: 'Oferta relâmpago',
  endsIn: 'Termina em ',
  itEnded: 'Oferta encerrada',
  progressEstimateText: (hours: string, minutes: string, seconds: string) => `${hours}:${minutes}:${seconds}`,
};

export const ratings = {
  count: (count: number) => `(${count} avaliações)`,
  exactCount: (count: number) => `(${count} ${count > 1 ? 'avaliações' : 'avaliação'})`,
  title: 'Avaliações',
  noRatingsForProduct: 'Este produto ainda não tem avaliações.',
  errorToLoadingRatings: 'Não conseguimos carregar as avaliações agora.',
  /** From one star to five. */
  grades: ['Péssimo', 'Ruim', 'Regular', 'Bom', 'Ótimo'],
  tab: { recent: 'Mais recentes', best: 'Positivas', worst: 'Críticas' },
};

export const zipcodeCheck = {
  title: 'Calcule frete e prazo',
  titleConsulted: 'Entrega para',
  titleOtherCep: 'Consultar outro CEP',
  description: 'Digite seu CEP para ver as opções de entrega e retirada.',
  placeholderInput: 'CEP',
  consult: 'Consultar',
  change: 'Alterar',
  buyDelivery: 'Receba em casa',
  buyAndPickUp: 'Compre e retire',
  emptyDeliveries: 'Não há entrega deste produto para o seu CEP.',
  refrigeratorMedicine: 'Este produto precisa de refrigeração e é vendido só para retirada na loja.',
  free: 'Grátis',
  pickUpInStore: 'Retirar na loja',
  pickUpStoreTime: 'em até 1 hora',
  pickUpStoreAvailable: 'Disponível nas lojas',
  otherSeller: 'Este produto é de uma loja parceira e não pode ser retirado em nossas lojas.',
  emptyStores: 'Não encontramos lojas com este produto perto do seu CEP.',
  failed: 'Não conseguimos calcular o frete agora.',
  enter: 'Insira o CEP',
  checkButton: 'Botão: consultar disponibilidade',
};

export const sellerInfoBottomSheet = {
  deliveredBy: 'Entregue por',
  courierMessage: (brand?: string) =>
    `A ${brand ?? 'nossa equipe'} cuida da entrega deste produto até a sua casa.`,
  legalName: 'Razão social',
  cnpj: 'CNPJ',
  address: 'Endereço',
};
