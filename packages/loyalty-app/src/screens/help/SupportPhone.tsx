import { useEffect } from 'react';
import { goBack } from '../../core/navigation';
import { openLink } from '../../core/openLink';
import { ListWithIcon } from '../../kit/ListWithIcon';
import { Text } from '../../kit/Text';
import { useThemeContext } from '../../kit/theme';
import { platform } from '../../platform';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { Page } from '../../routes/Page';

const PATH = 'minha-conta/ligar-para-a-zolt';

/** The programme's telephone numbers */
export function SupportPhone() {
  const { grey5 } = useThemeContext().theme.colorsZolt.greys;
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const { ZOLT_SERVICE_PHONE, ZOLT_SERVICE_FREE_PHONE } = platform().settings;
  useEffect(() => void trackScreenView('page_view', PATH), [trackScreenView]);

  const leave = () => {
    void trackLogEvent(PATH, 'clique:botao', 'Voltar');
    goBack();
  };
  const call = (number: string) => {
    void trackLogEvent(PATH, 'clique:link', number);
    void openLink(`tel:${number.replace(/\D/g, '')}`);
  };
  const numbers = [
    [ZOLT_SERVICE_PHONE, 'Para capitais (Brasil)'],
    [ZOLT_SERVICE_FREE_PHONE, 'Para cidades do interior (Brasil)'],
  ] as const;

  return (
    <Page title="Ligar para a Zolt" testID="SupportPhone Ligar para a Zolt" onLeave={leave}>
      <Text style={{ padding: 16 }}>O horário de atendimento é de Segunda a Sábado, das 8:00 às 20:00.</Text>
      {numbers.map(([number, label]) => (
        <ListWithIcon
          key={number}
          title={number}
          label={label}
          isIconRight
          iconSourceRight={{ icon: 'chevron-right', size: 20, color: grey5 }}
          withSeparator
          onPress={() => call(number)}
        />
      ))}
    </Page>
  );
}
