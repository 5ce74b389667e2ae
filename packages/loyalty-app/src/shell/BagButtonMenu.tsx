import { ActivityIndicator, View } from 'react-native';
import { formatToThousand } from '../core/formats';
import { KitIcon } from '../kit/KitIcon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { styled, useThemeContext } from '../kit/theme';
import { useSelector } from '../store/store';

/** Says what is in the bag, and leads there. An empty one isn't shown. */
export function BagButtonMenu({ onPressIt }: { onPressIt: () => void }) {
  const { data, isUpdating, cartAmount } = useSelector(state => state.bag);
  const { brands } = useThemeContext().theme.colorsZolt;
  if (data.length === 0) return null;
  return (
    <Touchable onPress={onPressIt}>
      <BagBottomMenu>
        <LeftIcon>
          <BagIcon>
            <KitIcon source="shopping-bag" size={32} color={brands.secondary} />
          </BagIcon>
          {isUpdating ? (
            <ActivityIndicator size="large" color={brands.secondary} aria-label="Atualizando a sacola" />
          ) : (
            <Text type="h4">{`Sacola ${data.length}`}</Text>
          )}
        </LeftIcon>
        <Text type="body2" bold>{`Total ${formatToThousand(cartAmount)} zolt`}</Text>
      </BagBottomMenu>
    </Touchable>
  );
}

const BagBottomMenu = styled(View)(theme => ({
  width: '100%',
  minHeight: 78,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: 16,
  backgroundColor: theme.colorsZolt.brands.primaryLight,
}));
const LeftIcon = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 16 });
const BagIcon = styled(View)({ width: 32, height: 32 });
