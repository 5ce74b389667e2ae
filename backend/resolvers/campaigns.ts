import { campaigns, collections, combos, isInSelection } from '../data/campaigns.ts';
import { categories, findProduct, products } from '../data/products.ts';
import { showcases } from '../data/showcases.ts';
import { findTradeSlots } from '../data/tradeSlots.ts';
import type {
  CampaignBanner,
  CollectionProducts,
  CollectionProgress,
  CollectionResult,
  Combo,
  QueryCheckProgressToGetDiscountArgs,
  QueryGetCollectionResultArgs,
  QueryListCategoryBannersArgs,
  QueryListCollectionProductsArgs,
  QueryListShowcaseArgs,
  QueryRoutesArgs,
  QuerySearchComboByIdArgs,
  QueryTradeSlotsArgs,
  Route,
  Showcase,
  TradeSlot,
} from '../schema.generated.ts';
import { normalize } from '../search/matchTerm.ts';
import { paginate } from '../search/paginate.ts';
import type { Context } from './Context.ts';
import { regionOf } from './regionOf.ts';
import { toProduct } from './toProduct.ts';

function listShowcase({ page, ...pair }: QueryListShowcaseArgs, context: Context): Showcase[] {
  const region = regionOf(pair.branchIdBranchStockIdWhenUserOpenApp, context);
  return paginate(showcases, page).items.map(showcase => ({
    ...showcase,
    products: showcase.products.map(product => ({ ...toProduct(product, region, context), qty: 1 })),
  }));
}

const listBlackFridayBanners = (_: object, context: Context): Combo[] =>
  combos.flatMap(({ id }) => searchComboById({ id: String(id) }, context) ?? []);

function searchComboById({ id }: QuerySearchComboByIdArgs, { origin }: Context): Combo | null {
  const combo = combos.find(known => known.id === Number(id));
  if (!combo) return null;
  const { title, skus, quantity, discount } = combo;
  return {
    id,
    title,
    sku: skus,
    quantity,
    discount,
    images: { thumbnail: `${origin}/pictures/banners/${id}.svg` },
  };
}

const findCollection = (id: string) => collections.find(known => known.id === Number(id));

function listCollectionProducts(
  { collectionId, pagination, ...pair }: QueryListCollectionProductsArgs,
  context: Context,
): CollectionProducts | null {
  const collection = findCollection(collectionId);
  if (!collection) return null;
  const region = regionOf(pair.branchIdBranchStockIdWhenUserOpenApp, context);
  const page = paginate(
    products.filter(product => isInSelection(product, collection)),
    pagination,
  );
  const { title, deal } = collection;
  return {
    id: collectionId,
    title,
    legalText: deal
      ? `Desconto de ${deal.discount}% nos produtos participantes a partir de ${deal.quantity} unidades na cesta. Promoção válida enquanto durarem os estoques, não cumulativa com outras ofertas.`
      : null,
    products: page.items.map(product => toProduct(product, region, context)),
    pagination: page.pagination,
  };
}

function checkProgressToGetDiscount(
  { collectionId, cartToken }: QueryCheckProgressToGetDiscountArgs,
  { state }: Context,
): CollectionProgress | null {
  const collection = findCollection(collectionId);
  if (!collection?.deal) return null;
  const { quantity, discount } = collection.deal;
  const inCart = state.carts.get(cartToken ?? '')?.lines ?? [];
  const currentQuantity = inCart
    .filter(({ sku }) => {
      const product = findProduct(sku);
      return product && isInSelection(product, collection);
    })
    .reduce((sum, { qty }) => sum + qty, 0);
  return {
    showProgress: true,
    discountApplied: currentQuantity >= quantity,
    quantityForDiscount: quantity,
    currentQuantity,
    labelDiscount: `${discount}%`,
  };
}

const getCollectionResult = ({ collectionId }: QueryGetCollectionResultArgs): CollectionResult => ({
  result: findCollection(collectionId) !== undefined,
});

const toBanner =
  ({ origin }: Context) =>
  ({ id, title }: { id: number; title: string }): CampaignBanner => ({
    campaignId: id,
    title,
    image: `${origin}/pictures/banners/${id}.svg`,
    gaId: `campanha-${id}`,
  });

const listBanners = (_: object, context: Context) => campaigns.map(toBanner(context));

function listCategoryBanners({ categoryPageRequest }: QueryListCategoryBannersArgs, context: Context) {
  const wanted = Number(categoryPageRequest.categoryId);
  const category = categories.find(
    ({ id, children }) => id === wanted || children.some(child => child.id === wanted),
  );
  const ids = category ? [category.id, ...category.children.map(({ id }) => id)] : [];
  return campaigns
    .filter(campaign => campaign.categories.some(id => ids.includes(id)))
    .map(toBanner(context));
}

const tradeSlots = ({ name, categoryId }: QueryTradeSlotsArgs): TradeSlot[] =>
  findTradeSlots(name, categoryId);

const slug = (text: string) => normalize(text).replaceAll(' ', '-');

/** Addresses of the brand's site: /123456/some-product, /c/dor-e-febre, /colecao/701. */
function routes({ url }: QueryRoutesArgs): Route | null {
  const [first = '', second = ''] = url.replace(/^\//, '').split('/');
  const product = findProduct(first);
  if (product) return { type: 'product', sku: String(product.sku), url };
  if (first === 'colecao') return { type: 'collection', id: second, url };
  const nodes = categories.flatMap(top => [
    top,
    ...top.children,
    ...top.children.flatMap(({ children }) => children),
  ]);
  const category = nodes.find(({ label }) => slug(label) === second);
  return category && first === 'c' ? { type: 'category', id: String(category.id), url } : null;
}

export const campaignQueries = {
  listShowcase,
  searchComboById,
  listBlackFridayBanners,
  listCollectionProducts,
  checkProgressToGetDiscount,
  getCollectionResult,
  listBanners,
  listCategoryBanners,
  tradeSlots,
  routes,
};
