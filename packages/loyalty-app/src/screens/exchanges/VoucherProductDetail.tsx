import { View } from 'react-native';
import { knowsRoute, navigate } from '../../core/navigation';
import { HtmlContent } from '../../kit/HtmlContent';
import { MessageBar } from '../../kit/MessageBar';
import { useThemeContext, ValuePx } from '../../kit/theme';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';

/** All that the programme says of an exchanged reward. */
export function VoucherProductDetail({ route }: ScreenProps<{ longDescription?: string | null }>) {
  const { greys } = useThemeContext().theme.colorsZolt;
  return (
    <Page title="Detalhes do Produto">
      <View style={{ flexGrow: 1, padding: ValuePx(16) }}>
        <HtmlContent html={route.params.longDescription ?? ''} />
      </View>
      {knowsRoute('ChatBotPage') && (
        <MessageBar
          status="neutral"
          showIconNavigation
          icon="question-circle"
          iconColor={greys.grey5}
          text="Precisa de ajuda? <br>Fale com a gente pelo chat."
          style={{ marginTop: 24, marginBottom: 32 }}
          onPress={() => navigate('ChatBotPage')}
        />
      )}
    </Page>
  );
}
