import type { PartnerGroup, ProductSku, VariantOption } from '../../../providers/groupByPartner';
import { pointsOf } from '../../../providers/VoucherProvider';

/** The number of the chosen value, as a text, by the option's key */
export type Selection = Readonly<Record<string, string>>;

/** The SKU for what is chosen: an empty record while the choice isn't complete, nothing when no SKU fits it. */
type SelectedSku = ProductSku | Partial<Record<keyof ProductSku, never>> | undefined;

export const isChosen = (sku: SelectedSku): sku is ProductSku => sku?.repositoryId !== undefined;

/** Whether it can be had. One without a price can't, or it would be exchanged for nothing. */
export const isSkuAvailable = (sku: ProductSku): boolean => sku.available && pointsOf(sku) > 0;

const agrees = ({ dynamicPropertyMapLong }: ProductSku, chosen: [key: string, id: string][]) =>
  chosen.every(([key, id]) => String(dynamicPropertyMapLong[key]) === id);

export function getSkuSelected(partner: PartnerGroup | undefined, selection: Selection): SelectedSku {
  if (!partner) return {};
  const { childSkus, variantOptions } = partner;
  if (variantOptions.length === 0) return childSkus[0] ?? {};
  const chosen = Object.entries(selection);
  return chosen.length === variantOptions.length ? childSkus.find(sku => agrees(sku, chosen)) : {};
}

/** The least that the partner takes for it; nothing when the partner has none left. */
export function lowestPrice({ childSkus }: PartnerGroup): number | undefined {
  const prices = childSkus.filter(isSkuAvailable).map(pointsOf);
  return prices.length > 0 ? Math.min(...prices) : undefined;
}

/** The partner who takes the fewest points; the earlier one of two. When all are sold out, the preferred one counts. */
export function getCheapestSku(
  partners: readonly PartnerGroup[],
  preferred?: { label: string },
): PartnerGroup | undefined {
  const priceOf = (partner: PartnerGroup) => lowestPrice(partner) ?? Number.POSITIVE_INFINITY;
  const cheapest = Math.min(...partners.map(priceOf));
  if (Number.isFinite(cheapest)) return partners.find(partner => priceOf(partner) === cheapest);
  return partners.find(
    ({ childSkus, partnerName }) => childSkus.length > 0 && (!preferred || partnerName === preferred.label),
  );
}

/** The options that are left, as far as the partner has them with what is chosen beside the option that was changed last */
export function getVariantOptions(
  { childSkus, variantOptions }: PartnerGroup,
  selection: Selection,
  changedKey: string,
): VariantOption[] {
  const others = Object.entries(selection).filter(([key]) => key !== changedKey);
  const matching = childSkus.filter(sku => agrees(sku, others));
  return variantOptions.map(option => ({
    ...option,
    options: option.options.filter(({ id }) =>
      matching.some(sku => sku.dynamicPropertyMapLong[option.mapKeyPropertyAttribute] === id),
    ),
  }));
}

/** "Cor: azul, Tamanho: M" */
export const setVariantValuesText = (selection: Selection, shown: readonly VariantOption[]): string =>
  Object.entries(selection)
    .flatMap(([key, chosen]) => {
      const option = shown.find(({ mapKeyPropertyAttribute }) => mapKeyPropertyAttribute === key);
      if (!option) return [];
      const value = option.options.find(({ id }) => String(id) === chosen)?.value ?? '';
      return `${option.optionName}: ${value}`;
    })
    .join(', ');

/** What to begin with at a partner: what is wanted, if they still have it so, else nothing. */
export function beginSelection(partner: PartnerGroup | undefined, wanted?: Selection): Selection {
  const preset = partner?.variantOptions.flatMap(({ selected }) =>
    Object.entries(selected).map(([key, id]) => [key, String(id)]),
  );
  const selection: Selection = wanted ?? Object.fromEntries(preset ?? []);
  const sku = getSkuSelected(partner, selection);
  return isChosen(sku) && isSkuAvailable(sku) ? selection : {};
}
