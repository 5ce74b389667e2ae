import {
  createStackNavigator,
  type StackCardStyleInterpolator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { isMotionReduced } from '@zq-bc/design-system';
import type { ComponentProps, ReactElement } from 'react';
import { FootRoom } from '~/app/components/foot-room';
import { HeaderSimple } from '~/app/components/header-simple';
import { Navigation } from '~/app/core/navigation';
import { AppPageNavigationType, HeaderFocus, isSheet, type PageEntry, PageFocus } from '~/app/core/page';
import { withGuard } from '~/app/core/page/withGuard';
import { NavigationLayout } from './layout/NavigationLayout';
import { pagesOfKind } from './registry';

export const Stack = createStackNavigator();

const overlayInterpolator: StackCardStyleInterpolator = ({ current: { progress } }) => ({
  cardStyle: {
    opacity: progress.interpolate({ inputRange: [0, 0.5, 0.9, 1], outputRange: [0, 0.25, 0.7, 1] }),
  },
  overlayStyle: {
    opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.5], extrapolate: 'clamp' }),
  },
});

const overlayOptions: StackNavigationOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  animation: 'default',
  cardStyle: { flex: 1, backgroundColor: 'transparent' },
  cardOverlayEnabled: true,
  cardStyleInterpolator: overlayInterpolator,
};

const cardOptions = ({ component, options: { topBar = {} } }: PageEntry): StackNavigationOptions => ({
  title: topBar.title?.text,
  header: props => (
    <HeaderFocus>
      <HeaderSimple
        {...props}
        headerOptions={topBar}
        onPressCart={topBar.onPressCart}
        pageComponent={component}
      />
    </HeaderFocus>
  ),
  presentation: 'card',
});

/** Slides and is swiped back as the others are. */
const ownBarOptions: StackNavigationOptions = { headerShown: false, presentation: 'card' };

/** A page that comes back is told to start at its top. */
const scrollToTop: ComponentProps<typeof Stack.Screen>['listeners'] = ({ navigation }) => ({
  focus: () => {
    if (Navigation.ref?.isReady()) navigation.setParams({ scrollDirection: 0, isScrollOnTop: true });
  },
});

interface LayoutProps {
  options: StackNavigationOptions;
  children: ReactElement;
}

export const pageLayout = ({ options, children }: LayoutProps) => (
  <PageFocus isOverlay={options.presentation === overlayOptions.presentation}>
    {options.presentation === 'card' ? <FootRoom>{children}</FootRoom> : children}
  </PageFocus>
);

function screenOf(entry: PageEntry, defaults: StackNavigationOptions) {
  const { component, options, navigateFunction } = entry;
  const { name, navigation, showBottomBar, header, screenOptions, screenProps } = options;
  return (
    <Stack.Screen
      key={name}
      name={name}
      component={NavigationLayout(withGuard(component, navigateFunction), showBottomBar, header)}
      options={() => ({ ...defaults, ...screenOptions, ...(isMotionReduced() && { animation: 'none' }) })}
      listeners={navigation === AppPageNavigationType.Stack ? scrollToTop : undefined}
      {...screenProps}
    />
  );
}

/** The root stack's screens for every host page, cards first. Made once, or open pages would start anew. */
export function createHostScreens() {
  const cards = pagesOfKind(AppPageNavigationType.Stack).map(entry => screenOf(entry, cardOptions(entry)));
  const overlays = pagesOfKind(AppPageNavigationType.Overlay).map(entry =>
    screenOf(entry, isSheet(entry.options) ? overlayOptions : ownBarOptions),
  );
  return [...cards, ...overlays];
}
