/*
 * Chooses an advertisement for an ad unit and returns the fields of its template. The route reads
 * the request, adds the server's origin and the current brand, and hands it to the maker for the
 * template id, with the banner as fallback. Makers take candidates from the catalogue, the
 * campaigns or a fixed list and choose by the number at the end of the unit, save for units with a
 * campaign of their own. The choice therefore needs no stored state.
 */
import { appLink } from '../appLink.ts';
import { brandId } from '../data/brands.ts';
import { campaigns, collections, isInCategory } from '../data/campaigns.ts';
import { type CatalogueProduct, findProduct, products } from '../data/products.ts';
import { templates } from '../data/tradeSlots.ts';
import { matchTerm } from '../search/matchTerm.ts';
import type { Brand } from '../state.ts';
import type { Route } from './Route.ts';

interface AdRequest {
  /** Ad unit path */
  unit: string;
  templateId?: string;
  /** Such as "328x100" */
  size?: string;
  targeting?: Record<string, string>;
}

/**
 * The request, with what the makers need for full picture addresses and for links into the app.
 */
interface Ad extends AdRequest {
  origin: string;
  brand: Brand;
}

/** An ad unit gets the same ad each time. */
function pick<T>(items: T[], { unit }: AdRequest): T | undefined {
  // Units count from 1, and one without digits at its end counts as 1. Numbers beyond the list
  // wrap round: with 5 items, a unit that ends in 7 has position 6 and gets the item at index 1.
  // An empty list gives undefined, since a remainder by zero is NaN.
  const position = Number(/\d+$/.exec(unit)?.[0] ?? 1) - 1;
  return items[position % items.length];
}

/** What the page is about: a term, a category or a product, whichever the targeting names. */
function matching({ targeting = {} }: AdRequest): CatalogueProduct[] {
  // When several are set, the term goes before the category and the category before the product.
  const { calmiquor_native: term, calmiquor_categoria: category, calmiquor_app_sku: sku } = targeting;
  if (term) return matchTerm(term);
  if (category) return products.filter(product => isInCategory(product, Number(category)));
  const shown = findProduct(sku);
  // Related products share the second element of the path with the one shown, which is itself left
  // out. Without a known product the whole catalogue qualifies.
  return shown
    ? products.filter(({ path, sku: other }) => path[1] === shown.path[1] && other !== shown.sku)
    : products;
}

const logo = (name: string, origin: string) => ({
  uri: `${origin}/pictures/brands/${encodeURIComponent(name)}.svg`,
});

function sponsoredProduct(ad: Ad) {
  // The filter has to come before the pick, so that positions count only products that may be
  // advertised. If none is left, the answer has no fields.
  const product = pick(
    matching(ad).filter(({ stocked, codTarja }) => stocked === 'everywhere' && codTarja === 1),
    ad,
  );
  return product && { sku: String(product.sku) };
}

/** As the ads' makers write it, in São Paulo's time. */
function endOfDay(): string {
  // Moving the clock back three hours makes the date in the UTC text the date at UTC-3: 01:30 UTC
  // on the 10th gives the 9th.
  const day = new Date(Date.now() - 3 * 3_600_000).toISOString().slice(0, 10);
  return `${day} 23:59:59`;
}

/** Placements that stand on one page with the first campaigns show later ones. */
const ownCampaigns: Record<string, number> = {
  '/4000/app/oferta_relampago/1': 506,
  '/4000/app/compra_top/1': 505,
  '/4000/app/compra_footer/1': 503,
};

function banner(ad: Ad) {
  // An id in the table that no campaign has falls back to the pick as well.
  const campaign = campaigns.find(({ id }) => id === ownCampaigns[ad.unit]) ?? pick(campaigns, ad);
  // The size stays text: "328x100" gives "328" and "100", and no size at all gives 328 by 176.
  const [width = '328', height = '176'] = ad.size?.split('x') ?? [];
  // Only hero units follow a campaign's address. The banner then has a url and an empty
  // categoryId, otherwise the reverse, so it never names two destinations.
  const address = ad.unit.includes('/hero/') && campaign?.address;
  return (
    campaign && {
      image: { uri: `${ad.origin}/pictures/banners/${campaign.id}-${width}x${height}.svg`, width, height },
      collectionId: '',
      term: '',
      categoryId: address ? '' : String(campaign.categories[0]),
      sku: '',
      url: address ? appLink(ad.brand, `hotpage?url=${address}`) : '',
      expiration: ad.unit.includes('oferta_relampago') ? endOfDay() : '',
      creativeId: `criativo-${campaign.id}`,
      altText: campaign.title,
    }
  );
}

function featuredBrand(ad: Ad) {
  // The category comes from the unit and not from the targeting: "categoria-42" gives 42.
  const category = Number(/categoria-(\d+)/.exec(ad.unit)?.[1]);
  const found = products.filter(product => isInCategory(product, category)).map(({ brand }) => brand);
  // The set keeps each brand once, so that a brand with many products doesn't take up many
  // positions.
  const name = pick([...new Set(found)], ad);
  return name ? { brandId: brandId(name), brandName: name, logo: logo(name, ad.origin) } : undefined;
}

function combo(ad: Ad) {
  const collection = pick(
    collections.filter(({ deal }) => deal),
    ad,
  );
  return (
    collection && {
      collectionId: String(collection.id),
      banner: { uri: `${ad.origin}/pictures/banners/${collection.id}-328x176.svg` },
      discount: `${collection.deal?.discount}%`,
      quantity: String(collection.deal?.quantity),
    }
  );
}

const storyTellers = ['Vitamora', 'Solvanda', 'Nenelim', 'Lumiara', 'Energivo'];

function storyCover(ad: Ad) {
  const name = pick(storyTellers, ad) ?? '';
  return { name, label: name, term: name, logo: logo(name, ad.origin) };
}

const storyPage = (ad: Ad) => ({
  typeStory: 'imagem',
  backgroundImage: { uri: `${ad.origin}/pictures/banners/${pick(campaigns, ad)?.id}-360x640.svg` },
  animationVideo: { uri: '' },
  buttonText: 'Ver produtos',
  collectionId: '',
  term: pick(storyTellers, ad) ?? '',
  categoryId: '',
  sku: '',
  url: '',
});

const makers: Record<string, (ad: Ad) => object | undefined> = {
  [templates.sponsoredProduct]: sponsoredProduct,
  [templates.banner]: banner,
  [templates.featuredBrand]: featuredBrand,
  [templates.combo]: combo,
  [templates.storyCover]: storyCover,
  [templates.storyPage]: storyPage,
};

/** The ad server. It answers an ad's template fields, or null when no advertiser fits. */
export const adRoutes: Route[] = [
  {
    method: 'POST',
    path: '/ads',
    async answer({ state, request, url }) {
      const asked: AdRequest = await request.json();
      const make = makers[asked.templateId ?? ''] ?? banner;
      return { fields: make({ ...asked, origin: url.origin, brand: state.brand }) ?? null };
    },
  },
];
