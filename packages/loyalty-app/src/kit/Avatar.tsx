import { ActivityIndicator, Platform, View } from 'react-native';
import { navigate } from '../core/navigation';
import { isStandAlone } from '../core/settings';
import { useAnalytics } from '../providers/AnalyticsProvider';
import { useUser } from '../providers/UserProvider';
import { ChatButton } from './ChatButton';
import { Illustrations } from './Illustrations';
import { KitIcon } from './KitIcon';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { styled, useThemeContext, ValuePx } from './theme';
import { useChatBot } from './useChatBot';

const HINT_END = Platform.select({ ios: '[botão], toque duas vezes para ativar.', default: '' });

/** Greets the member at the top of the home and leads to their account. The guided tour greets nobody by name. */
export function Avatar({ isTour = false }: { isTour?: boolean }) {
  const { greys } = useThemeContext().theme.colorsZolt;
  const name = useUser().user?.ContactFirstName;
  const { analyticsZQEvent, trackLogEvent } = useAnalytics();
  const { isChatBotRender } = useChatBot();
  const account = isStandAlone() ? 'Minha Conta' : 'Minha Conta Zolt';
  const greeting = isTour ? 'oi, Usuário Zolt! 👋' : name && `oi, ${name} 👋`;

  function openAccount() {
    void analyticsZQEvent('interaction', {
      eventCategory: 'pontos_zolt',
      eventAction: 'clicou',
      eventLabel: 'minha_conta',
    });
    void trackLogEvent('home', 'clique:link', 'minha-conta');
    navigate('MyAccount');
  }

  return (
    <Row>
      <Greeting
        testID="HomePage Minha Conta"
        accessibilityLabel={[greeting, account].filter(Boolean).join(' ')}
        accessibilityHint={`oi ${name ?? ''}!, Minha conta ${HINT_END}`}
        onPress={openAccount}
      >
        <Illustrations.Avatar width={ValuePx(40)} height={ValuePx(40)} />
        <View style={{ flexShrink: 1, marginLeft: ValuePx(8), alignItems: 'flex-start' }}>
          {greeting ? (
            <Text>{greeting}</Text>
          ) : (
            <ActivityIndicator size="small" accessibilityLabel="Carregando" />
          )}
          <View style={{ flexDirection: 'row', alignItems: 'center' }}>
            <Text bold type="cap1" colorName="grey5">
              {account}
            </Text>
            <KitIcon source="chevron-right" size={10} color={greys.grey5} style={{ marginLeft: 4 }} />
          </View>
        </View>
      </Greeting>
      {isChatBotRender && <ChatButton position="top" />}
    </Row>
  );
}

const Row = styled(View)(theme => ({
  width: '100%',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  backgroundColor: theme.colorsZolt.greys.white,
}));
const Greeting = styled(Touchable)({ flexShrink: 1, flexDirection: 'row', alignItems: 'center' });
