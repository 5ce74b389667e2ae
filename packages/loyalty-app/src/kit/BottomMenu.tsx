import { TAB_ROLE } from '@zq-bc/design-system';
import { Platform, Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { useMembreVoucher } from '../providers/MemberVoucherProvider';
import { useOrders } from '../providers/OrderProvider';
import { useSelector } from '../store/store';
import { type IconSource, KitIcon } from './KitIcon';
import { Text } from './Text';
import { styled, useThemeContext, ValuePx } from './theme';

export interface BottomMenuProps extends Omit<PressableProps, 'children' | 'disabled' | 'style'> {
  text?: string;
  iconSource?: IconSource;
  active?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** How far the item fades while it is pressed. */
  activeOpacity?: number;
}

/** How many exchanges the member has: orders where there is a bag, else vouchers. */
function useExchangeCount(): number {
  const { configFeature } = useSelector(state => state.configFeatureReducer);
  const orders = useOrders();
  const vouchers = useMembreVoucher();
  return (configFeature?.multItens ? orders : vouchers).availableAmount ?? 0;
}

/** One item of the menu at the foot of the programme's main screens. */
export function BottomMenu({
  text,
  iconSource,
  active = false,
  disabled = false,
  style,
  activeOpacity = Platform.OS === 'android' ? 1 : 0.3,
  ...touchable
}: BottomMenuProps) {
  const { greys, brands, backgrounds } = useThemeContext().theme.colorsZolt;
  const count = useExchangeCount();
  const iconColor = disabled ? greys.grey5 : active ? brands.primary : greys.grey4;
  return (
    <Pressable
      role={TAB_ROLE}
      aria-selected={active}
      {...touchable}
      disabled={disabled}
      style={({ pressed }) => [
        {
          width: '100%',
          minHeight: ValuePx(63),
          alignItems: 'center',
          justifyContent: 'center',
          paddingBottom: 10,
          backgroundColor: disabled ? greys.grey1 : backgrounds.lightDefault,
        },
        style,
        pressed && { opacity: activeOpacity },
      ]}
    >
      <Strip style={{ backgroundColor: active ? brands.primary : greys.grey2 }} />
      {iconSource && (
        <View style={{ marginTop: ValuePx(14) }}>
          <KitIcon source={iconSource} size={ValuePx(25)} color={iconColor} />
          {text === 'Minhas trocas' && count > 0 && (
            <Count>
              <Text bold align="center" style={{ ...small, color: greys.white }}>
                {count > 99 ? '+99' : count}
              </Text>
            </Count>
          )}
          {text === 'Ler cupom' && (
            <Beta>
              <Text bold align="center" type="cap2" colorName="white">
                Beta
              </Text>
            </Beta>
          )}
        </View>
      )}
      <Text
        bold
        align="center"
        type="cap2"
        style={{ marginTop: 3, color: active ? brands.primaryDark : greys.grey5 }}
      >
        {text}
      </Text>
    </Pressable>
  );
}

const small = { fontSize: ValuePx(10), lineHeight: ValuePx(17) };
const Strip = styled(View)({ position: 'absolute', top: 0, left: 0, right: 0, height: 4 });
const Count = styled(View)(theme => ({
  position: 'absolute',
  top: -4,
  left: 18,
  height: ValuePx(16),
  minWidth: ValuePx(16),
  justifyContent: 'center',
  paddingHorizontal: 3,
  borderRadius: ValuePx(50),
  backgroundColor: theme.colorsZolt.brands.pink,
}));
const Beta = styled(View)(theme => ({
  position: 'absolute',
  top: -8,
  left: 3,
  width: ValuePx(38),
  height: ValuePx(13),
  justifyContent: 'center',
  borderRadius: ValuePx(50),
  backgroundColor: theme.colorsZolt.brands.purpleShadowDark,
}));
