import { useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import { SearchHistoryService } from '../history/SearchHistoryService';

/** The last searches, read anew each time that they come into view. */
export function useRecentTerms(isVisible: boolean) {
  const [terms, setTerms] = useState<string[]>([]);

  useEffect(() => {
    if (!isVisible) return;
    let current = true;
    void Container.get(SearchHistoryService)
      .listTerms()
      .then(listed => current && setTerms(listed));
    return () => {
      current = false;
    };
  }, [isVisible]);

  const deleteTerm = async (position: number) =>
    setTerms(await Container.get(SearchHistoryService).deleteTerm(position, terms[position]));
  return { terms, deleteTerm };
}
