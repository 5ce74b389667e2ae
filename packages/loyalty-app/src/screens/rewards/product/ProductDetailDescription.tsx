/*
 * Shows the long description handed over as a route parameter, so nothing is fetched here; without
 * one, just the help bar is left.
 */
import { View } from 'react-native';
import { HtmlContent } from '../../../kit/HtmlContent';
import type { ScreenProps } from '../../../routes/family';
import { Page } from '../../../routes/Page';
import { HelpBar } from '../HelpBar';

/** What the programme writes of a reward */
export function ProductDetailDescription({ route }: ScreenProps<{ longDescription?: string } | undefined>) {
  const html = route.params?.longDescription;
  return (
    <Page title="Detalhes do produto">
      {html && (
        <View style={{ padding: 16 }}>
          <HtmlContent html={html} />
        </View>
      )}
      <HelpBar />
    </Page>
  );
}
