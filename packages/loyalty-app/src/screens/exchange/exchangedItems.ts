import type { Order, OrderItem } from '../../providers/OrderProvider';

/** What the programme has given, a line for each reward: it lists every piece by itself, if any. */
export function exchangedItems({ Items = [] }: Partial<Order>) {
  const lines = new Map<string, { item: OrderItem; quantity: number; amount: number }>();
  for (const item of Items) {
    const key = JSON.stringify([item.SkuId, item.Phone]);
    const line = lines.get(key) ?? { item, quantity: 0, amount: 0 };
    line.quantity += 1;
    line.amount += item.CurrencyAmount;
    lines.set(key, line);
  }
  return [...lines.values()];
}
