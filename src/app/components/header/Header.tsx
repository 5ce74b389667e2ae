import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, Platform, View } from 'react-native';
import { GlobalAddressProvider } from '~/app/core/address';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { componentEvents } from '../componentEvents';
import { headerParts } from './HeaderParts';
import {
  ButtonRight,
  HeaderContainer,
  LogoContainer,
  NavbarLogoStyled,
  SubHeaderContainer,
} from './headerStyled';
import { closeOnLeave, coverFor, keepFocus } from './keepFocus';
import { NavButton } from './NavButton';
import { useCloseOnBack } from './useCloseOnBack';

export interface HeaderProps {
  placedAtHome?: boolean;
  showLogo?: boolean;
  showCenterLogo?: boolean;
  showSearch?: boolean;
  showCart?: boolean;
  showShadowIOS?: boolean;
  /** Names the place of the cart button in the cart-click event; without it there is no event. */
  originClick?: string;
  /** The product page's search: no overlay, and the results take the page's place. */
  isPdpSearchInput?: boolean;
  /** Hears whether the search covers the page. */
  onCover?: (isCovered: boolean) => void;
}

const isIOS = Platform.OS === 'ios';

function TopBar({ showLogo, showCenterLogo, showCart, showShadowIOS, originClick }: HeaderProps) {
  const { newHeader } = useTheme();
  const { cartButton } = Localized.strings.automationTestId.newHomePage;

  const openCart = () => {
    if (originClick) componentEvents.cartOpened(originClick);
    Navigation.push('CartPage');
  };
  return (
    <HeaderContainer showShadowIOS={showShadowIOS}>
      {showLogo && (
        <LogoContainer isCentralized={showCenterLogo}>
          <NavbarLogoStyled value="icon.custom.logo" />
        </LogoContainer>
      )}
      {showCart && (
        <ButtonRight>
          <NavButton
            showProductQty
            icon={newHeader.cartIcon}
            accessibilityLabel={cartButton}
            onTap={openCart}
            {...addTestId(cartButton)}
          />
        </ButtonRight>
      )}
    </HeaderContainer>
  );
}

/** The top bar of the main screens, with the search that covers them while it is used. */
export function Header(props: HeaderProps) {
  const { showSearch, isPdpSearchInput = false } = props;
  const { SearchNavbar, SearchHistoryOverlay, GlobalAddress } = useContainer(headerParts, parts => parts);
  const [isOpen, setIsOpen] = useState(false);
  const [searchTerm, setSearchTerm] = useState('');
  const [scannerClosed, setScannerClosed] = useState(false);
  /** Each search leaves an empty bar behind, also when its term was chosen and not typed. */
  const [searches, setSearches] = useState(0);

  const tellCover = useEffectEvent((isCovered: boolean) => props.onCover?.(isCovered));
  useEffect(() => tellCover(isOpen), [isOpen]);

  const close = () => setIsOpen(false);
  const cancel = () => {
    setIsOpen(false);
    setSearchTerm('');
  };
  const search = (term: string) => {
    if (!term) return;
    cancel();
    setSearches(searches + 1);
    Keyboard.dismiss();
    if (isPdpSearchInput) Navigation.replace('SearchResultsPage', { term });
    else Navigation.push('SearchResultsPage', { term });
  };
  useCloseOnBack(isOpen, () => {
    // A box that kept the focus would not open again.
    Keyboard.dismiss();
    close();
  });
  const isAddressEnabled = useContainer(GlobalAddressProvider, state => state.isGlobalAddressEnabled);
  const leaving = closeOnLeave(close);
  const covered = isOpen ? coverFor(close) : {};
  useEffect(() => {
    if (scannerClosed && !isOpen) setScannerClosed(false);
  }, [scannerClosed, isOpen]);

  return (
    <>
      {!isOpen && (props.showLogo || props.showCart) && <TopBar {...props} />}
      {showSearch && (
        <SubHeaderContainer fullScreen={isOpen} flat={isPdpSearchInput} {...leaving.area}>
          {SearchNavbar && (
            <SearchNavbar
              key={searches}
              hasBarCode
              isFloatingHeader
              showTrailingButton
              clearOnSubmit
              showCancelButton={isIOS}
              showBackButton={!isIOS}
              placeholder={isPdpSearchInput ? '' : Localized.strings.buy.search}
              modalBarcodeClosed={scannerClosed}
              isPdpSearchInput={isPdpSearchInput}
              onFocus={() => setIsOpen(!isPdpSearchInput)}
              {...leaving.field}
              onCancel={cancel}
              onValueChange={setSearchTerm}
              onSubmitEditing={search}
            />
          )}
          {SearchHistoryOverlay && !isPdpSearchInput && (
            <View style={isOpen && { flex: 1 }} {...keepFocus}>
              <SearchHistoryOverlay
                staticPosition
                searchTerm={searchTerm}
                visible={isOpen}
                screenName={ANALYTICS_STRINGS.HOME.SCREEN_NAME}
                placedAtHome={props.placedAtHome}
                onTapTerm={search}
                onClose={() => {
                  cancel();
                  setScannerClosed(true);
                }}
              />
            </View>
          )}
          {GlobalAddress && isAddressEnabled && !isPdpSearchInput && covered && (
            <View {...covered}>
              <GlobalAddress />
            </View>
          )}
        </SubHeaderContainer>
      )}
    </>
  );
}
