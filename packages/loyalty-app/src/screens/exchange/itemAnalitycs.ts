import { sanitize } from '../../core/sanitize';

/** One reward as the reports know it */
export const itemAnalitycs = (name: string, id: string, price: number) => ({
  item_category: 'produto',
  item_name: sanitize(name),
  item_id: id,
  price,
});
