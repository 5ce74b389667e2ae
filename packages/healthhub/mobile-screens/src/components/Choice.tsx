import { Icon } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

interface ChoiceProps extends Pick<PressableProps, 'testID'> {
  label: string;
  /** Follows the label in plain letters. */
  detail?: string;
  iconName?: string;
  isChosen: boolean;
  /** Several can be chosen at once. */
  isOneOfMany?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** One of the things that a step of the booking offers. */
export function Choice(props: ChoiceProps) {
  const { label, detail, iconName, isChosen, isOneOfMany, disabled, style, testID, onPress } = props;
  const theme = useRefInject('Theme');
  const look = {
    borderColor: theme.get(isChosen ? 'colors.globalBrand500' : 'colors.globalBackground300'),
    backgroundColor: theme.get(isChosen ? 'colors.globalBrand100' : 'colors.globalBackgroundWhite'),
  };
  return (
    <Pressable
      role={isOneOfMany ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      accessibilityLabel={[label, detail].filter(Boolean).join(' ')}
      testID={testID}
      disabled={disabled}
      style={({ pressed }) => [styles.box, look, pressed && styles.pressed, style]}
      onPress={onPress}
    >
      {iconName && <Icon symbol={iconName} size="medium" color={theme.get('colors.globalBrand500')} />}
      <View style={styles.texts}>
        <BrandText
          isStrong
          size={14}
          color={disabled ? 'colors.globalContent500' : undefined}
          style={disabled && styles.taken}
        >
          {label}
        </BrandText>
        {detail && (
          <BrandText isQuiet size={14}>
            {detail}
          </BrandText>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
  texts: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  taken: { textDecorationLine: 'line-through' },
  pressed: { opacity: 0.6 },
});
