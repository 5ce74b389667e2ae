import { useTitleToCome } from '@zq-bc/design-system';
import { MessageFloorContext, PageGroundContext, usePageGround } from '@zq-bc/ports';
import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DueMessage, FlashMessage } from '~/app/components/flash-message';
import { Header } from '~/app/components/header';
import { LoadingView } from '~/app/components/loading';
import { ScreenBoundary } from '~/app/components/screen-boundary';
import { Navigation } from '~/app/core/navigation';
import { hasOwnBar, isSheet, type PageComponent, type PageHeaderOptions } from '~/app/core/page';
import { usePageLife } from '~/app/core/page/usePageLife';
import { useDarkenedStrip } from '~/app/core/StatusStrip';
import { styled } from '~/app/core/theme';
import { FakeBottomBar } from '../FakeBottomBar';

interface ScreenProps {
  route: { key: string; name: string; params?: object };
  navigation: {
    addListener(event: 'focus' | 'blur', listener: () => void): () => void;
    addListener(
      event: 'transitionStart' | 'transitionEnd',
      listener: (event: { data?: { closing: boolean } }) => void,
    ): () => void;
    getState(): { type: string };
  };
}

interface LayoutProps {
  page: PageComponent;
  showBottomBar?: boolean;
  header?: PageHeaderOptions;
  screen: ScreenProps;
}

/**
 * A page waits for its opening to end, so that its first drawing doesn't disturb the movement, and gets ready meanwhile. A sheet
 * brings a movement of its own.
 */
function useHasOpened(page: PageComponent, { navigation, route }: ScreenProps): boolean {
  const isMoved = navigation.getState().type === 'stack' && !(page.options && isSheet(page.options));
  const [hasOpened, setHasOpened] = useState(!isMoved);
  const prepare = useEffectEvent(() => {
    if (!hasOpened) page.prepare?.(route.params);
  });
  useEffect(() => {
    const stops = [
      navigation.addListener('transitionStart', ({ data }) => {
        // Code that loads at once would hold the movement up.
        if (!data?.closing) setTimeout(() => prepare());
      }),
      navigation.addListener('transitionEnd', () => setHasOpened(true)),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);
  return hasOpened;
}

function Opening() {
  useTitleToCome();
  return <LoadingView />;
}

/** What lies over another page reaches down to the phone's own buttons. Below a tab's page stands the tab bar. */
const isOfTab = (navigation: ScreenProps['navigation']) => navigation.getState().type !== 'stack';

/** How far above the page's bottom edge messages lie by themselves, and the bars there that none of them covers. */
function useMessagePlace({ navigation }: ScreenProps, showBottomBar: boolean | undefined, bars: number) {
  const { bottom } = useSafeAreaInsets();
  if (showBottomBar) {
    const offset = Platform.OS === 'ios' && bottom > 0 ? 100 : 60;
    return { defaultOffsetHeight: offset, floor: bars && offset + bars };
  }
  return { floor: Math.max(bars, isOfTab(navigation) ? 0 : bottom) };
}

function Layout({ page: Page, showBottomBar, header, screen }: LayoutProps) {
  const { navigation, route } = screen;
  const { key, name } = route;
  const messages = useRef<ComponentRef<typeof FlashMessage>>(null);
  const hasOpened = useHasOpened(Page, screen);
  const life = usePageLife({ isPublic: Page.options?.isPublic || isOfTab(navigation) });
  useDarkenedStrip(Page.options?.topBar?.statusBarWithOverlay === true && 'overlay');
  const [pageBar, setPageBar] = useState(0);
  const [dueHeight, setDueHeight] = useState(0);
  const [ground, setGround] = useState<string>();
  // The bars at a page's foot are white.
  usePageGround(showBottomBar || pageBar > 0 ? undefined : ground);
  const place = useMessagePlace(screen, showBottomBar, pageBar + dueHeight);

  useEffect(() => {
    const stops = [
      navigation.addListener('focus', () => {
        messages.current?.registerStateChange();
        Navigation.dispatchAppear(name, key);
      }),
      navigation.addListener('blur', () => Navigation.dispatchDisappear(name, key)),
    ];
    return () => {
      for (const stop of stops) stop();
      Navigation.dispatchClosed(name, key);
    };
  }, [navigation, name, key]);

  return (
    <Frame>
      {!hasOpened && <Opening />}
      {hasOpened && !showBottomBar && header && <Header {...header} />}
      {hasOpened && (
        <MessageFloorContext value={setPageBar}>
          <PageGroundContext value={setGround}>
            <ScreenBoundary needsWayBack={Page.options && hasOwnBar(Page.options)}>
              {life !== undefined && <Page key={life} {...screen} />}
            </ScreenBoundary>
          </PageGroundContext>
        </MessageFloorContext>
      )}
      <DueMessage isAboveBar={showBottomBar || isOfTab(navigation)} onHeight={setDueHeight} />
      {hasOpened && showBottomBar && <FakeBottomBar />}
      <FlashMessage ref={messages} {...place} />
    </Frame>
  );
}

/** What stands around every host page: its header or bottom bar, and the messages over it. */
export function NavigationLayout(page: PageComponent, showBottomBar?: boolean, header?: PageHeaderOptions) {
  return (screen: ScreenProps) => (
    <Layout page={page} showBottomBar={showBottomBar} header={header} screen={screen} />
  );
}

const Frame = styled(View)({ flex: 1 });
