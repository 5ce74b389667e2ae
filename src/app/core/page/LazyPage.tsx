import { Button } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { Localized } from '../texts';
import { styled, useTheme } from '../theme';
import type { PageComponent } from './pageEntry';

export interface PageSource {
  load(): Promise<PageComponent>;
  /** The page lies over another one, which stays in view meanwhile. */
  isOverlay?: boolean;
  loaded?: PageComponent;
}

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

  if (Page) return <Page {...pageProps} />;
  return failed ? <LoadFailure onRetry={() => setFailed(false)} /> : <Loading isOverlay={source.isOverlay} />;
}

function Loading({ isOverlay }: Pick<PageSource, 'isOverlay'>) {
  const { color } = useTheme();
  return (
    <Centre style={isOverlay && { backgroundColor: 'transparent' }}>
      <ActivityIndicator color={color.primary} accessibilityLabel="Carregando" />
    </Centre>
  );
}

function LoadFailure({ onRetry }: { onRetry: () => void }) {
  const { title, button } = Localized.strings.placeholder.error;
  return (
    <Centre>
      <Message accessibilityRole="alert">{title}</Message>
      <Button label={button} onPress={onRetry} />
    </Centre>
  );
}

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
