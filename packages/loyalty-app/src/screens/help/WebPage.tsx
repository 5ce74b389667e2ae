import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platform } from '../../platform';
import { Message } from '../../routes/Message';
import { Waiting } from '../../routes/Waiting';

interface WebPageProps {
  uri: string;
  /** Names the page for screen readers. */
  title: string;
  /** Whether a page that came without a title is loaded once more */
  reloads?: boolean;
  /** The page may use camera and microphone. */
  requestPermissions?: boolean;
}

const RELOAD_DELAY = 200;

/** An outside page in the programme's own */
export function WebPage({ uri, title, reloads = true, requestPermissions }: WebPageProps) {
  const { WebView } = platform();
  const view = useRef<{ postMessage(message: string): void; reload?(): void }>(null);
  const hasReloaded = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  const onNavigationStateChange = (page: { title: string; loading: boolean }) => {
    if (page.title || page.loading || !reloads || hasReloaded.current) return;
    hasReloaded.current = true;
    timer.current = setTimeout(() => view.current?.reload?.(), RELOAD_DELAY);
  };

  const tryAgain = () => {
    setIsLoading(true);
    setHasFailed(false);
  };
  if (hasFailed)
    return (
      <Message
        title="Não foi possível abrir a página"
        text="Verifique sua conexão e tente novamente."
        actions={[['Tentar novamente', tryAgain]]}
      />
    );
  return (
    <View style={{ flex: 1 }}>
      <WebView
        ref={view}
        source={{ uri }}
        title={title}
        style={{ flex: 1 }}
        allowsInlineMediaPlayback
        // Drawn by software, a page shows no film and no camera's picture.
        androidLayerType={requestPermissions ? undefined : 'software'}
        showsVerticalScrollIndicator={false}
        onNavigationStateChange={onNavigationStateChange}
        onLoadEnd={() => setIsLoading(false)}
        onError={() => setHasFailed(true)}
      />
      {isLoading && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <Waiting />
        </View>
      )}
    </View>
  );
}
