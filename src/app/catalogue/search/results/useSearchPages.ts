import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { RequestFailure } from '~/app/core/graphql';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { ProductPages } from '../../product-list';
import { loadResults, type SearchInput, type SearchResult } from './loadResults';

export interface PaginationCount {
  hasErrors: boolean;
  loading: boolean;
  hasData: boolean;
  pagination?: SearchResult['pagination'];
}

export interface SearchReports {
  /** Receives all products so far each time that a page has arrived. */
  onSuccess: (result: SearchResult) => void;
  onError?: (error: RequestFailure) => void;
  /** How far the search is, from its first outcome on. */
  setPaginationCount: (count: PaginationCount) => void;
}

/** Searches anew whenever the input or the number of searches changes, page by page, and tells how it went. */
export function useSearchPages(input: SearchInput, reports: SearchReports, searches = 0) {
  const [pages] = useState(() => new ProductPages<SearchResult>());
  const [failure, setFailure] = useState<RequestFailure>();
  const { products, first, last, loading, error, isLoadingMore } = useContainer(pages, state => state);
  useRetryOnReturn(error && pages.retry);
  const result = first && last && { ...first, products: [...products], pagination: last.pagination };

  const fail = useEffectEvent((cause: RequestFailure) => {
    setFailure(cause);
    reports.onError?.(cause);
  });
  const question = JSON.stringify(input);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same term again is another search
  useEffect(() => {
    const asked: SearchInput = JSON.parse(question);
    void pages.start(page => loadResults(asked, page, cause => page === 0 && fail(cause)));
  }, [pages, question, searches]);
  useEffect(() => pages.stop, [pages]);

  const wasAnswered = useRef(false);
  const reportCount = useEffectEvent((isLoading: boolean, pagination?: SearchResult['pagination']) => {
    wasAnswered.current ||= !loading;
    if (!wasAnswered.current) return;
    reports.setPaginationCount({
      hasErrors: error,
      loading: isLoading,
      hasData: products.length > 0,
      pagination,
    });
  });
  useEffect(() => reportCount(loading || isLoadingMore, last?.pagination), [loading, isLoadingMore, last]);
  const reportResult = useEffectEvent(() => result && reports.onSuccess(result));
  useEffect(() => {
    if (last) reportResult();
  }, [last]);

  return { pages, result, loading, failure: error ? failure : undefined };
}
