const products = (count: number) => (count === 1 ? 'produto' : 'produtos');

export const searchResult = {
  appDisclaimer: 'As fotos são ilustrativas. Preços e condições valem só para compras pelo aplicativo.',
  featuredBrands: 'Marcas em destaque',
  resultsFound: (total: number) => `${total} ${total === 1 ? 'resultado' : 'resultados'}`,
  searchByBarCode: 'Buscar pelo código de barras',
  searchHistory: 'Buscas recentes',
  searchError: 'Não foi possível buscar agora. Tente novamente.',
  searchEverywhere: 'Buscar em todos os produtos',
  moreFailed: 'Não conseguimos carregar mais produtos.',
  cartButton: { accessibilityLabel: 'Abrir cesta' },
};

/** Stands before "o microfone" or "o reconhecimento de voz". */
export const searchVoice = { message: 'Para buscar por voz, ative nos ajustes', button: 'Buscar por voz' };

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

export const categories = { title: 'Categorias', seeMore: 'Ver todas' };

export const discountCombo = { selectionProducts: 'Escolha produtos da seleção e ganhe desconto na cesta.' };

export const discountComboPage = {
  progressBoxDescriptionBold: (discount: string) => `Ganhe ${discount} de desconto`,
  progressBoxDescriptionQuantity: (quantity: number) =>
    `Adicione ${quantity} ${products(quantity)} desta seleção à cesta`,
  ProgressBoxDescriptionTitle: (discount: string) => `Você ganhou ${discount} de desconto!`,
  ProgressBoxDescriptionSubTitle: 'O desconto já está na sua cesta.',
};

export const sqa = {
  title: 'Monte seu combo',
  seeMore: 'Ver todos',
  seeProducts: 'Ver produtos',
  noCombos: 'Nenhum combo disponível no momento',
  quantityDescription: (quantity: number | string) => `Leve ${quantity} produtos e ganhe`,
  discountDescription: (discount: number | string) => `${discount} de desconto`,
  legalText: { label: 'Regras da promoção' },
  progress: {
    showQuantityText: (quantity: number) => `Adicione mais ${quantity} ${products(quantity)} e ganhe `,
    doneQuantityText: 'Combo completo! Você ganhou ',
    showDiscountText: (discount: string) => `${discount} de desconto`,
    quantityOfItems: (quantity: number) => `${quantity} ${products(quantity)} do combo na cesta`,
    noItem: () => 'Nenhum produto do combo na cesta',
    cartButton: 'Ver cesta',
  },
};
