import { Announced } from '@zq-bc/design-system';
import { View } from 'react-native';
import { knowsRoute, navigate } from '../../core/navigation';
import { Link } from '../../kit/Link';
import { scene } from '../../kit/picture';
import { Text } from '../../kit/Text';

const NoActivity = scene('receipt', 'plus');

/** For somebody who has just joined */
export const EmptyStatement = () => (
  <View style={{ alignItems: 'center', gap: 16, padding: 16 }}>
    <NoActivity />
    <Announced>
      <Text align="center" colorName="grey5">
        Você ainda não juntou zolt. Assim que juntar, suas atividades aparecerão aqui.
      </Text>
    </Announced>
    {knowsRoute('JoinZolt') && (
      <Link
        iconRight
        icon="chevron-right"
        text="Saiba como juntar"
        buttonStyle={{ justifyContent: 'center' }}
        onPress={() => navigate('JoinZolt')}
      />
    )}
  </View>
);
