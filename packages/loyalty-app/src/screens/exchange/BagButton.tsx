import { View } from 'react-native';
import { formatToThousand } from '../../core/formats';
import { navigate } from '../../core/navigation';
import { KitIcon } from '../../kit/KitIcon';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { useThemeContext } from '../../kit/theme';
import { useSelector } from '../../store/store';

/** Opens the bag, and says what is in it. */
export function BagButton({ origin }: { origin?: string }) {
  const { data, cartAmount } = useSelector(state => state.bag);
  const { brands } = useThemeContext().theme.colorsZolt;
  return (
    <Touchable
      onPress={() => navigate('Bag', { origin })}
      style={{
        width: '100%',
        minHeight: 78,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        paddingHorizontal: 16,
        backgroundColor: brands.primaryLight,
      }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
        <KitIcon source="shopping-bag" size={32} color={brands.secondary} />
        <Text type="h4">{`Sacola ${data.length}`}</Text>
      </View>
      <Text type="body2" bold>{`Total ${formatToThousand(cartAmount)} zolt`}</Text>
    </Touchable>
  );
}
