import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FlashMessage, MessageFloorContext } from '~/app/components/flash-message';
import { Header } from '~/app/components/header';
import { ScreenBoundary } from '~/app/components/screen-boundary';
import { Spinner } from '~/app/components/spinner';
import { Navigation } from '~/app/core/navigation';
import { hasOwnBar, type PageComponent, type PageHeaderOptions } from '~/app/core/page';
import { styled } from '~/app/core/theme';
import { FakeBottomBar } from '../FakeBottomBar';

interface ScreenProps {
  route: { key: string; name: string };
  navigation: {
    addListener(event: 'focus' | 'blur', listener: () => void): () => void;
    addListener(
      event: 'transitionEnd',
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

/** A page waits for its opening to end, so that its first drawing doesn't disturb the movement. */
function useHasOpened({ navigation }: ScreenProps): boolean {
  const [hasOpened, setHasOpened] = useState(navigation.getState().type !== 'stack');
  useEffect(() => navigation.addListener('transitionEnd', () => setHasOpened(true)), [navigation]);
  return hasOpened;
}

function useMessageOffset(showBottomBar?: boolean): number {
  const { bottom } = useSafeAreaInsets();
  if (!showBottomBar) return 0;
  return Platform.OS === 'ios' && bottom > 0 ? 100 : 60;
}

function Layout({ page: Page, showBottomBar, header, screen }: LayoutProps) {
  const { navigation, route } = screen;
  const { key, name } = route;
  const messages = useRef<ComponentRef<typeof FlashMessage>>(null);
  const hasOpened = useHasOpened(screen);
  const messageOffset = useMessageOffset(showBottomBar);
  const [messageFloor, setMessageFloor] = useState(0);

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
      {!hasOpened && (
        <Centre>
          <Spinner />
        </Centre>
      )}
      {hasOpened && !showBottomBar && header && <Header {...header} />}
      {hasOpened && (
        <MessageFloorContext value={setMessageFloor}>
          <ScreenBoundary needsWayBack={Page.options && hasOwnBar(Page.options)}>
            <Page {...screen} />
          </ScreenBoundary>
        </MessageFloorContext>
      )}
      {hasOpened && showBottomBar && <FakeBottomBar />}
      <FlashMessage
        ref={messages}
        defaultOffsetHeight={messageOffset}
        floor={messageFloor && messageOffset + messageFloor}
      />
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
const Centre = styled(View)({ flex: 1, alignItems: 'center', justifyContent: 'center' });
