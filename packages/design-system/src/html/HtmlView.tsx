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
      // Links go to the phone's browser, also those that ask for a new window.
      originWhitelist={['about:*']}
      setSupportMultipleWindows={false}
      // A slow Android opens one here all the same, and would give the site the position without a question.
      geolocationEnabled={false}
      source={{ html }}
      androidLayerType={androidLayerType}
      style={styles.view}
    />
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
