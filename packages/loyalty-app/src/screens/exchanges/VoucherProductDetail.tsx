/*
 * Shows the `longDescription` given with the route as HTML, with the help bar below it; null or
 * missing text is replaced first, so that HtmlContent is handed a string in every case.
 */
import { View } from 'react-native';
import { HtmlContent } from '../../kit/HtmlContent';
import { ValuePx } from '../../kit/theme';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import { HelpBar } from '../rewards/HelpBar';

/** All that the programme says of an exchanged reward. */
export function VoucherProductDetail({ route }: ScreenProps<{ longDescription?: string | null }>) {
  return (
    <Page title="Detalhes do Produto">
      <View style={{ flexGrow: 1, padding: ValuePx(16) }}>
        <HtmlContent html={route.params.longDescription ?? ''} />
      </View>
      <HelpBar style={{ marginTop: 24, marginBottom: 32 }} />
    </Page>
  );
}
