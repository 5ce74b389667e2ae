/*
 * Draws the account menu's middle part for the app inside a shop: a bar that opens the programme's
 * own app, and two rows for the member's exchanges and history. The screens behind the rows are
 * opened by MenuRow; this component only adds a second report to each press.
 */
import { View } from 'react-native';
import { MessageBar } from '../../kit/MessageBar';
import { ValuePx } from '../../kit/theme';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { MenuRow } from './MenuRow';
import { useOwnApp } from './useOwnApp';

/** Inside a shop the member sees their activities; all else is in the programme's own app. */
export function EmbeddedSection() {
  const { analyticsZQEvent } = useAnalytics();
  const openOwnApp = useOwnApp();
  // MenuRow calls this after its own log event and before it navigates. A press on Minhas trocas
  // is thus reported twice, as minhas-trocas there and as minhas_trocas here.
  const report = (eventCategory: string, eventLabel: string) =>
    void analyticsZQEvent('interaction', { eventCategory, eventAction: 'clicou', eventLabel });

  return (
    <View style={{ gap: ValuePx(16) }}>
      <MessageBar
        status="neutral"
        showIconNavigation
        testID="MyAccount Acesse o app Zolt"
        text="Para mais detalhes da sua conta e do seu perfil acesse o app Zolt."
        onPress={() => {
          report('conta_zolt', 'acessar_app_zolt');
          void openOwnApp();
        }}
      />
      <View>
        <MenuRow
          title="Minhas trocas"
          label="minhas-trocas"
          opens="MyExchanges"
          onPress={() => report('minhas_atividades', 'minhas_trocas')}
        />
        <MenuRow
          title="Histórico de atividades"
          label="historico-de-atividades"
          opens="Extract"
          onPress={() => report('minhas_atividades', 'historico_atividades')}
        />
      </View>
    </View>
  );
}
