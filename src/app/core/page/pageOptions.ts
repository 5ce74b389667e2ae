import type { StackNavigationOptions } from '@react-navigation/stack';

export enum AppPageNavigationType {
  Stack = 'stack',
  Overlay = 'overlay',
  Tab = 'tab',
  TabBar = 'tabBar',
}

/** An icon in the header. The ids "close", "closeOrBack", "clear" and "cart" also change what else it shows. */
export interface HeaderButton {
  id: string;
  icon?: string;
  color?: string;
  /** Gets the key under which the page is open. */
  onTap?: (pageKey: string) => void;
  leftAccessibilityLabel?: string;
  leftTestID?: string;
}

/** What the stack header reads. A `topBar` route param overrides these for one opened entry. */
export interface TopBarOptions {
  title?: { text?: string };
  onPressCart?: () => void;
  isVisible?: boolean;
  visible?: boolean;
  disableShadow?: boolean;
  hideShadowOnTop?: boolean;
  leftButtons?: HeaderButton[];
  rightButtons?: HeaderButton[];
  backButton?: { visible?: boolean; icon?: string; color?: string };
  hideBackButton?: boolean;
  isVisibleCartButton?: boolean;
  showCenterLogo?: boolean;
  hasLogo?: boolean;
  hideSearchBar?: boolean;
  statusBarWithOverlay?: boolean;
  drawBehind?: boolean;
  background?: { color?: string };
  /** The bar takes the page's own `background`, a light one, in place of the brand's. */
  backgroundIsInverted?: boolean;
  backgroundColor?: string;
  onTapTrailedEvent?: () => void;
  borderBottomWidth?: number;
  borderBottomColor?: string;
  marginTop?: number;
  marginBottom?: number;
}

/** The app header that the layout draws inside a page. */
export interface PageHeaderOptions {
  showLogo?: boolean;
  showCart?: boolean;
  showShadowIOS?: boolean;
  showCenterLogo?: boolean;
  showSearch?: boolean;
}

export interface PageOptions {
  name: string;
  navigation: AppPageNavigationType;
  /** An overlay that covers the one before and has a way back: it moves, and is swiped back, as other pages are. */
  isWholePage?: true;
  /** What it is opened with is nobody's, such as a product. Others may close when another customer logs in. */
  isPublic?: boolean;
  topBar?: TopBarOptions;
  showBottomBar?: boolean;
  header?: PageHeaderOptions;
  screenOptions?: StackNavigationOptions;
  screenProps?: Record<string, unknown>;
  deeplinkingPath?: string;
  deeplinkingParse?: Record<string, (value: string) => unknown>;
  deeplinkingAuth?: boolean;
  deeplinkingParams?: string[];
  deeplinkingRequiredParams?: string[];
}
