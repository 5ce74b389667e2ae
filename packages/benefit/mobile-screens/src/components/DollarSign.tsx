import { Icon } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import { View } from 'react-native';

/** Stands beside what saves money. */
export function DollarSign({ size }: { size: number }) {
  const theme = useRefInject('Theme');
  return (
    <View
      style={{
        width: size,
        height: size,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 8,
        backgroundColor: theme.get('colors.globalBrand100'),
      }}
    >
      <Icon symbol="zqicon-dollar-sign" size="medium" color={theme.get('colors.globalBrand500')} />
    </View>
  );
}
