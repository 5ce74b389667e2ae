import { useState } from 'react';
import { View } from 'react-native';
import { WebView } from '~/platform/WebView';
import { OverlayLoading } from '../loading';
import { needsPdfPage, PdfPage } from './PdfPage';
import { useReachable } from './useReachable';

/** Where the page is about to go. */
export interface PageRequest {
  url: string;
  /** Known on iOS, where parts of the page ask too. */
  mainDocumentURL?: string;
}

export interface WebPageProps {
  uri: string;
  title: string;
  /** Told of every address before it loads. */
  onRequest?: (request: PageRequest) => void;
  /** Told what the page posts. */
  onMessage?: (message: string) => void;
}

/** A page of another service. When it can't be loaded it says so, and offers another try. */
export function WebPage({ uri, title, onRequest, onMessage }: WebPageProps) {
  const { onError, placeholder } = useReachable();
  const [isLoading, setLoading] = useState(true);

  if (placeholder) return placeholder;
  if (needsPdfPage(uri)) return <PdfPage uri={uri} />;
  return (
    <View style={{ flex: 1 }}>
      <WebView
        title={title}
        source={{ uri }}
        javaScriptEnabled
        domStorageEnabled
        automaticallyAdjustContentInsets={false}
        decelerationRate="normal"
        scalesPageToFit={false}
        // Android also tells of a page that changes its address without loading, and never of the end of that.
        onLoadStart={({ nativeEvent }) => setLoading(nativeEvent.loading)}
        onLoadEnd={() => setLoading(false)}
        onError={onError}
        onShouldStartLoadWithRequest={request => {
          onRequest?.(request);
          return true;
        }}
        onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      />
      {isLoading && <OverlayLoading />}
    </View>
  );
}
