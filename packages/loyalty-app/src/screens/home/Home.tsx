import { useEffect } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../kit/Button';
import { Link } from '../../kit/Link';
import { Text } from '../../kit/Text';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useMain } from '../../providers/MainProvider';
import { useParams } from '../../providers/ParamsProvider';
import { useUser } from '../../providers/UserProvider';
import { loadBalance } from '../../store/balance';
import { dispatch, useSelector } from '../../store/store';

/** The member's start screen. */
export function Home() {
  const { onGoBack } = useParams();
  const { memberNumberContext } = useMain();
  const { ContactFirstName } = useUser().user;
  const { trackScreenView } = useAnalytics();
  const { balanceFormated, error } = useSelector(state => state.balance);
  const load = () => dispatch(loadBalance(memberNumberContext));

  useEffect(() => {
    dispatch(loadBalance(memberNumberContext));
    void trackScreenView('page_view', 'home');
  }, [memberNumberContext, trackScreenView]);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text accessibilityRole="header" type="h2" bold>
        {ContactFirstName ? `oi, ${ContactFirstName} 👋` : 'oi 👋'}
      </Text>
      <View accessibilityLiveRegion="polite" style={styles.balance}>
        <Text colorName="grey5">Seu saldo</Text>
        {error ? (
          <Text>Não foi possível carregar seu saldo.</Text>
        ) : balanceFormated ? (
          <Text type="largeText" bold>{`${balanceFormated} zolt`}</Text>
        ) : (
          <ActivityIndicator accessibilityLabel="Carregando" style={styles.wait} />
        )}
      </View>
      {error && <Button text="Tentar novamente" onPress={load} />}
      <Link text="Voltar para a loja" onPress={onGoBack} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 24, gap: 24 },
  balance: { gap: 4 },
  wait: { alignSelf: 'flex-start' },
});
