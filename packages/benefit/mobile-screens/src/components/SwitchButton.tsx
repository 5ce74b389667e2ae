import { Button } from '@zq-bc/design-system';
import { joined } from '@zq-bc/ports';
import type { BenefitCard } from '@zq-bc-benefit/business-impl/contracts';
import { View } from 'react-native';
import { useBenefits } from './useBenefits';

interface SwitchButtonProps {
  card: BenefitCard;
  onPress: () => void;
}

/** Switches a card on or off; all of them rest while one is being switched. Stores need no card to be switched on. */
export function SwitchButton({ card, onPress }: SwitchButtonProps) {
  const { clientId, cardDefault, companyName, onlineCheckout } = card;
  const { switching } = useBenefits();
  if (!onlineCheckout && !cardDefault) return null;
  return (
    <View style={{ minWidth: 96 }}>
      <Button
        fullWidth
        size="small"
        styleType={cardDefault ? 'primary' : 'secondary'}
        label={cardDefault ? 'Ativo' : 'Ativar'}
        loading={switching === clientId}
        disabled={switching !== undefined && switching !== clientId}
        testID={cardDefault ? 'btn_Ativo' : 'btn_Ativar'}
        accessibilityLabel={
          cardDefault
            ? joined(' ', 'Seu beneficio', companyName, 'está ativo, clique se deseja desativar')
            : joined(' ', 'Clique para ativar o seu benefício', companyName)
        }
        onPress={onPress}
      />
    </View>
  );
}
