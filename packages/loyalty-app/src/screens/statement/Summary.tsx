import { Announced } from '@zq-bc/design-system';
import { ActivityIndicator, View } from 'react-native';
import { knowsRoute, navigate } from '../../core/navigation';
import { Link } from '../../kit/Link';
import { ListWithIcon } from '../../kit/ListWithIcon';
import { Text } from '../../kit/Text';
import { useThemeContext } from '../../kit/theme';
import { useBalance } from '../../providers/useBalance';

/** What the member has, and the way to when it ends */
export function Summary() {
  const { greys } = useThemeContext().theme.colorsZolt;
  const { balanceFormated, hasFailed, load } = useBalance();
  return (
    <View>
      <Announced isChange>
        <View style={{ alignItems: 'center', padding: 16 }}>
          {hasFailed ? (
            <>
              <Text>Não foi possível carregar seu saldo.</Text>
              <Link text="Tentar novamente" buttonStyle={{ justifyContent: 'center' }} onPress={load} />
            </>
          ) : (
            <>
              <Text colorName="grey5">Seu saldo</Text>
              {balanceFormated ? (
                <Text type="h1" bold>{`${balanceFormated} zolt`}</Text>
              ) : (
                <ActivityIndicator accessibilityLabel="Carregando" style={{ height: 32 }} />
              )}
            </>
          )}
        </View>
      </Announced>
      {knowsRoute('PointsValidity') && (
        <ListWithIcon
          title="Validade dos pontos"
          isIconLeft
          iconSourceLeft={{ icon: 'calendar-alt', color: greys.grey5 }}
          isIconRight
          iconSourceRight={{ icon: 'chevron-right', size: 20, color: greys.grey5 }}
          onPress={() => navigate('PointsValidity')}
        />
      )}
    </View>
  );
}
