type Keyed = Partial<Record<'id' | 'sku' | 'campaignId', unknown>>;

/** A key for whatever a carousel shows; the position keeps it apart from its equals. */
export function keyOfItem(item: unknown, position: number, title = ''): string {
  const { id, sku, campaignId } = (item ?? {}) as Keyed;
  return `${id ?? sku ?? campaignId ?? `${title}${position}`}-${position}`;
}
