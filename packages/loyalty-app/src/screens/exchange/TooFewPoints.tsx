import { Announced } from '@zq-bc/design-system';
import { View } from 'react-native';
import { navigate } from '../../core/navigation';
import { Link } from '../../kit/Link';
import { Text } from '../../kit/Text';
import { transferPartners } from './transferPartners';

/** Says that the points don't suffice, and where to get more. */
export const TooFewPoints = () => (
  <Announced>
    <View>
      <Text type="body2" align="center">
        Seu saldo zolt é insuficiente para realizar essa troca. Você pode utilizar seus pontos Bexo
      </Text>
      <Link
        text="Transferir pontos Bexo para Zolt"
        buttonStyle={{ justifyContent: 'center' }}
        onPress={() => navigate('PartnerDetail', { partner: transferPartners.bexo })}
      />
    </View>
  </Announced>
);
