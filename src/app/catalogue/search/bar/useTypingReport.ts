import { useEffect, useEffectEvent, useState } from 'react';
import { Container } from '~/app/core/container';
import { SearchProvider } from '~/app/core/search';

const PAUSE = 300;

/** Reports what is typed: at once, or when typing pauses while the search is to be asked less often. */
export function useTypingReport(onReport?: (term: string) => void) {
  const [waiting, setWaiting] = useState<{ term: string }>();
  const report = useEffectEvent((term: string) => onReport?.(term));

  useEffect(() => {
    if (!waiting) return;
    const timer = setTimeout(() => report(waiting.term), PAUSE);
    return () => clearTimeout(timer);
  }, [waiting]);

  return {
    dropReport: () => setWaiting(undefined),
    reportTyping(term: string) {
      if (Container.get(SearchProvider).state.optimizerToggle) setWaiting({ term });
      else onReport?.(term);
    },
  };
}
