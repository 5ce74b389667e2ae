import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { WebView } from '~/platform/WebView';
import { handlePageMessage } from './handlePageMessage';
import { isLocalPage, localPageAddress } from './localPages';

interface WebViewParams {
  /** A page on the web. */
  url?: string;
  /** The file name of one of the app's own pages. */
  html?: string;
  title?: string;
  /** The section that the shown page opens at. */
  faqSection?: string;
}

const SETTLE_TIME = 30;

/** A local page shows once the back end has been asked for it; its answer, or none, changes nothing. */
function useIsReady(html?: string): boolean {
  const [isReady, setReady] = useState(!html);
  useEffect(() => {
    if (!html) return;
    let timer: ReturnType<typeof setTimeout>;
    void query(
      'terms-and-policy',
      { name: html },
      {
        fetchPolicy: 'no-cache',
        onSuccess: () => {
          timer = setTimeout(setReady, SETTLE_TIME, true);
        },
        onError: () => setReady(true),
      },
    );
    return () => clearTimeout(timer);
  }, [html]);
  return isReady;
}

function Viewer({ url, html, title, faqSection }: WebViewParams) {
  const view = useRef<ComponentRef<typeof WebView>>(null);
  const isReady = useIsReady(html);

  useEffect(() => {
    if (title) Navigation.mergeOptions({ topBar: { title: { text: title } } });
  }, [title]);

  const address = url ?? (html && localPageAddress(html));
  if (!isReady || !address) return null;
  return (
    <WebView
      ref={view}
      source={{ uri: address }}
      javaScriptEnabled
      domStorageEnabled
      startInLoadingState
      allowFileAccess
      allowsInlineMediaPlayback
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={request => !url || !request.url.includes('data:image')}
      onLoadEnd={() => faqSection && view.current?.postMessage(faqSection)}
      onMessage={({ nativeEvent }) => isLocalPage(nativeEvent.url) && handlePageMessage(nativeEvent.data)}
    />
  );
}

/** Shows one of the app's own web pages, or a page on the web. */
export class WebViewPage extends AppPageComponent<PageProps<WebViewParams>> {
  override render() {
    return <Viewer {...this.props.route.params} />;
  }
}
