import { LatestOnly, useRefInject } from '@zq-bc/ports';
import type { FoundProduct } from '@zq-bc-subscription/business-impl/contracts';
import { useEffect, useEffectEvent, useState } from 'react';

const WINDOW = 25;
const SHORTEST = 3;
const PAUSE = 600;

interface Result {
  products: FoundProduct[];
  suggestions: string[];
  total: number;
  /** Missing after the last one */
  nextPage?: number;
  hasFailed?: boolean;
}

/** Looks for products that can be subscribed, as soon as the customer pauses. */
export function useProductSearch(term: string) {
  const controller = useRefInject('IEditProductController');
  const [result, setResult] = useState<Result>();
  const [isSearching, setSearching] = useState(false);
  const [last] = useState(() => new LatestOnly());

  const ask = async (page: number, found: FoundProduct[]) => {
    const isLast = last.begin();
    setSearching(true);
    const searchApiVersion = 'LINX';
    const pagination = { page, window: WINDOW };
    const [answer, suggested] = await Promise.all([
      controller
        .searchProducts({ term, pagination, enableMarketplace: true, searchApiVersion })
        .catch(() => null),
      page === 0 ? controller.richSearch({ term, searchApiVersion }).catch(() => undefined) : undefined,
    ]);
    if (!isLast()) return;
    setSearching(false);
    setResult(before => ({
      products: [...found, ...(answer?.products ?? [])],
      suggestions: suggested?.autoCompleteSuggestions ?? before?.suggestions ?? [],
      total: answer?.pagination.total ?? found.length,
      nextPage: answer ? (answer.pagination.hasNextPage ? page + 1 : undefined) : page,
      hasFailed: !answer,
    }));
  };

  const begin = useEffectEvent(() => void ask(0, []));
  useEffect(() => {
    const timer = term.length < SHORTEST ? undefined : setTimeout(begin, PAUSE);
    return () => clearTimeout(timer);
  }, [term]);
  useEffect(() => () => last.forget(), [last]);

  const more = () => {
    if (result?.nextPage !== undefined && !isSearching) void ask(result.nextPage, result.products);
  };
  return { result, isSearching, more };
}
