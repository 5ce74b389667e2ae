import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { navigate, startOver } from '../../core/navigation';
import { openLink } from '../../core/openLink';
import { isStandAlone } from '../../core/settings';
import { Button } from '../../kit/Button';
import { IconButton } from '../../kit/IconButton';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { Text } from '../../kit/Text';
import { ValuePx } from '../../kit/theme';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { useUser } from '../../providers/UserProvider';
import { pictures } from './pictures';

/** Greets a new member. */
export function SuccessCreateMember() {
  const { deeplink } = useApiConfig().config;
  const { getUser } = useUser();
  const { analyticsZQEvent } = useAnalytics();

  const begin = useEffectEvent(() => {
    void analyticsZQEvent('screenView', { screenName: '/zolt/cadastro/sucesso' });
    // There was none until now. The programme's own app signs them in first.
    if (!isStandAlone()) void getUser();
  });
  useEffect(() => begin(), []);

  const openOwnApp = () => {
    void analyticsZQEvent('interaction', {
      eventCategory: 'cadastro_zolt',
      eventAction: 'clicou',
      eventLabel: 'baixar_app_zolt',
    });
    void openLink(deeplink);
  };

  return (
    <ScrollView
      contentContainerStyle={{
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'space-between',
        paddingTop: ValuePx(50),
        paddingHorizontal: ValuePx(16),
        paddingBottom: ValuePx(46),
      }}
    >
      <pictures.SuccessCreateMember width={ValuePx(280)} height={ValuePx(210)} />
      <View style={{ position: 'absolute', top: ValuePx(20), right: ValuePx(16), width: ValuePx(32) }}>
        <IconButton iconSource="times" onPress={() => startOver('Home')} />
      </View>
      <View style={{ gap: ValuePx(8), paddingVertical: ValuePx(42) }}>
        <ScreenTitle type="h1" bold align="center" colorName="primaryDark">
          Boas-vindas à Zolt!
        </ScreenTitle>
        <Text type="h3" bold align="center" colorName="secondary">
          Agora você faz parte da Zolt. Aproveite todas as nossas recompensas!
        </Text>
      </View>
      <View style={{ width: '100%', gap: 16 }}>
        {isStandAlone() ? (
          <Button text="Entrar na minha conta" onPress={() => navigate('Login')} />
        ) : (
          deeplink && <Button text="Baixe o app Zolt" onPress={openOwnApp} />
        )}
      </View>
    </ScrollView>
  );
}
