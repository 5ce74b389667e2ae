import { Icon } from '@zq-bc/design-system';
import { View } from 'react-native';

interface BadgeProps {
  symbol: string;
  color: string;
  ground: string;
  size?: number;
}

/** An icon on a round ground. */
export const Badge = ({ symbol, color, ground, size = 40 }: BadgeProps) => (
  <View
    style={{
      width: size,
      height: size,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: size / 2,
      backgroundColor: ground,
    }}
  >
    <Icon symbol={symbol} size="medium" color={color} />
  </View>
);
