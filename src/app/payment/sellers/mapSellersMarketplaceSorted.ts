import { sellerIsZQ } from '~/app/core/address';

interface Sold {
  seller: { id: string; name: string; zqLog: boolean };
}

export interface SellerGroup<Item> {
  id: string;
  name: string;
  /** The group's own logistics deliver for the seller. */
  zqLog: boolean;
  products: Item[];
}

const byId = (one: { id: string }, other: { id: string }) =>
  Number(one.id > other.id) - Number(one.id < other.id);

/** One group for each seller's name: the own stores as they come, then the others by their ids. */
export function mapSellersMarketplaceSorted<Item extends Sold>(items: readonly Item[]): SellerGroup<Item>[] {
  const groups = new Map<string, SellerGroup<Item>>();
  for (const item of items) {
    const { id, name, zqLog } = item.seller;
    const group = groups.get(name) ?? { id, name, zqLog, products: [] };
    group.products.push(item);
    groups.set(name, group);
  }
  const all = [...groups.values()];
  const own = all.filter(({ id }) => sellerIsZQ(id));
  const others = all.filter(({ id }) => !sellerIsZQ(id));
  return [...own, ...others.sort(byId)];
}
