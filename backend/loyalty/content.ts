/*
 * Builds the programme's content pages and partner files from lists kept here and from the reward
 * and partner data. A page's name decides what it is: first a fixed page, then an editors' list,
 * then a prefix before the first hyphen with the kind of page after it. The origin that the caller
 * passes in goes before pictures and links that need a full address. A name that fits nothing
 * gives undefined, and the caller decides what to answer then.
 */
import { onlineBrands } from '../data/loyalty/partners.ts';
import { type Reward, rewardCategories, rewards } from '../data/loyalty/rewards.ts';
import { regulation } from '../data/loyalty/texts.ts';
import { partnerPicture, toRecommendation } from './toProduct.ts';

/**
 * Clubs by the prefix of their page names. A prefix listed here gets the rules for the kind
 * 'regulamento' and a storefront for other kinds that have no page of their own.
 */
const names: Record<string, string> = {
  app: 'Zolt',
  ultri: 'Clube Ultri',
  pomardoce: 'Pomar Doce Mais',
  calmitov: 'Calmitov & você',
  calmiquor: 'Sua Calmi Quor',
};

const region = (...components: object[]) => ({ components });
const separator = region({ name: '_ZoltSeparator', configuration: {} });
const webContent = (text: string) => ({ name: '_ZoltWebContent', configuration: { webContent: text } });

const showcase = (title: string, found: Reward[], origin: string) => ({
  name: '_ZoltManualProductRecommendation',
  configuration: {
    displayCollectionName: title,
    products: found.map(reward => toRecommendation(reward, origin)),
  },
});

/** Lists that editors have put together, by the name that links call them by */
const collections: Record<string, { title: string; picks(reward: Reward): boolean }> = {
  presentes: { title: 'Ideias de presente', picks: ({ category }) => [3700, 3900].includes(category.id) },
  'ate-3000': {
    title: 'Até 3.000 zolt',
    // The sale price goes before the list price. A sku with neither counts as 1e9 and so stays
    // out.
    picks: ({ skus }) => skus.some(({ listPrice, salePrice }) => (salePrice ?? listPrice ?? 1e9) <= 3000),
  },
  ofertas: { title: 'Ofertas da semana', picks: ({ skus }) => skus.some(({ salePrice }) => salePrice) },
};

/**
 * Takes the first 12 rewards that fit, in catalogue order. An unknown name gives a showcase with
 * that name as its title and no products.
 */
const collect = (name: keyof typeof collections, origin: string) => {
  const { title, picks } = collections[name] ?? { title: name, picks: () => false };
  return showcase(title, rewards.filter(picks).slice(0, 12), origin);
};

/**
 * Rows of link name, title, points and the spending that earns them. The joinDetails pages look
 * for the link name, and the ids follow the position: Ultri, in second place, gets '1'.
 */
const bigBrands = [
  ['pomar-doce', 'Pomar Doce', '5 zolt', 'a cada R$ 20'],
  ['ultri', 'Ultri', '5 zolt', 'a cada R$ 20'],
  ['calmitov', 'Calmitov', '5 zolt', 'a cada R$ 20'],
  ['calmi-quor', 'Calmi Quor', '5 zolt', 'a cada R$ 20'],
  ['casteli', 'Casteli', '1 zolt', 'a cada R$ 1'],
  ['tellmark', 'Tellmark', '1 zolt', 'a cada R$ 1'],
].map(([linkUrl, title = '', zoltValueTitle, zoltValueSubtitle], id) => ({
  id: String(id),
  name: linkUrl,
  title,
  linkUrl,
  zoltValueTitle,
  zoltValueSubtitle,
  imageLink: `/pictures/brands/${encodeURIComponent(title)}.svg`,
}));

/**
 * Functions rather than finished objects, since some pages need the origin for full addresses. A
 * name here goes before the club prefixes, so 'app-junte-zolt' doesn't end up as the storefront of
 * 'app'.
 */
const pages: Record<string, (origin: string) => object> = {
  'app-junte-zolt': () => ({
    junteZolt: {
      partners: {
        title: 'Junte zolt com nossos parceiros',
        subTitle: '<p>Informe seu <strong>CPF</strong> no caixa e veja seus pontos crescerem.</p>',
        partner: bigBrands,
      },
    },
  }),

  PagZolt: () => ({
    pagZolt: {
      title: 'Pague com zolt na loja',
      subTitle: '<p>100 zolt valem <strong>R$ 1</strong> no caixa das marcas parceiras.</p>',
      partner: bigBrands,
    },
  }),

  'app-zolt-para-empresas': () => ({
    zoltParaEmpresas: {
      title: 'Zolt para empresas',
      image: '/loyalty/pictures/banners/zolt-para-empresas.svg',
      description: '<p>Leve a Zolt para a sua marca e <strong>conquiste clientes</strong> que voltam.</p>',
      cards: [
        {
          title: 'Mais clientes',
          description: 'Milhões de membros ativos',
          imgUrl: '/loyalty/pictures/categories/heart.svg',
        },
        {
          title: 'Mais vendas',
          description: 'Quem junta pontos volta antes',
          imgUrl: '/loyalty/pictures/categories/card.svg',
        },
        {
          title: 'Menos trabalho',
          description: 'Integração em poucos dias',
          imgUrl: '/loyalty/pictures/categories/phone.svg',
        },
        {
          title: 'Sua marca junto',
          description: 'Campanhas com os parceiros',
          imgUrl: '/loyalty/pictures/categories/hand.svg',
        },
      ],
      partner: bigBrands.map(({ title, imageLink }) => ({ title, imageLink })),
    },
  }),

  cat_parceiros: origin => ({
    zoltParceiro: {
      partner: onlineBrands.map(({ text, zolt, colorBrand, commissionGroup }) => ({
        text,
        imageUrl: partnerPicture(text, origin),
        zolt,
        colorBrand,
        linkUrl: `${origin}/loyalty/partners/${encodeURIComponent(text)}`,
        commissionGroup,
      })),
    },
  }),

  cat_categorias: origin => ({
    zoltParceiroCategorias: rewardCategories
      .filter(({ parent }) => !parent)
      .map(({ id, name, picture }) => ({
        id: String(id),
        name,
        icon: `${origin}/loyalty/pictures/categories/${picture}.svg`,
      })),
  }),
};

/** A page of the programme's content service, by its name */
export function findContent(name: string, origin: string): object | undefined {
  const page = pages[name];
  if (page) return page(origin);

  // Must come before the split at the hyphen, which would read 'ate-3000' as the key 'ate' and
  // find no club.
  const collection = collections[name];
  if (collection) return { displayName: collection.title, regions: [region(collect(name, origin))] };

  // The key can't contain a hyphen, so it ends at the first one and the rest is the kind:
  // 'joinDetails-pomar-doce' gives 'joinDetails' and 'pomar-doce'.
  const [, key = '', kind = ''] = /^(\w+?)-(.*)$/.exec(name) ?? [];
  const club = names[key];
  if (kind === 'regulamento' && club)
    return { displayName: 'Regulamento', regions: [region(webContent(regulation(`Regulamento ${club}`)))] };
  if (key === 'joinDetails') {
    const partner = bigBrands.find(({ linkUrl }) => linkUrl === kind);
    return (
      partner && {
        displayName: partner.title,
        partner,
        description: `<p>Junte zolt em ${partner.title}.</p>`,
      }
    );
  }
  if (!club) return undefined;
  const brands = onlineBrands.slice(0, 8).map(({ id, text, zolt, colorBrand }) => ({
    id: String(id),
    name: text,
    logoUrl: partnerPicture(text, origin),
    currency: zolt,
    predominantColor: colorBrand,
  }));
  // The title alone depends on the kind and the club; the regions are the same for all of them.
  return {
    displayName: kind === 'nova-vitrine-promocional' ? 'Vitrine promocional' : club,
    regions: [
      separator,
      region(webContent('<h2>Só esta semana</h2><p>Prêmios com até <strong>30% menos</strong> zolt.</p>')),
      region(collect('ofertas', origin)),
      region({
        name: '_ZoltBrandRecomendation',
        configuration: { displayCollectionName: 'Junte comprando on-line', products: brands },
      }),
    ],
  };
}

/**
 * What follows 'ManualProductRecommendation::' is a key of collections, so a list that is renamed
 * there must be renamed here as well.
 */
const slides = [
  ['Ofertas da semana em zolt', 'headphones', 'ManualProductRecommendation::ofertas'],
  ['Presentes até 3.000 zolt', 'bear', 'ManualProductRecommendation::ate-3000'],
  ['Junte zolt em cada compra', 'card', 'JoinZolt'],
  ['Vinhos por menos pontos', 'glass', 'ProductDetail::zlt1150'],
  ['Seus pontos também ajudam', 'hand', ''],
];

const toSlide = ([title = '', picture, searchlink]: string[], index: number, origin: string) => ({
  id: String(700 + index),
  title,
  image: `${origin}/loyalty/pictures/banners/${encodeURIComponent(title)}.svg?sign=${picture}`,
  searchlink,
});

/** The files that each partner's banners and recommended rewards come from, such as "ct-vitrine.json" */
export function findFile(name: string, origin: string): object | undefined {
  // The five prefixes lead to the same content, as just the kind is read from the name.
  const [, kind] = /^(?:kx|qu|ct|wq|zl)-(banner-config|vitrine)\.json$/.exec(name) ?? [];
  if (kind === 'vitrine') {
    const { configuration } = collect('ofertas', origin);
    // The products are given twice, inside the configuration and beside it.
    return {
      configuration: { ...configuration, textButton: 'Ver mais prêmios' },
      products: configuration.products,
    };
  }
  if (!kind) return undefined;
  const all = slides.map((slide, index) => toSlide(slide, index, origin));
  // baseBanner is the third slide by position, 'Junte zolt em cada compra', so reordering the
  // slides changes it. Slide 799 has no picture and comes behind the others.
  return { slides: [...all, { id: '799', title: 'Sem figura', image: '' }], baseBanner: all[2] };
}
