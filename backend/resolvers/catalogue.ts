import { chance } from '../data/chance.ts';
import { type Opinion, opinionsOf } from '../data/opinions.ts';
import { type CatalogueProduct, categories, findProduct, products } from '../data/products.ts';
import { findSeller } from '../data/sellers.ts';
import type {
  Category,
  ComboProducts,
  Product,
  ProductOpinion,
  ProductOpinions,
  QueryGetProductsBySkuArgs,
  QueryLastProductOpinionArgs,
  QueryListComboProductsWithPaginationArgs,
  QueryProductArgs,
  QueryProductOpinionsArgs,
  QueryRelatedProductsArgs,
  QuerySellerDetailArgs,
  QueryVerifyZoltTagProductArgs,
  RelatedProducts,
  SellerDetail,
} from '../schema.generated.ts';
import { paginate } from '../search/paginate.ts';
import type { Context } from './Context.ts';
import { programmeDetails } from './programmes.ts';
import { regionOf } from './regionOf.ts';
import { toProduct } from './toProduct.ts';

function product(
  { sku, skuString, ean, branchIdBranchStockId }: QueryProductArgs,
  context: Context,
): Product | null {
  const wanted = Number(ean);
  const found = ean ? products.find(other => Number(other.ean) === wanted) : findProduct(skuString ?? sku);
  if (!found) return null;
  const region = regionOf(branchIdBranchStockId, context);
  return { ...toProduct(found, region, context), ...programmeDetails(found, region, context) };
}

function getProductsBySku({ skus }: QueryGetProductsBySkuArgs, context: Context): Product[] {
  return skus
    .flatMap(sku => findProduct(sku) ?? [])
    .map(found => toProduct(found, regionOf(null, context), context));
}

function listComboProductsWithPagination(
  { skus, pagination: wanted }: QueryListComboProductsWithPaginationArgs,
  context: Context,
): ComboProducts {
  const { items, pagination } = paginate(skus, wanted);
  const { page, window, total } = pagination;
  return {
    products: getProductsBySku({ skus: items }, context),
    pagination: { page, window, totalPages: Math.ceil(total / window) },
  };
}

function relatedProducts(
  { skuString, branchIdBranchStockId }: QueryRelatedProductsArgs,
  context: Context,
): RelatedProducts {
  const shown = findProduct(skuString);
  if (!shown) return { relatedSections: [] };
  const region = regionOf(branchIdBranchStockId, context);
  const [, section, group] = shown.path;
  const list = (test: (product: CatalogueProduct) => boolean) =>
    products
      .filter(other => other !== shown && other.stocked === 'everywhere' && test(other))
      .slice(0, 10)
      .map(other => ({
        ...toProduct(other, region, context),
        trackingUrl: `${context.origin}/clicks/${shown.sku}/${other.sku}`,
      }));
  return {
    relatedSections: [
      { title: 'Produtos similares', products: list(({ path }) => path[2] === group) },
      {
        title: 'Quem comprou também levou',
        products: list(({ path }) => path[1] === section && path[2] !== group),
      },
    ].filter(({ products: found }) => found.length > 0),
  };
}

const sellerDetail = ({ sellerId }: QuerySellerDetailArgs): SellerDetail | null =>
  findSeller(sellerId) ?? null;

function toOpinion({ age, ...opinion }: Opinion): ProductOpinion {
  const date = new Date(Date.now() - age * 86_400_000);
  return { ...opinion, createdAt: date.toLocaleDateString('pt-BR', { timeZone: 'America/Sao_Paulo' }) };
}

function productOpinions({ skuString, tab, pagination }: QueryProductOpinionsArgs): ProductOpinions {
  const wanted = opinionsOf(Number(skuString)).filter(
    ({ rate }) => (tab !== 'best' || rate > 3) && (tab !== 'worst' || rate < 4),
  );
  const page = paginate(wanted, pagination);
  return { opinions: page.items.map(toOpinion), pagination: page.pagination };
}

function lastProductOpinion({ skuString }: QueryLastProductOpinionArgs): ProductOpinion | null {
  const [newest] = opinionsOf(Number(skuString));
  return newest ? toOpinion(newest) : null;
}

/** The app turns these two into its own pages. */
const specialCategories: Category[] = [
  {
    id: 999_999,
    label: 'Minha Farmácia',
    newIcon: 'zqicon-heart-filled',
    newColor: 'blue',
    subcategories: [],
  },
  { id: 999_998, label: 'Manipulados', newIcon: 'zqicon-flower', newColor: 'green', subcategories: [] },
];

function listCategory(): Category[] {
  return [
    ...specialCategories.slice(0, 1),
    ...categories.map(({ id, label, icon, color, children }) => ({
      id,
      label,
      newIcon: `zqicon-${icon}`,
      newColor: color,
      subcategories: children.map(section => ({
        id: section.id,
        label: section.label,
        subsubcategories: section.children.map(group => ({ id: group.id, label: group.label })),
      })),
    })),
    ...specialCategories.slice(1),
  ];
}

/** Those that earn more loyalty points. */
const verifyZoltTagProduct = ({ skus }: QueryVerifyZoltTagProductArgs): number[] =>
  skus.map(Number).filter(sku => chance(sku, 'points') < 0.15);

export const catalogueQueries = {
  product,
  getProductsBySku,
  listComboProducts: getProductsBySku,
  listComboProductsWithPagination,
  relatedProducts,
  sellerDetail,
  productOpinions,
  lastProductOpinion,
  listCategory,
  verifyZoltTagProduct,
};

// Clicks are only counted, and here nobody counts them.
export const catalogueMutations = {
  productClickTracking: () => true,
  relatedProductClick: () => true,
};
