import { type IconSource, KitIcon } from './KitIcon';
import { Text } from './Text';
import { hitSlopFor, Touchable, type TouchableProps } from './Touchable';
import { useThemeContext, ValuePx } from './theme';

export interface FilterButtonProps extends Omit<TouchableProps, 'children'> {
  text: string;
  icon?: IconSource;
  /** Of the pill */
  color?: string;
  colorIcon?: string;
  textColor?: string;
}

const HEIGHT = 32;

/** A small pill with an icon, such as a filter that can be taken away */
export function FilterButton({ text, icon, color, colorIcon, textColor, ...touchable }: FilterButtonProps) {
  const { brands } = useThemeContext().theme.colorsZolt;
  return (
    <Touchable
      hitSlop={hitSlopFor(ValuePx(HEIGHT))}
      {...touchable}
      style={{
        minWidth: ValuePx(91),
        minHeight: ValuePx(HEIGHT),
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'flex-start',
        paddingHorizontal: 12,
        borderRadius: ValuePx(16),
        backgroundColor: color ?? brands.primaryLight,
      }}
    >
      {icon && <KitIcon source={icon} size={ValuePx(16)} color={colorIcon} style={{ marginRight: 8 }} />}
      <Text bold style={{ flexShrink: 1, color: textColor ?? brands.secondary }}>
        {text}
      </Text>
    </Touchable>
  );
}
