/*
 * Draws the part of the account menu that leads to exchanges, history and address, each a row that
 * names the screen it opens. The row for the four-digit PIN and the bar for inviting friends
 * depend on switches from the PIN and API configurations. The PIN row opens no screen itself but
 * calls the function received from the parent.
 */
import { navigate } from '../../core/navigation';
import { MessageBar } from '../../kit/MessageBar';
import { useThemeContext } from '../../kit/theme';
import { usePinConfig } from '../../pin/usePinConfig';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { useUser } from '../../providers/UserProvider';
import { MenuRow } from './MenuRow';

/** The member's own areas, in the programme's own app. */
export function OwnAppSection({ checkHasPin }: { checkHasPin: (partner?: string) => void }) {
  const { greys } = useThemeContext().theme.colorsZolt;
  // Goes to checkHasPin as the partner when the PIN row is pressed; that parameter is optional.
  const { OriginPartner_c } = useUser().user;
  const { MGMEnabled } = useApiConfig().config;
  const { trackLogEvent } = useAnalytics();
  const { featureToggle } = usePinConfig();

  return (
    <>
      <MenuRow title="Minhas trocas" label="minhas-trocas" opens="MyExchanges" />
      <MenuRow
        title="Histórico de atividades"
        label="historico-de-atividades"
        opens="Extract"
        params={{ analyticsPreviousPage: 'minha-conta' }}
      />
      <MenuRow title="Endereços" label="enderecos" opens="Address" />
      {featureToggle && (
        <MenuRow
          title="Senha de 4 dígitos"
          testID="MyAccount Senha de 4 digitos"
          label="pin-code"
          onPress={() => checkHasPin(OriginPartner_c)}
        />
      )}
      {MGMEnabled && (
        <MessageBar
          status="neutral"
          showIconNavigation
          icon="user-friends"
          iconColor={greys.grey5}
          testID="MyAccount Indicar amigos"
          text="Indique um amigo para ganhar mais pontos zolt!"
          onPress={() => {
            const label = 'indique-um-amigo-para-ganhar-mais-pontos-zolt';
            // Not awaited, so a slow report doesn't hold up the move to the next screen.
            void trackLogEvent('minha-conta', 'clique:link', label);
            navigate('MGM');
          }}
        />
      )}
    </>
  );
}
