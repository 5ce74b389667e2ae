import { ActivityIndicator, Platform, View } from 'react-native';
import { KitIcon } from '../../kit/KitIcon';
import { Link } from '../../kit/Link';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { useThemeContext, ValuePx, ZoltThemeDefault } from '../../kit/theme';

interface BalanceProps {
  /** Empty until it is known */
  balance: string;
}

interface BalanceCardProps extends BalanceProps {
  handleNavigateToExtract: () => void;
}

const HISTORY = 'Histórico de atividades';
const TEST_ID = `HomePage ${HISTORY}`;
const PRESS_HINT = Platform.select({ ios: '[botão], toque duas vezes para exibir', default: '' });

const frame = {
  marginHorizontal: ValuePx(16),
  paddingVertical: ValuePx(24),
  paddingHorizontal: ValuePx(16),
  borderRadius: ValuePx(8),
  backgroundColor: ZoltThemeDefault.colorsZolt.brands.primary,
};

export const Balance = ({ balance }: BalanceProps) => (
  <View style={{ flexDirection: 'row', alignItems: 'center' }}>
    <Text type="h4" colorName="secondary" style={{ flexShrink: 1 }}>
      {'Seu saldo é '}
      {balance !== '' && (
        <Text type="h4" bold colorName="secondary">
          {`${balance} zolt`}
        </Text>
      )}
    </Text>
    {balance === '' && (
      <ActivityIndicator
        accessibilityLabel="Carregando"
        color={ZoltThemeDefault.colorsZolt.brands.secondary}
      />
    )}
  </View>
);

/** The member's points in the programme's own app */
export const BalanceCardApp = ({ balance, handleNavigateToExtract }: BalanceCardProps) => (
  <View style={[frame, { minHeight: ValuePx(112) }]}>
    <View accessible accessibilityHint={`Seu saldo é ${balance} zolt`} testID={TEST_ID}>
      <Balance balance={balance} />
    </View>
    <Link
      iconRight
      text={HISTORY}
      icon="chevron-right"
      size={16}
      buttonStyle={{ marginTop: 8, minHeight: ValuePx(20) }}
      accessibilityHint={`${HISTORY}, [botão], toque duas vezes para ativar.`}
      onPress={handleNavigateToExtract}
    />
  </View>
);

export default BalanceCardApp;

/** The same inside a shop, where the whole card leads to the statement */
export function BalanceCardEmb({ balance, handleNavigateToExtract }: BalanceCardProps) {
  const { brands } = useThemeContext().theme.colorsZolt;
  return (
    <Touchable
      testID={TEST_ID}
      accessibilityHint={`Seu saldo é ${balance} zolt. ${PRESS_HINT} ${HISTORY}.`}
      style={[frame, { minHeight: ValuePx(80), gap: ValuePx(8) }]}
      onPress={handleNavigateToExtract}
    >
      <Balance balance={balance} />
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <Text type="buttonLine" bold colorName="secondary">
          {HISTORY}
        </Text>
        <KitIcon source="chevron-right" size={16} color={brands.secondary} />
      </View>
    </Touchable>
  );
}
