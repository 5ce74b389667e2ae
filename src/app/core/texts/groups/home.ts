export const home = {
  couponLabel: 'Você tem cupons para usar',
  loginZivo: 'Entre na sua conta',
  zivoTitle: 'e veja ofertas feitas para você',
  zivoButton: 'Entrar ou criar conta',
  zivoBannerWithOffers: (count: string, label: string) => `${count} ${label}`,
  zivoBannerNoOffers: 'Ative suas ofertas e economize',
  showMoreProducts: 'Ver mais ofertas',
  trackingOrder: 'Acompanhar meu pedido',
  trackingOrderTestID: 'home-tracking-order',
  pbm: 'Ver todos os programas',
  stories: {
    title: 'Histórias',
    previous: 'História anterior',
    hold: 'Segurar a história',
    next: 'Próxima história',
  },
};

export const showCase = {
  bannerSectionTitle: 'Destaques',
  categorySectionTitle: 'Categorias',
  seeMore: 'Ver mais',
};

export const hotpage = {
  showCollapseText: (isExpanded: boolean) => (isExpanded ? 'Ver menos' : 'Ver mais'),
  over: {
    title: 'Esta campanha terminou',
    description: 'Veja o que temos para você hoje.',
    button: 'Ver produtos',
  },
};

export const cardFrequentlyBuy = {
  titleHeaderPage: 'Compre novamente',
  title: 'Compre novamente',
  description: 'Tudo o que você já comprou, em um só lugar.',
  seeMore: 'Ver todos',
  button: { label: 'Ver produtos' },
  noPurchaseMessage: 'Você ainda não fez compras. Seus produtos de sempre vão aparecer aqui.',
};

export const onboarding = {
  page1: {
    title: 'Ofertas para você',
    description: 'Ative descontos escolhidos pelo seu jeito de comprar.',
  },
  page2: {
    title: 'Compre do seu jeito',
    description: 'Receba em casa ou retire na loja mais perto, sem fila.',
  },
  page3: {
    title: 'Nunca mais esqueça',
    description: 'Crie lembretes para tomar e repor seus medicamentos.',
  },
};
