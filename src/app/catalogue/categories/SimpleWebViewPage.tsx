import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { WebView } from '~/platform/WebView';

/** A page of another site, alone. */
export class SimpleWebViewPage extends AppPageComponent<PageProps<{ url?: string }>> {
  override componentDidMount(): void {
    // A link can't bring an address along.
    if (!this.props.route.params?.url) Navigation.replace('CategoryPage');
  }

  override render() {
    const { url } = this.props.route.params ?? {};
    return url ? <WebView source={{ uri: url }} style={{ flex: 1 }} /> : null;
  }
}
