/*
 * Draws the app's pictures as SVG from the names in their addresses. Product, banner and programme
 * names begin with an id that is looked up in the data, while brand, icon, medicine and service
 * names go to their drawing functions without the ".svg". The routes share one helper, which turns
 * a drawing into an answer and the lack of one into a 404.
 */
import { campaigns, collections, combos, isInSelection } from '../data/campaigns.ts';
import { type CatalogueProduct, findProduct, products } from '../data/products.ts';
import { programmes } from '../data/programmes.ts';
import { drawBanner } from '../pictures/drawBanner.ts';
import { drawBrandIcon, drawLogo, drawProgramme } from '../pictures/drawLogo.ts';
import { drawMedicine } from '../pictures/drawMedicine.ts';
import { drawProduct } from '../pictures/drawProduct.ts';
import { drawService } from '../pictures/drawService.ts';
import type { Route } from './Route.ts';

/**
 * Drawings may be cached for 86400 seconds, a day, so a changed one can take that long to show.
 * The 404 has no such header.
 */
const svg = (drawing: string | undefined) =>
  drawing
    ? new Response(drawing, {
        headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' },
      })
    : new Response('', { status: 404 });

/**
 * parseInt stops at the first character that is no digit: "501-328x100.svg" gives 501. A name that
 * doesn't begin with a number gives NaN, which equals no id.
 */
const idOf = (name = '') => Number.parseInt(name, 10);

/** One article of each brand, so that a banner shows different colours. */
function variety(found: CatalogueProduct[]): CatalogueProduct[] {
  // The last product of a brand wins, but the brand keeps its first place: products of brands A, B
  // and A give the second A and then B.
  return [...new Map(found.map(product => [product.brand, product])).values()];
}

function bannerOf(id: number): { title: string; articles: CatalogueProduct[] } | undefined {
  // Combos are searched first, so an id shared with a campaign or collection means the combo. Its
  // skus without a product are left out.
  const combo = combos.find(known => known.id === id);
  if (combo)
    return { title: combo.title, articles: variety(combo.skus.flatMap(sku => findProduct(sku) ?? [])) };
  // Campaigns go before collections when both have the id.
  const campaign = [...campaigns, ...collections].find(known => known.id === id);
  return (
    campaign && {
      title: campaign.title,
      articles: variety(products.filter(product => isInSelection(product, campaign))),
    }
  );
}

export const pictureRoutes: Route[] = [
  {
    method: 'GET',
    path: '/pictures/products/:name',
    answer({ parameters: { name } }) {
      const product = findProduct(idOf(name));
      // "101001-back.svg" shows the back; a name without "-back" shows the front.
      return svg(product && drawProduct(product, name?.includes('-back') ? 'back' : 'front'));
    },
  },
  {
    // 501.svg, or 501-328x100.svg for another size
    method: 'GET',
    path: '/pictures/banners/:name',
    answer({ parameters: { name = '' } }) {
      // Without a size in the name the defaults hold, so 501.svg is 328 by 176. Captured sizes are
      // text, hence the conversion to numbers below.
      const [, width = 328, height = 176] = /-(\d+)x(\d+)/.exec(name) ?? [];
      const banner = bannerOf(idOf(name));
      return svg(banner && drawBanner(banner.title, banner.articles, Number(width), Number(height)));
    },
  },
  {
    method: 'GET',
    path: '/pictures/programmes/:name',
    answer({ parameters: { name } }) {
      const programme = programmes.find(({ id }) => id === idOf(name));
      return svg(programme && drawProgramme(programme.name));
    },
  },
  {
    method: 'GET',
    path: '/pictures/brands/:name',
    answer: ({ parameters: { name = '' } }) => svg(drawLogo(name.replace('.svg', ''))),
  },
  {
    method: 'GET',
    path: '/pictures/brand-icons/:name',
    answer: ({ parameters: { name = '' } }) => svg(drawBrandIcon(name.replace('.svg', ''))),
  },
  {
    method: 'GET',
    path: '/pictures/medicines/:name',
    answer: ({ parameters: { name = '' } }) => svg(drawMedicine(name.replace('.svg', ''))),
  },
  {
    method: 'GET',
    path: '/pictures/services/:name',
    answer: ({ parameters: { name = '' } }) => svg(drawService(name.replace('.svg', ''))),
  },
];
