// What the header and the search that opens from it say. All else that belongs to a room comes after the first screen.

/** Read as a whole by the home page's header. */
export const buy = { search: 'O que você procura hoje?' };

export const globalAddress = {
  labelAddress: 'Onde você quer receber?',
  badgePrincipal: 'Principal',
  buttonLabelEdit: 'Alterar',
  buttonLabelInsert: 'Inserir CEP',
  toolTip: {
    label: 'Escolha onde receber',
    subText: 'Com o seu CEP, mostramos preços, estoque e prazos da sua região.',
    button: 'Entendi',
  },
  location: { myLocation: 'Minha localização', activateLocation: 'Usar minha localização' },
  bottomSheet: {
    title: 'Onde você quer receber?',
    myAddresses: 'Ver meus endereços',
    addressList: {
      labelAddressFound: 'Endereço encontrado',
      labelListAddress: 'Meus endereços',
      failed: 'Não conseguimos carregar seus endereços.',
    },
  },
  bottomSheetAdjustAddress: {
    textPrimary: 'Confirme o endereço para receber sua compra',
    textPrimaryMoreThanOne: (zipCode: string) => `Você tem mais de um endereço com o CEP ${zipCode}`,
    textSecondaryMoreThanOne: 'Escolha em qual deles quer receber.',
    buttonContinue: 'Continuar',
    buttonChangeAddress: 'Escolher outro endereço',
  },
  automationTestId: { tooltip: 'global-address-tooltip', closeTooltipButton: 'global-address-tooltip-close' },
};

export const searchResult = {
  appDisclaimer: 'As fotos são ilustrativas. Preços e condições valem só para compras pelo aplicativo.',
  featuredBrands: 'Marcas em destaque',
  resultsFound: (total: number) => `${total} ${total === 1 ? 'resultado' : 'resultados'}`,
  searchByBarCode: 'Buscar pelo código de barras',
  searchHistory: 'Buscas recentes',
  clear: 'Limpar busca',
  closeSuggestions: 'Fechar sugestões',
  forget: (term: string) => `Remover ${term} das buscas recentes`,
  scanner: 'Leitor de código de barras',
  searchError: 'Não foi possível buscar agora. Tente novamente.',
  searchEverywhere: 'Buscar em todos os produtos',
  moreFailed: 'Não conseguimos carregar mais produtos.',
  cartButton: { accessibilityLabel: 'Abrir cesta' },
};

/** Stands before "o microfone" or "o reconhecimento de voz". */
export const searchVoice = { message: 'Para buscar por voz, ative nos ajustes', button: 'Buscar por voz' };

export const products = (count: number) => (count === 1 ? 'produto' : 'produtos');

const sortOption = (label: string, id: string, acending: boolean, event: string) => ({
  label,
  sort: { id, acending },
  accessibility: `Ordenar por ${label.toLowerCase()}`,
  analytics: { event },
});

export const filterAndSort = {
  title: 'Filtrar',
  buttonLabel: 'Filtrar',
  sortHeader: 'Ordenar por',
  clearFilters: 'Limpar',
  clearFiltersButton: 'Limpar filtros',
  applyFilters: 'Ver resultados',
  noneActivatedFilter: 'Nenhum filtro escolhido',
  resultLabel: (count: number) => `Ver ${count} ${products(count)}`,
  accordionFilterPlaceholder: (group: string) => `Buscar ${group}`,
  bottomSheet: {
    title: 'Ordenar por',
    relevance: sortOption('Relevância', 'relevance', false, 'relevancia'),
    lowestPrice: sortOption('Menor preço', 'price', true, 'menor_preco'),
    biggestPrice: sortOption('Maior preço', 'price', false, 'maior_preco'),
    bestSellers: sortOption('Mais vendidos', 'sales', false, 'mais_vendidos'),
    bestRated: sortOption('Mais bem avaliados', 'rating', false, 'mais_bem_avaliados'),
    biggestDiscount: sortOption('Maior desconto', 'discount', false, 'maior_desconto'),
  },
};

/** Stands for a page that can't be loaded or drawn. */
export const failedPage = {
  title: 'Algo deu errado',
  description: 'Não conseguimos carregar esta página. Tente novamente em instantes.',
  button: 'Tentar novamente',
};
