import { StyleSheet } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

export interface HtmlViewProps extends Pick<WebViewProps, 'androidLayerType'> {
  html: string;
  title: string;
}

/** Shows a page that the app brings along. */
export function HtmlView({ html, androidLayerType }: HtmlViewProps) {
  return (
    <WebView
      // Links go to the phone's browser. Here Android would give a site the position without a question.
      originWhitelist={['about:*']}
      setSupportMultipleWindows={false}
      source={{ html }}
      androidLayerType={androidLayerType}
      style={styles.view}
    />
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
