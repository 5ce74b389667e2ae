import { useRoute } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { getTheme, ThemeProvider } from '@zq-bc/design-system';
import { MessageFloorContext, packageService, type ScreenComponent, type ScreenInfo } from '@zq-bc/ports';
import { type ComponentType, Fragment, type ReactElement, type ReactNode, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DueMessage, FlashMessage } from '~/app/components/flash-message';
import { FootRoom } from '~/app/components/foot-room';
import { HeaderSimple } from '~/app/components/header-simple';
import { later } from '~/app/components/later';
import { LoadingView } from '~/app/components/loading';
import { ScreenBoundary } from '~/app/components/screen-boundary';
import { AppPageNavigationType, HeaderFocus, type PageComponent, PageFocus } from '~/app/core/page';
import { usePageLife } from '~/app/core/page/usePageLife';
import { DarkenedStripContext, useDarkenedStrip } from '~/app/core/StatusStrip';
import { useTheme } from '~/app/core/theme';

interface ScreenElementProps {
  name: string;
  component: ScreenComponent;
  initialParams: object;
  options: { title?: string; headerShown: boolean };
}

/** Screens read their parameters also when they were opened without any. */
const noParams = {};

/** The navigator's entries for package screens, in order. */
export function screenElements(Screen: ComponentType<ScreenElementProps>, screens: ScreenInfo[]) {
  return screens.map(screen => (
    <Screen
      key={screen.getRoute()}
      name={screen.getRoute()}
      component={screen.getComponent()}
      initialParams={noParams}
      options={{ title: screen.getTitle(), headerShown: screen.isHeaderShown() }}
    />
  ));
}

const card = { options: { navigation: AppPageNavigationType.Stack } } as PageComponent;

/** The header that a package screen may ask for is the one of the host's pages. */
export const withAppHeader: StackNavigationOptions = {
  header: props => (
    <HeaderFocus>
      <HeaderSimple {...props} headerOptions={{}} pageComponent={card} />
    </HeaderFocus>
  ),
  // Without this the screen would open like a sheet over the last one.
  presentation: 'card',
};

/** Parts of the app that package screens open, such as the login's check, read the app's texts. */
const WithTexts = later<{ children?: ReactNode }>(async () => Fragment, <LoadingView />);

function BrandTokens({ children }: { children: ReactNode }) {
  return (
    <ThemeProvider theme={getTheme(useTheme().theme)}>
      <WithTexts>{children}</WithTexts>
    </ThemeProvider>
  );
}

/** Package screens draw the design system's components in the brand's own tokens. */
export const inBrandTokens = ({ children }: { children: ReactElement }) => (
  <BrandTokens>
    <ScreenBoundary>{children}</ScreenBoundary>
  </BrandTokens>
);

/** For a screen that the host draws itself, outside the packages' navigators. It also says what comes in place of a broken one. */
export const withBrandTokens = (Screen: ScreenComponent): ScreenComponent =>
  function Branded(props: object) {
    return (
      <BrandTokens>
        <Screen {...props} />
      </BrandTokens>
    );
  };

function Messages({ pageBar }: { pageBar: number }) {
  const [dueHeight, setDueHeight] = useState(0);
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <DueMessage onHeight={setDueHeight} />
      <FlashMessage floor={Math.max(pageBar + dueHeight, bottom)} />
    </>
  );
}

/** They read the app's texts, which may come after a screen. */
const LaterMessages = later(async () => Messages);

/** The app's messages are seen here as over its own pages. */
function WithMessages({ children }: { children: ReactNode }) {
  const [bar, setBar] = useState(0);
  return (
    <>
      <MessageFloorContext value={setBar}>{children}</MessageFloorContext>
      <LaterMessages pageBar={bar} />
    </>
  );
}

function OfCustomer({ children }: { children: ReactNode }) {
  const screen = packageService('ScreenGroups')?.getScreenByRoute(useRoute().name);
  const life = usePageLife({ isStep: screen?.getDeeplinkOptions()?.flowStart !== undefined });
  return life !== undefined && <Fragment key={life}>{children}</Fragment>;
}

interface LayoutProps {
  options: StackNavigationOptions;
  children: ReactElement;
}

export const pageLayout = ({ options, children }: LayoutProps) => (
  <PageFocus>
    <FootRoom>
      <WithMessages>
        <BrandTokens>
          <ScreenBoundary needsWayBack={options.headerShown === false}>
            <OfCustomer>{children}</OfCustomer>
          </ScreenBoundary>
        </BrandTokens>
      </WithMessages>
    </FootRoom>
  </PageFocus>
);

function Shade() {
  useDarkenedStrip('packageOverlay');
  return null;
}

export const overlayLayout = ({ children }: { children: ReactElement }) => (
  <PageFocus isOverlay>
    <Shade />
    <DarkenedStripContext value>
      <WithMessages>
        <BrandTokens>
          <ScreenBoundary needsWayBack>
            <OfCustomer>{children}</OfCustomer>
          </ScreenBoundary>
        </BrandTokens>
      </WithMessages>
    </DarkenedStripContext>
  </PageFocus>
);
