import { View } from 'react-native';
import { formatNumber } from '../../../kit/formatNumber';
import { Select } from '../../../kit/Select';
import { Text } from '../../../kit/Text';
import { useSelector } from '../../../store/store';

interface CardPartProps {
  lastDigits: string;
  installments: number;
  onChange: (installments: number) => void;
}

/** What the card pays of an exchange, and in how many parts */
export function CardPart({ lastDigits, installments, onChange }: CardPartProps) {
  const { cardPaymentOptions, difference } = useSelector(state => state.bag.cashPoint);
  const list = cardPaymentOptions.map(option => ({
    value: Number(option.installments),
    label: `${option.installments}x de ${formatNumber(option.value)}`,
  }));
  return (
    <View style={{ gap: 24, marginTop: 24 }}>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 16 }}>
        <Text style={{ flexShrink: 1 }}>{`Cartão com final ${lastDigits}`}</Text>
        <Text>{formatNumber(difference)}</Text>
      </View>
      <Select
        label="Parcelas"
        hasSelect={false}
        list={list}
        defaultValue={installments}
        onSelect={value => onChange(Number(value))}
      />
    </View>
  );
}
