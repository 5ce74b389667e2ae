import { KeyboardArea } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Platform, Pressable, View } from 'react-native';
import { BarCodeScanner } from '~/app/components/bar-code-scanner';
import { type SearchHistoryOverlayProps as HeaderOverlayProps, keepFocus } from '~/app/components/header';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { openScannedProduct } from '../openScannedProduct';
import { searchEvents } from '../searchEvents';
import { chooseTerm } from './chooseTerm';
import type { ReminderProduct } from './ProductSuggestion';
import { SearchResult } from './SearchResult';
import { SuggestionSource } from './SuggestionSource';
import { useRecentTerms } from './useRecentTerms';
import { useSponsoredSuggestions } from './useSponsoredSuggestions';

export interface SearchHistoryOverlayProps extends Omit<HeaderOverlayProps, 'staticPosition'> {
  /** Fills its parent's own area instead of lying over the page. */
  staticPosition?: boolean;
  placedAtHome?: boolean;
  /** The search picks a product for a medication reminder. */
  onTapGoToReminder?: (product: ReminderProduct) => void;
}

/** Lies under the search bar while a customer types: recent searches first, then suggestions. */
export function SearchHistoryOverlay(props: SearchHistoryOverlayProps) {
  const { visible, searchTerm, onTapTerm, onClose, screenName, staticPosition = false } = props;
  const [isScannerOpen, setScannerOpen] = useState(false);
  const [source] = useState(() => new SuggestionSource());
  const suggestions = useContainer(source, state => state);
  const recent = useRecentTerms(visible);
  const sponsored = useSponsoredSuggestions(visible);

  useEffect(() => {
    if (visible) source.setTerm(searchTerm);
    return () => source.cancel();
  }, [source, visible, searchTerm]);
  useEffect(() => () => source.stop(), [source]);

  const openScanner = () => {
    searchEvents.scannerChosen(screenName);
    setScannerOpen(true);
  };
  const scan = (ean: number) => {
    searchEvents.codeRead(ean);
    openScannedProduct(ean);
  };

  return (
    <>
      {visible && (
        <Panel isStatic={staticPosition} {...keepFocus}>
          <KeyboardArea>
            <SearchResult
              {...suggestions}
              term={searchTerm}
              recentTerms={recent.terms}
              sponsoredProducts={sponsored}
              placedAtHome={props.placedAtHome}
              onTapGoToReminder={props.onTapGoToReminder}
              onDeleteTerm={recent.deleteTerm}
              onTapTerm={(term, origin) => chooseTerm(term, origin, onTapTerm)}
              onTapBarCode={openScanner}
              onClose={onClose}
            />
          </KeyboardArea>
          {isBrowser && (
            <WayOut
              role="button"
              accessibilityLabel={Localized.strings.searchResult.closeSuggestions}
              onFocus={onClose}
            />
          )}
        </Panel>
      )}
      {/* An iPhone takes the focus from the search when the scanner opens, and the suggestions go. */}
      <BarCodeScanner
        isVisible={isScannerOpen}
        onClose={() => {
          setScannerOpen(false);
          onClose();
        }}
        onScan={scan}
      />
    </>
  );
}

const isBrowser = Platform.OS === 'web';

/** Where the Tab key leads after the last suggestion: what they cover comes next. */
const WayOut = styled(Pressable)({ height: 1 });

const Panel = styled(View)<{ isStatic: boolean }>((theme, { isStatic }) => ({
  ...(isStatic ? { flex: 1 } : { position: 'absolute', inset: 0, zIndex: 20 }),
  backgroundColor: theme.color.white,
}));
