import { lazy, Suspense, useState } from 'react';
import { headerParts, type SearchHistoryOverlayProps } from '~/app/components/header';
import { SearchNavbar } from './bar/SearchNavbar';

// Most visits to a main screen end without a search.
const LazyOverlay = lazy(() =>
  import('./suggestions/SearchHistoryOverlay').then(module => ({ default: module.SearchHistoryOverlay })),
);

const LazyVoice = lazy(() => import('./voice/SearchVoice').then(module => ({ default: module.SearchVoice })));

const SearchVoice = (props: { onClose: () => void }) => (
  <Suspense>
    <LazyVoice {...props} />
  </Suspense>
);

function SearchHistoryOverlay(props: SearchHistoryOverlayProps) {
  const [wasShown, setWasShown] = useState(false);
  if (props.visible && !wasShown) setWasShown(true);
  return (
    wasShown && (
      <Suspense>
        <LazyOverlay {...props} />
      </Suspense>
    )
  );
}

/** The app header searches with the catalogue's search bar. */
export function lendSearchToHeader(): void {
  headerParts.setState({ SearchNavbar, SearchHistoryOverlay, SearchVoice });
}
