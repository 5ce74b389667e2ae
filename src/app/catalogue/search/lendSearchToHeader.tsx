import { useState } from 'react';
import { headerParts, type SearchHistoryOverlayProps } from '~/app/components/header';
import { later } from '~/app/components/later';
import { LoadingView } from '~/app/components/loading';
import { SearchNavbar } from './bar/SearchNavbar';

// Most visits to a main screen end without a search.
const Overlay = later<SearchHistoryOverlayProps>(
  () => import('./suggestions/SearchHistoryOverlay').then(module => module.SearchHistoryOverlay),
  ({ visible }) => visible && <LoadingView />,
);
const SearchVoice = later(() => import('./voice/SearchVoice').then(module => module.SearchVoice));

function SearchHistoryOverlay(props: SearchHistoryOverlayProps) {
  const [wasShown, setWasShown] = useState(false);
  if (props.visible && !wasShown) setWasShown(true);
  return wasShown && <Overlay {...props} />;
}

/** The app header searches with the catalogue's search bar. */
export function lendSearchToHeader(): void {
  headerParts.setState({ SearchNavbar, SearchHistoryOverlay, SearchVoice });
}
