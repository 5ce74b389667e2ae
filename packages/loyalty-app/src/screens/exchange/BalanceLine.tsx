import { Link } from '../../kit/Link';
import { Text } from '../../kit/Text';
import type { useBalance } from '../../providers/useBalance';

/** What the member has, or another try at finding out. */
export const BalanceLine = ({ balance }: { balance: ReturnType<typeof useBalance> }) =>
  balance.hasFailed ? (
    <>
      <Text type="body2">Não foi possível carregar seu saldo.</Text>
      <Link text="Carregar novamente" onPress={balance.load} />
    </>
  ) : (
    <Text type="body2" colorName="grey5">
      {`Saldo atual: ${balance.balanceFormated} zolt`}
    </Text>
  );
