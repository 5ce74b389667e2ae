import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

export interface HtmlViewProps {
  html: string;
  title: string;
}

/** Shows a page that the app brings along. */
export function HtmlView({ html }: HtmlViewProps) {
  return <WebView originWhitelist={['*']} source={{ html }} style={styles.view} />;
}

const styles = StyleSheet.create({ view: { flex: 1 } });
