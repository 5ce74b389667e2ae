import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { LoadingView } from '~/app/components/loading';
import { Placeholder } from '~/app/components/placeholder';
import { needsPdfPage, PdfPage, useReachable } from '~/app/components/web-page';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { WebView } from '~/platform/WebView';
import { handlePageMessage } from './handlePageMessage';
import { localPage } from './local-pages';

export interface WebViewParams {
  /** A page on the web. */
  url?: string;
  /** The file name of one of the app's own pages. */
  html?: string;
  title?: string;
  /** The section that the shown page opens at. */
  faqSection?: string;
}

const SETTLE_TIME = 30;

/** A page that the app wrote itself has no address, which Android calls "null"; one that it leads to has. */
const isOwnPage = (address: string) => address.startsWith('about:') || address === 'null';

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
  const { onError, placeholder } = useReachable();
  const theme = useTheme();
  const text = html && localPage(html, Container.get(EnvironmentService).getString('BRAND_NAME'), theme);

  useEffect(() => {
    if (title) Navigation.mergeOptions({ topBar: { title: { text: title } } });
  }, [title]);

  if (!url && !text) {
    const { back } = Localized.strings.general;
    return <Placeholder type={Placeholder.Type.Generic} buttonText={back} onTap={() => Navigation.pop()} />;
  }
  if (!isReady) {
    return <LoadingView />;
  }
  // A local page needs no connection.
  if (url && placeholder) return placeholder;
  if (url && needsPdfPage(url)) return <PdfPage uri={url} />;
  return (
    <WebView
      ref={view}
      source={url ? { uri: url } : { html: text as string }}
      javaScriptEnabled
      domStorageEnabled
      startInLoadingState
      allowsInlineMediaPlayback
      onError={onError}
      onShouldStartLoadWithRequest={request => !url || !request.url.includes('data:image')}
      onLoadEnd={() => faqSection && view.current?.postMessage(faqSection)}
      onMessage={({ nativeEvent }) => {
        if (!url && isOwnPage(nativeEvent.url)) handlePageMessage(nativeEvent.data);
      }}
    />
  );
}

/** Shows one of the app's own web pages, or a page on the web. */
export class WebViewPage extends AppPageComponent<PageProps<'WebViewPage'>> {
  override render() {
    return <Viewer {...this.props.route.params} />;
  }
}

/** The conditions of exchange and return. */
export const ExchangeReturnConditions = () => (
  <Viewer html={Localized.htmls.help.exchange} title={Localized.strings.helpMenu.exchange} />
);
