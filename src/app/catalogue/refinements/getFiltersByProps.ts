import type { Filter } from '~/app/data/graphql/operations.generated';

/**
 * The filters that a link names as "marca:12,marca:15,preco:1". Ids that are numbers come first, from the smallest on;
 * the others keep their order.
 */
export function getFiltersByProps(facets?: string | null): Filter[] {
  const values: Record<string, Filter['values']> = Object.create(null);
  for (const facet of facets ? facets.split(',') : []) {
    const [filterId = '', id = ''] = facet.split(':');
    values[filterId] ??= [];
    values[filterId].push({ id, label: '', count: 0, applied: true });
  }
  return Object.entries(values).map(([id, chosen]) => ({
    id,
    label: '',
    values: chosen,
  }));
}
