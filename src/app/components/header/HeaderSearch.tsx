import { addTestId } from '~/app/core/format';
import { Navigation, TAB_BAR, useClosePage } from '~/app/core/navigation';
import { commonStrings } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import {
  CenterWrapper,
  Content,
  LeftButtonWrapperSearch,
  MainContainerSearch,
  RightButtonWrapperSearch,
} from './barLayoutStyled';
import { Header } from './Header';
import { NavButton } from './NavButton';

interface HeaderSearchProps {
  showSearch?: boolean;
  /** Goes back one screen; otherwise the back button starts over at the tab bar. */
  enableBackButton?: boolean;
  onPressCart?: () => void;
}

/** A bar with back button, search box and cart. */
export function HeaderSearch({ showSearch, enableBackButton, onPressCart }: HeaderSearchProps) {
  const { newHeader } = useTheme();
  const closePage = useClosePage();
  const { backButton, newHomePage } = commonStrings.automationTestId;

  const goBack = () => {
    if (enableBackButton) closePage();
    else Navigation.resetToRoot([{ name: TAB_BAR }]);
  };
  const openCart = () => {
    Navigation.push('CartPage');
    onPressCart?.();
  };
  return (
    <MainContainerSearch>
      <Content>
        <LeftButtonWrapperSearch>
          <NavButton
            icon={newHeader.backIcon}
            accessibilityLabel={backButton}
            onTap={goBack}
            {...addTestId(backButton)}
          />
        </LeftButtonWrapperSearch>
        <CenterWrapper>{showSearch && <Header showSearch showShadowIOS isPdpSearchInput />}</CenterWrapper>
        <RightButtonWrapperSearch>
          <NavButton
            showProductQty
            icon={newHeader.cartIcon}
            accessibilityLabel={newHomePage.cartButton}
            onTap={openCart}
            {...addTestId(newHomePage.cartButton)}
          />
        </RightButtonWrapperSearch>
      </Content>
    </MainContainerSearch>
  );
}
