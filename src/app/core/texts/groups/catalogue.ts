import { products } from './firstScreen';

export const categories = { title: 'Categorias', seeMore: 'Ver todas' };

export const filterModal = { textModal: 'Nenhum produto com estes filtros. Mude a seleção e tente de novo.' };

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

export const catalogue = {
  fromQuantity: (quantity: number) => `a partir de ${quantity} itens`,
  results: (total: number, term?: string | null) =>
    term ? `${total} resultados para "${term}"` : `${total} resultados`,
  rated: (grade: string) => `Nota ${grade} de 5`,
  price: (old: string, now: string) => `De ${old} por ${now}`,
  tags: {
    benefit: 'Benefício',
    benefitDiscount: 'Desconto do Benefício',
  },
  combo: {
    addMore: (count: number) => `Adicione mais ${count} produto(s) e`,
    win: (percent: number | string) => ` ganhe ${percent}% de desconto. `,
    saved: 'Você economizou ',
    savedPercent: (percent: number | string) => `${percent}% com esses produtos!`,
    toCart: 'Ver minha cesta',
    goToCart: 'Ir para cesta',
    gone: 'Desculpe. Combo de desconto não existe mais.',
  },
  filters: {
    inUse: (label: string, count: number) => `${label}, ${count} em uso`,
    sortedBy: (label?: string) =>
      `Ordenação por ${label} Selecionado, resultado da busca está ordenado por ${label}`,
    quick: 'Se preferir, filtre por:',
  },
  offerSearch: {
    productsOf: (offer = '') => `Produtos de ${offer}`,
    nothingFor: (term?: string) => `0 itens encontrados para "${term}"`,
    empty: {
      title: 'Ops! Parece que não encontramos',
      title2: 'o termo procurado nesta oferta',
      description: 'Por favor, tente novamente ou utilize',
      description2: 'outros termos.',
    },
    back: 'Voltar à oferta',
  },
  voice: {
    microphone: 'o microfone',
    recognition: 'o reconhecimento de voz',
    title: 'Busca por voz',
    hint: 'Diga o nome ou marca do item\nque você está procurando',
  },
};
