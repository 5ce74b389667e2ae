import { Announced } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Link } from '../kit/Link';
import { Text } from '../kit/Text';

/** Stands in place of the member's points when they couldn't be loaded. */
export const NoBalance = ({ onRetry }: { onRetry: () => void }) => (
  <Announced>
    <View>
      <Text>Não foi possível carregar seu saldo.</Text>
      <Link text="Carregar novamente" onPress={onRetry} />
    </View>
  </Announced>
);
