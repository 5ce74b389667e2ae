import type { PromotionalStamp } from './CatalogProvider';

export interface ProductSku {
  repositoryId: string;
  displayName: string;
  /** The partner's name */
  seller: string;
  partnerCode: string;
  partnerImgUrl: string;
  available: boolean;
  listPrices?: { zoltPriceGroup: number | null; zoltPriceGroupReais?: number };
  salePrices?: { zoltPriceGroup: number | null };
  /** The number of its value, by option */
  dynamicPropertyMapLong: Record<string, number>;
}

interface ProductVariantOption {
  optionId: string;
  optionName: string;
  optionValueMap: Record<string, number>;
  mapKeyPropertyAttribute: string;
}

export interface ProductDetail extends PromotionalStamp {
  id: string;
  displayName: string;
  brand: string;
  longDescription: string;
  parentCategory: { repositoryId: string };
  parentCategoryIdPath: string;
  /** "notCartProductType" is always exchanged by itself. */
  type: string | null;
  showLocations: boolean;
  showExtraInfoForRedemption: boolean;
  technicalSpecification: string | null;
  height?: number;
  width?: number;
  length?: number;
  weight?: number;
  primarySmallImageURL: string | null;
  primaryFullImageURL: string | null;
  fullImageURLs: string[];
  productVariantOptions?: ProductVariantOption[];
  childSKUs?: ProductSku[];
  /** The names of an option's values in the order in which they are shown */
  variantValuesOrder?: Record<string, string[]>;
}

export interface VariantOption {
  optionName: string;
  mapKeyPropertyAttribute: string;
  options: { id: number; value: string }[];
  /** The value that a SKU chosen beforehand has */
  selected: Record<string, number>;
}

export interface PartnerGroup {
  partnerName: string;
  partnerId: number;
  partnerImgUrl: string;
  childSkus: ProductSku[];
  variantOptions: VariantOption[];
}

const SELLER = 'zolt_seller';

const listOf = <Entry>(list: Entry[] | undefined): Entry[] => (Array.isArray(list) ? list : []);

/** The SKUs of a reward by the partner that gives them; none when the answer names no partners. */
export function groupByPartner(product: Partial<ProductDetail>, selectedSkuId = ''): PartnerGroup[] {
  const options = listOf(product.productVariantOptions);
  const skus = listOf(product.childSKUs);
  const seller = options.find(({ optionId }) => optionId === SELLER);
  const selected = skus.find(({ repositoryId }) => repositoryId === selectedSkuId);

  /** Values that the order doesn't name come first. */
  const valuesOf = ({ optionId, optionValueMap }: ProductVariantOption) => {
    const order = product.variantValuesOrder?.[optionId];
    const values = Object.entries(optionValueMap).map(([value, id]) => ({ id, value }));
    return order
      ? values.sort((one, other) => order.indexOf(one.value) - order.indexOf(other.value))
      : values;
  };

  if (!seller) return [];
  return valuesOf(seller).map(({ value, id }) => {
    const childSkus = skus.filter(sku => sku.dynamicPropertyMapLong[seller.mapKeyPropertyAttribute] === id);
    return {
      partnerName: value,
      partnerId: id,
      partnerImgUrl: childSkus[0]?.partnerImgUrl ?? '',
      childSkus,
      variantOptions: options
        .filter(option => option !== seller)
        .map(option => {
          const key = option.mapKeyPropertyAttribute;
          const held = selected?.dynamicPropertyMapLong[key];
          return {
            optionName: option.optionName,
            mapKeyPropertyAttribute: key,
            options: valuesOf(option).filter(one =>
              childSkus.some(sku => sku.dynamicPropertyMapLong[key] === one.id),
            ),
            selected: held === undefined ? {} : { [key]: held },
          };
        }),
    };
  });
}
