import { Announced, Button, useTitleToCome } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { onReturnOrOnline } from '../graphql';
import { useClosePage } from '../navigation';
import { Localized } from '../texts';
import { styled, useTheme } from '../theme';
import type { PageComponent } from './pageEntry';

export interface PageSource {
  load(): Promise<PageComponent>;
  /** The page lies over another one, which stays in view meanwhile. */
  isOverlay?: boolean;
  /** The page brings its own way back, which is missing until it has come. */
  hasOwnBar?: boolean;
  loaded?: PageComponent;
}

const SLOW = 3000;

/** Stands for a page until its code has come, and offers another try when it could not. */
export function LazyPage({ source, pageProps }: { source: PageSource; pageProps: object }) {
  const [Page, setPage] = useState(() => source.loaded);
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    if (Page || failed) return;
    let current = true;
    source.load().then(
      component => {
        source.loaded = component;
        if (current) setPage(() => component);
      },
      () => current && setFailed(true),
    );
    return () => {
      current = false;
    };
  }, [source, Page, failed]);

  useEffect(() => (failed ? onReturnOrOnline(() => setFailed(false)) : undefined), [failed]);

  if (Page) return <Page {...pageProps} />;
  return failed ? (
    <LoadFailure hasOwnBar={source.hasOwnBar} onRetry={() => setFailed(false)} />
  ) : (
    <Loading {...source} />
  );
}

function Loading({ isOverlay, hasOwnBar }: Pick<PageSource, 'isOverlay' | 'hasOwnBar'>) {
  const { color } = useTheme();
  const [isSlow, setSlow] = useState(false);
  useTitleToCome();
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), SLOW);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Centre style={isOverlay && { backgroundColor: 'transparent' }}>
      <ActivityIndicator
        size="large"
        color={color.primary}
        accessibilityLabel={Localized.strings.general.loading}
      />
      {isSlow && hasOwnBar && <WayBack />}
    </Centre>
  );
}

function LoadFailure({ hasOwnBar, onRetry }: Pick<PageSource, 'hasOwnBar'> & { onRetry: () => void }) {
  const { title, button } = Localized.strings.placeholder.error;
  return (
    <Centre>
      <Announced>
        <Message>{title}</Message>
      </Announced>
      <Button label={button} onPress={onRetry} />
      {hasOwnBar && <WayBack />}
    </Centre>
  );
}

const WayBack = () => (
  <Button styleType="secondary" label={Localized.strings.general.back} onPress={useClosePage()} />
);

const Centre = styled(View)(theme => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 16,
  padding: 24,
  backgroundColor: theme.color.white,
}));

const Message = styled(Text)(theme => ({
  fontFamily: theme.fontFamily.primary.regular,
  fontSize: 16,
  lineHeight: 24,
  textAlign: 'center',
  color: theme.redesignTheme.color.content.shade900,
}));
