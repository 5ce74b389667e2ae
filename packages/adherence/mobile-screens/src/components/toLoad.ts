import type { Load } from '@zq-bc/ports';

interface Told {
  loading: boolean;
  errorMessage: string;
}

/** How far a controller is with a list, for `Loaded`. The screen's notice says why it failed. */
export function toLoad<Item>(
  items: readonly Item[],
  { loading, errorMessage }: Told,
  retry: () => void,
): Load<readonly Item[]> {
  const isKnown = items.length > 0 || !(loading || errorMessage);
  return { data: isKnown ? items : undefined, error: errorMessage ? '' : undefined, loading, retry };
}
