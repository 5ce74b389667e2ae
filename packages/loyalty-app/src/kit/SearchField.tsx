import { fieldNamed } from '@zq-bc/design-system';
import { useRef, useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { bareInput } from './bareInput';
import { type IconName, KitIcon, type KitIconProps } from './KitIcon';
import { textScaling } from './Text';
import { Touchable } from './Touchable';
import { useThemeContext } from './theme';

export interface SearchFieldProps extends Omit<TextInputProps, 'style'> {
  iconLeft?: IconName;
  iconRight?: IconName;
  iconRightHide?: boolean;
  iconLeftProps?: Partial<KitIconProps>;
  iconRightProps?: Partial<KitIconProps>;
  iconLeftPress?: () => void;
  /** The place to empty `value`, which the field doesn't do itself. */
  iconRightPress?: () => void;
  iconLeftAccessibilityLabel?: string;
  iconRightAccessibilityLabel?: string;
  /** Tells of the text only when nothing more has been typed for so many milliseconds. */
  changeDebounce?: number;
  style?: StyleProp<ViewStyle>;
}

/** Tells of a text after a pause. `typed` is what waits until then. */
function useDelayedReport(report?: (text: string) => void, delay?: number) {
  const [typed, setTyped] = useState<string>();
  const waiting = useRef<{ timer: ReturnType<typeof setTimeout>; deliver: () => void }>(undefined);

  const change = (text: string) => {
    if (delay === undefined) return report?.(text);
    clearTimeout(waiting.current?.timer);
    const deliver = () => {
      clearTimeout(waiting.current?.timer);
      waiting.current = undefined;
      setTyped(undefined);
      report?.(text);
    };
    setTyped(text);
    waiting.current = { timer: setTimeout(deliver, delay), deliver };
  };
  return { typed, change, deliver: () => waiting.current?.deliver() };
}

export function SearchField({
  iconLeft = 'search',
  iconRight = 'times-circle',
  iconRightHide = false,
  iconLeftProps,
  iconRightProps,
  iconLeftPress,
  iconRightPress,
  iconLeftAccessibilityLabel = 'icone lupa, clique duas vezes para pesquisar',
  iconRightAccessibilityLabel = 'icone x, clique duas vezes para limpar campo de texto pesquisa',
  changeDebounce,
  value,
  editable = true,
  autoFocus = false,
  onFocus,
  onBlur,
  onChangeText,
  accessibilityLabel = 'pesquisa',
  style,
  ...input
}: SearchFieldProps) {
  const { colorsZolt, fontsZolt, typography } = useThemeContext().theme;
  const { greys, brands, status, dividersBorders } = colorsZolt;
  const [isFocused, setFocused] = useState(autoFocus);
  const report = useDelayedReport(onChangeText, changeDebounce);

  const text = value === undefined ? undefined : (report.typed ?? value);
  const ground = editable ? greys.white : greys.grey2;
  const restingLine = editable ? dividersBorders.inputBorder : greys.grey2;
  const iconPress = (press?: () => void) => () => {
    report.deliver();
    press?.();
  };

  return (
    <View
      style={[
        {
          width: '100%',
          flexDirection: 'row',
          alignItems: 'center',
          borderWidth: 2,
          borderRadius: 4,
          borderColor: isFocused ? brands.primary : restingLine,
          backgroundColor: ground,
        },
        style,
      ]}
    >
      <Touchable
        accessibilityLabel={iconLeftAccessibilityLabel}
        style={iconBox}
        onPress={iconPress(iconLeftPress)}
      >
        <KitIcon source={iconLeft} color={greys.grey5} {...iconLeftProps} />
      </Touchable>
      <TextInput
        {...textScaling}
        placeholderTextColor={greys.grey5}
        {...input}
        value={text}
        editable={editable}
        autoFocus={autoFocus}
        {...fieldNamed(accessibilityLabel, { ...input, value: text })}
        onChangeText={report.change}
        onFocus={event => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={event => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[
          bareInput,
          {
            minHeight: 44,
            paddingBottom: 2,
            fontFamily: fontsZolt.regular,
            fontSize: typography.body1.size,
            color: isFocused ? greys.grey8 : greys.grey5,
          },
        ]}
      />
      {!iconRightHide && (
        <Touchable
          accessibilityLabel={iconRightAccessibilityLabel}
          style={iconBox}
          onPress={iconPress(iconRightPress)}
        >
          <KitIcon source={iconRight} color={status.errorDark} {...iconRightProps} />
        </Touchable>
      )}
    </View>
  );
}

const iconBox = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } as const;
