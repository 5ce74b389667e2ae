import { View } from 'react-native';
import { formatToThousand } from '../../core/formats';
import { Text } from '../../kit/Text';
import { useSelector } from '../../store/store';

/** What the member has, what the exchange takes, and what remains */
export function PointsAfter({ price }: { price: number }) {
  const { balance, balanceFormated } = useSelector(state => state.balance);
  const lines: [string, string][] = [
    ['Saldo atual', balanceFormated],
    ['Total da troca', formatToThousand(price)],
    ['Saldo depois da troca', formatToThousand(Math.max(0, balance - price))],
  ];
  return (
    <View style={{ gap: 12 }}>
      {lines.map(([label, points], index) => (
        <View key={label} style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 16 }}>
          <Text bold={index === 1} style={{ flexShrink: 1 }}>
            {label}
          </Text>
          <Text bold={index === 1}>{`${points} zolt`}</Text>
        </View>
      ))}
    </View>
  );
}
