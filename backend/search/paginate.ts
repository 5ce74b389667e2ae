import type { Pagination, PaginationInput } from '../schema.generated.ts';

const WINDOW = 20;

export function paginate<T>(
  items: T[],
  wanted: PaginationInput | null | undefined,
): { items: T[]; pagination: Pagination } {
  const { page, window } = wanted ?? { page: 0, window: WINDOW };
  const end = (page + 1) * window;
  return {
    items: items.slice(page * window, end),
    pagination: {
      page,
      window,
      total: items.length,
      totalPages: Math.ceil(items.length / window),
      hasNextPage: end < items.length,
    },
  };
}
