import { ActivityIndicator, type StyleProp, type TextStyle, View } from 'react-native';
import { type IconSource, KitIcon } from './KitIcon';
import { hitSlopFor, Touchable, type TouchableProps } from './Touchable';
import { useThemeContext, ValuePx } from './theme';

export interface IconButtonProps extends Omit<TouchableProps, 'children' | 'disabled'> {
  iconSource?: IconSource;
  disabled?: boolean;
  loading?: boolean;
  small?: boolean;
  big?: boolean;
  /** A colour itself, such as "transparent". */
  buttonBackgroundColor?: string;
  /** Its `color` is the icon's. */
  iconStyle?: StyleProp<TextStyle>;
}

const SIZES = {
  small: { height: 24, icon: 16 },
  big: { height: 40, icon: 24 },
  regular: { height: 32, icon: 18 },
};

/** What the icons that lead out of a screen are read as, where the caller says nothing. */
const labels: Partial<Record<string, string>> = {
  'chevron-left': 'Voltar',
  times: 'Fechar',
  search: 'Pesquisar',
};

export function IconButton({
  iconSource,
  disabled = false,
  loading = false,
  small = false,
  big = false,
  buttonBackgroundColor,
  style,
  iconStyle,
  ...touchable
}: IconButtonProps) {
  const { brands, greys, types } = useThemeContext().theme.colorsZolt;
  if (loading) return <ActivityIndicator size="small" color={greys.white} aria-label="Carregando" />;
  const { height, icon } = SIZES[small ? 'small' : big ? 'big' : 'regular'];
  const enabledColor = buttonBackgroundColor ?? brands.primary;

  return (
    <View style={{ flexDirection: 'row' }}>
      <Touchable
        accessibilityLabel={typeof iconSource === 'string' ? labels[iconSource] : undefined}
        hitSlop={hitSlopFor(ValuePx(height))}
        {...touchable}
        disabled={disabled}
        style={[
          {
            width: '100%',
            height: ValuePx(height),
            alignItems: 'center',
            justifyContent: 'center',
            borderRadius: ValuePx(35),
            backgroundColor: disabled ? types.disabled : enabledColor,
          },
          style,
        ]}
      >
        {iconSource && (
          <KitIcon source={iconSource} size={ValuePx(icon)} color={brands.secondary} style={iconStyle} />
        )}
      </Touchable>
    </View>
  );
}
