import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type IconSource, KitIcon } from './KitIcon';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { styled, useThemeContext, ValuePx } from './theme';

export interface ServiceCardProps {
  text?: string;
  icon: IconSource;
  iconColor?: string;
  textColor?: string;
  disabled?: boolean;
  /** Without it the tile takes no room. */
  visible?: boolean;
  isNew?: boolean;
  removeBackground?: boolean;
  hint?: string;
  /** What the tile is read as. */
  titleHint?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A tile that opens one of the programme's services. */
export function ServiceCard({
  text,
  icon,
  iconColor,
  textColor,
  disabled = false,
  visible = false,
  isNew = false,
  removeBackground = false,
  hint,
  titleHint,
  testID,
  style,
  onPress,
}: ServiceCardProps) {
  const { greys } = useThemeContext().theme.colorsZolt;
  return (
    <Touchable
      accessibilityLabel={titleHint}
      accessibilityHint={hint}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={[
        {
          display: visible ? 'flex' : 'none',
          width: ValuePx(88),
          minHeight: ValuePx(125),
          alignItems: 'center',
          justifyContent: 'space-between',
          gap: ValuePx(8),
          paddingTop: ValuePx(16),
          paddingBottom: ValuePx(24),
          paddingHorizontal: ValuePx(9),
          borderRadius: 8,
          zIndex: 95,
          backgroundColor: removeBackground ? undefined : greys.grey1,
        },
        style,
      ]}
    >
      {isNew && (
        <Badge>
          <Text type="cap2" bold colorName="white">
            Novo
          </Text>
        </Badge>
      )}
      <Text
        type="body2"
        bold
        align="center"
        style={{ color: disabled ? greys.grey3 : (textColor ?? greys.grey8) }}
      >
        {text}
      </Text>
      <KitIcon source={icon} size={ValuePx(32)} color={disabled ? greys.grey3 : (iconColor ?? greys.grey5)} />
    </Touchable>
  );
}

const Badge = styled(View)(theme => ({
  position: 'absolute',
  right: 0,
  top: ValuePx(-4),
  minWidth: ValuePx(38),
  minHeight: ValuePx(13),
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: ValuePx(100),
  backgroundColor: theme.colorsZolt.brands.purpleShadowDark,
}));
