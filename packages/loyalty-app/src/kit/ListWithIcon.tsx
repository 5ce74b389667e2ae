import type { ComponentType } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { type IconSource, KitIcon } from './KitIcon';
import { Separator } from './Separator';
import { Text } from './Text';
import { Touchable, type TouchableProps } from './Touchable';
import { ValuePx } from './theme';

export interface ListWithIconProps extends Omit<TouchableProps, 'children' | 'disabled'> {
  title: string;
  subtitle?: string;
  label?: string;
  isIconLeft?: boolean;
  iconLeftSvg?: ComponentType<{ width: number; height: number }>;
  iconSourceLeft?: { icon: IconSource; color?: string };
  isIconRight?: boolean;
  iconSourceRight?: { icon: IconSource; size?: number; color?: string };
  withSeparator?: boolean;
  disableTouch?: boolean;
  /** Looks dimmed; `disableTouch` alone stops its presses. */
  disabled?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /** Puts the label as far from the title as a text of its own. */
  labelCustomSpace?: boolean;
}

/** A row of a menu or a list. */
export function ListWithIcon({
  title,
  subtitle,
  label,
  isIconLeft = false,
  iconLeftSvg: LeftPicture,
  iconSourceLeft,
  isIconRight = false,
  iconSourceRight,
  withSeparator = false,
  disableTouch = false,
  disabled = false,
  titleStyle,
  labelStyle,
  numberOfLines,
  labelCustomSpace = false,
  ...touchable
}: ListWithIconProps) {
  const edge = ValuePx(24);
  const leftIcon =
    LeftPicture && !iconSourceLeft ? (
      <LeftPicture width={edge} height={edge} />
    ) : (
      !LeftPicture &&
      iconSourceLeft && <KitIcon {...iconSourceLeft} source={iconSourceLeft.icon} size={edge} />
    );

  return (
    <Touchable
      role={disableTouch || !touchable.onPress ? undefined : 'button'}
      {...touchable}
      disabled={disableTouch}
    >
      <View
        style={{
          minHeight: ValuePx(56),
          justifyContent: 'center',
          paddingVertical: ValuePx(12),
          paddingHorizontal: 16,
        }}
      >
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: ValuePx(12) }}>
          {isIconLeft && leftIcon}
          <View style={{ flex: 1, minWidth: 0 }}>
            <Text colorName={disabled ? 'grey5' : 'grey8'} style={titleStyle}>
              {title}
            </Text>
            {Boolean(subtitle) && (
              <Text type="body2" colorName="grey5">
                {subtitle}
              </Text>
            )}
          </View>
          <View style={{ minWidth: 20, alignItems: 'flex-end' }}>
            {isIconRight && iconSourceRight && <KitIcon {...iconSourceRight} source={iconSourceRight.icon} />}
          </View>
        </View>
        {Boolean(label) && (
          <View style={{ marginTop: labelCustomSpace ? ValuePx(16) : 0 }}>
            <Text type="body2" colorName="grey5" numberOfLines={numberOfLines} style={labelStyle}>
              {label}
            </Text>
          </View>
        )}
      </View>
      {withSeparator && <Separator style={{ width: 'auto', marginLeft: 16 }} />}
    </Touchable>
  );
}
