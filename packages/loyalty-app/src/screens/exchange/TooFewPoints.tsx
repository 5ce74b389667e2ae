import { View } from 'react-native';
import { knowsRoute, navigate } from '../../core/navigation';
import { Link } from '../../kit/Link';
import { Text } from '../../kit/Text';
import { transferPartners } from './transferPartners';

/** Says that the points don't suffice, and where to get more. */
export function TooFewPoints() {
  const canTransfer = knowsRoute('PartnerDetail');
  const text = 'Seu saldo zolt é insuficiente para realizar essa troca.';
  return (
    <View accessibilityLiveRegion="polite">
      <Text type="body2" align="center">
        {canTransfer ? `${text} Você pode utilizar seus pontos Bexo` : text}
      </Text>
      {canTransfer && (
        <Link
          text="Transferir pontos Bexo para Zolt"
          buttonStyle={{ justifyContent: 'center' }}
          onPress={() => navigate('PartnerDetail', { partner: transferPartners.bexo })}
        />
      )}
    </View>
  );
}
