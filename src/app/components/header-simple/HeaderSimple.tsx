import { TitleFocus } from '@zq-bc/design-system';
import { Platform } from 'react-native';
import { addTestId } from '~/app/core/format';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import {
  AppPageNavigationType,
  type HeaderButton,
  type PageComponent,
  type TopBarOptions,
} from '~/app/core/page';
import { commonStrings } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { NavButton } from '../header';
import {
  CenterWrapper,
  ClearButton,
  Content,
  LeftButtonWrapper,
  MainContainer,
  RightButtonWrapper,
  RightText,
  TitleText,
} from '../header/barLayoutStyled';
import { NavbarLogoZolt } from './NavbarLogoZolt';

interface HeaderSimpleProps {
  navigation: { goBack(): void };
  route: { key: string; params?: object };
  options: { title?: string };
  /** The page's own options. The route's `topBar` param lies over them. */
  headerOptions: TopBarOptions;
  pageComponent: PageComponent;
  onPressCart?: () => void;
}

const { headerSimple, automationTestId, general } = commonStrings;
const closeIds = ['close', 'closeOrBack'];
const labelOf = ({ id }: HeaderButton) =>
  closeIds.includes(id) ? general.close : automationTestId.backButton;

/** The bar of the pages that lie on the tab bar. */
export function HeaderSimple(props: HeaderSimpleProps) {
  const { newHeader } = useTheme();
  const { key } = props.route;
  const topBar: TopBarOptions = {
    ...props.headerOptions,
    ...(props.route.params as { topBar?: TopBarOptions } | undefined)?.topBar,
  };
  if (topBar.isVisible === false) return null;

  const { leftButtons = [], rightButtons = [] } = topBar;
  const title = props.options.title || topBar.title?.text;
  const ownColor = topBar.backgroundIsInverted && topBar.background?.color;
  const hasClose = rightButtons.some(({ id }) => closeIds.includes(id));
  const hasClear = rightButtons.some(({ id }) => id === 'clear');
  const hasCart = topBar.isVisibleCartButton || rightButtons.some(({ id }) => id === 'cart');

  const goBack = () => {
    if (props.pageComponent.options?.navigation !== AppPageNavigationType.Stack) props.navigation.goBack();
    else if (!Navigation.ref?.canGoBack()) Navigation.replace(TAB_BAR);
    else if (topBar.onTapTrailedEvent) topBar.onTapTrailedEvent();
    else Navigation.close(key);
  };
  const tap = ({ onTap }: HeaderButton) => (onTap ? onTap(key) : Navigation.popToRoot());
  const openCart = () => {
    Navigation.push('CartPage');
    props.onPressCart?.();
  };

  return (
    <MainContainer
      disableShadow={topBar.disableShadow}
      shadow={Platform.OS === 'android'}
      style={ownColor ? { backgroundColor: ownColor } : undefined}
    >
      <Content>
        {!topBar.hideBackButton && (
          <LeftButtonWrapper>
            {!hasClose && leftButtons.length === 0 && (
              <NavButton
                icon={newHeader.backIcon}
                accessibilityLabel={automationTestId.backButton}
                onTap={goBack}
                {...addTestId(automationTestId.backButton)}
              />
            )}
            {leftButtons.map(button => (
              <NavButton
                key={button.id}
                icon={button.icon ?? newHeader.backIcon}
                color={button.color}
                accessibilityLabel={button.leftAccessibilityLabel ?? labelOf(button)}
                testID={button.leftTestID}
                onTap={() => tap(button)}
              />
            ))}
          </LeftButtonWrapper>
        )}
        <CenterWrapper centerLogo={topBar.showCenterLogo} hideBackButton={topBar.hideBackButton}>
          {topBar.showCenterLogo ? (
            <NavbarLogoZolt />
          ) : (
            title && (
              <TitleFocus isWeak>
                <TitleText role="heading">{title}</TitleText>
              </TitleFocus>
            )
          )}
        </CenterWrapper>
        <RightButtonWrapper>
          {hasCart && !hasClear && (
            <NavButton
              showProductQty
              icon={newHeader.cartIcon}
              accessibilityLabel={automationTestId.newHomePage.cartButton}
              onTap={openCart}
              {...addTestId(automationTestId.newHomePage.cartButton)}
            />
          )}
          {hasClear && (
            <ClearButton onPress={Navigation.popToRoot}>
              <RightText>{headerSimple.clear}</RightText>
            </ClearButton>
          )}
          {rightButtons.map(
            button =>
              button.id !== 'cart' &&
              button.icon && (
                <NavButton
                  key={button.id}
                  icon={button.icon}
                  color={button.color}
                  accessibilityLabel={labelOf(button)}
                  onTap={() => tap(button)}
                />
              ),
          )}
        </RightButtonWrapper>
      </Content>
    </MainContainer>
  );
}
