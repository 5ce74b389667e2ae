import { Icon, InFrontContext, type Theme, useThemeRecord } from '@zq-bc/design-system';
import { use, useEffect, useState } from 'react';
import { BarCodeScanner } from '~/app/components/bar-code-scanner';
import { headerParts } from '~/app/components/header';
import { Spinner } from '~/app/components/spinner';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { SearchProvider } from '~/app/core/search';
import { Localized } from '~/app/core/texts';
import { openScannedProduct } from '../openScannedProduct';
import { searchEvents } from '../searchEvents';
import { SearchNavbarIconStyled, SearchNavbarTouchableStyled } from './searchNavbarStyled';

/** The ways into a search without typing: a barcode and the customer's voice. */
export function SearchEntries({ isVisible }: { isVisible: boolean }) {
  const [isScannerOpen, setScannerOpen] = useState(false);
  const [isVoiceOpen, setVoiceOpen] = useState(false);
  const isVoiceOn = useContainer(SearchProvider, state => state.enableSearchVoice ?? true);
  const SearchVoice = useContainer(headerParts, parts => parts.SearchVoice);
  const hasVoice = isVoiceOn && Boolean(SearchVoice);
  const { colorNeutralDark } = useThemeRecord<Theme>();
  const { automationTestId, searchResult, searchVoice } = Localized.strings;
  const testId = addTestId(automationTestId.newHomePage.searchButton);

  useEffect(() => {
    const search = Container.get(SearchProvider);
    void search.getEnableSearchVoice();
    void search.getEnableSearchCode();
  }, []);

  // The voice search may still be loading when the customer goes elsewhere.
  const isInFront = use(InFrontContext);
  if (isVoiceOpen && !isInFront) setVoiceOpen(false);

  const scan = () => {
    setScannerOpen(true);
    searchEvents.scannerOpened();
  };
  return (
    <>
      {isVisible && (
        <SearchNavbarTouchableStyled
          isNarrow={hasVoice}
          accessibilityLabel={searchResult.searchByBarCode}
          onPress={scan}
          {...testId}
        >
          <SearchNavbarIconStyled value="icon.custom.barScannerIcon" />
        </SearchNavbarTouchableStyled>
      )}
      {isVisible && hasVoice && (
        <SearchNavbarTouchableStyled
          accessibilityLabel={searchVoice.button}
          onPress={() => setVoiceOpen(true)}
          {...testId}
        >
          {isVoiceOpen ? (
            <Spinner />
          ) : (
            <Icon symbol="zqicon-microphone" size="medium" color={colorNeutralDark} />
          )}
        </SearchNavbarTouchableStyled>
      )}
      <BarCodeScanner
        isVisible={isScannerOpen}
        onClose={() => setScannerOpen(false)}
        onScan={openScannedProduct}
      />
      {isVoiceOpen && SearchVoice && <SearchVoice onClose={() => setVoiceOpen(false)} />}
    </>
  );
}
