import { fieldDescribedBy, type MaskRules, masks, useMaskedText } from '@zq-bc/design-system';
import { type Ref, useId, useImperativeHandle, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { BorderLabel } from './BorderLabel';
import { bareInput } from './bareInput';
import { FieldMessage } from './FieldMessage';
import { type IconName, KitIcon, type KitIconProps } from './KitIcon';
import { Text, textScaling, typeStyle } from './Text';
import { Touchable } from './Touchable';
import { useThemeContext, type ZoltTheme } from './theme';

const patterns = {
  'zip-code': '99999-999',
  cpf: masks.cpf.mask,
  'credit-card': '9999 9999 9999 9999',
  datetime: '99/99',
};

export interface TextFieldProps extends Omit<TextInputProps, 'style' | 'onChangeText'> {
  label?: string;
  value?: string;
  /** What is typed is shown and told in this form. Money is whole, with dots between the thousands. */
  type?: keyof typeof patterns | 'money' | 'custom';
  /** The form of "custom", in which "9" takes a digit. The others have one form each, which may be named too. */
  options?: {
    mask?: string;
    translation?: object;
    format?: 'MM/YY';
    obfuscated?: false;
    precision?: 0;
    separator?: ',';
    delimiter?: '.';
    unit?: '';
    suffixUnit?: '';
  };
  /** Tells the number of "money" beside the text; none for an empty field. */
  includeRawValueInChangeText?: boolean;
  onChangeText?: (text: string, value?: number) => void;
  status?: 'default' | 'error' | 'success';
  /** Shown only while the status is "error". */
  message?: string;
  icon?: IconName;
  iconProps?: Partial<KitIconProps>;
  iconPress?: () => void;
  iconAccessibilityLabel?: string;
  /** Draws no line between the text and the icon. */
  noIconBorder?: boolean;
  /** A large text over a line, in place of the box. */
  noField?: boolean;
  /** Of the box and of its text. */
  style?: StyleProp<TextStyle>;
  ref?: Ref<TextInputInstance>;
}

function rulesOf({ type, options }: TextFieldProps): MaskRules {
  if (type === 'money') return masks.amount;
  return { mask: type === 'custom' ? options?.mask : type && patterns[type] };
}

/** The styles of a text, apart from those of the box around it. */
function splitStyle(style: StyleProp<TextStyle>): { text: TextStyle; box: ViewStyle } {
  const { color, fontFamily, fontSize, fontWeight, lineHeight, textAlign, ...box } =
    StyleSheet.flatten(style) ?? {};
  const text = { color, fontFamily, fontSize, fontWeight, lineHeight, textAlign };
  const given = Object.entries(text).filter(([, value]) => value !== undefined);
  return { text: Object.fromEntries(given), box };
}

interface FieldState extends Pick<TextFieldProps, 'status'> {
  editable: boolean;
  isFocused: boolean;
}

function lookOf({ status: statusColors, ...colors }: ZoltTheme['colorsZolt'], state: FieldState) {
  const { greys, brands, backgrounds, dividersBorders } = colors;
  const { status, editable, isFocused } = state;
  const icon = greys.grey5;
  if (!editable) return { line: greys.grey2, ground: greys.grey2, text: greys.grey8, icon };
  if (status === 'error') {
    const { error, errorLight, errorDark } = statusColors;
    return { line: error, ground: errorLight, text: errorDark, icon: errorDark };
  }
  if (status === 'success') {
    const { success, successLight, successDark } = statusColors;
    return { line: success, ground: successLight, text: success, icon: successDark };
  }
  const line = isFocused ? brands.primary : dividersBorders.inputBorder;
  return { line, ground: backgrounds.lightDefault, text: greys.grey8, icon };
}

export function TextField(props: TextFieldProps) {
  const {
    label,
    value = '',
    type,
    options: _options,
    includeRawValueInChangeText = false,
    onChangeText,
    status = 'default',
    message,
    icon = status === 'success' ? 'check-circle' : undefined,
    iconProps,
    iconPress,
    iconAccessibilityLabel,
    noIconBorder = false,
    noField = false,
    editable = true,
    style,
    ref,
    onFocus,
    onBlur,
    accessibilityLabel = label,
    ...input
  } = props;
  const { theme } = useThemeContext();
  const { colorsZolt, fontsZolt } = theme;
  const [isFocused, setFocused] = useState(false);
  const masked = useMaskedText(rulesOf(props), value);
  useImperativeHandle(ref, () => masked.input.current as TextInputInstance, [masked.input]);
  const messageId = useId();
  const isWrong = status === 'error';
  const own = splitStyle(style);
  const look = lookOf(colorsZolt, { status, editable, isFocused });

  const change = (typed: string) => {
    const text = masked.mask(typed);
    if (type !== 'money' || !includeRawValueInChangeText) return onChangeText?.(text);
    onChangeText?.(text, text === '' ? undefined : Number(text.replaceAll('.', '')));
  };

  const sign = icon && <KitIcon source={icon} size={20} color={look.icon} {...iconProps} />;
  const signStyle = [
    styles.icon,
    !noIconBorder && !noField && { borderLeftWidth: 1, borderColor: look.line },
  ];

  return (
    <View style={{ width: '100%' }}>
      {noField && Boolean(label) && (
        <Text type="cap1" bold colorName="grey6" aria-hidden>
          {label}
        </Text>
      )}
      <View
        style={[
          noField ? styles.line : styles.box,
          { borderColor: look.line },
          !noField && { backgroundColor: look.ground },
          own.box,
        ]}
      >
        <TextInput
          {...textScaling}
          placeholderTextColor={colorsZolt.greys.grey5}
          {...input}
          ref={masked.input}
          value={value}
          editable={editable}
          accessibilityLabel={accessibilityLabel}
          aria-invalid={isWrong}
          {...fieldDescribedBy(messageId, isWrong ? message : undefined, {
            ...input,
            accessibilityLabel,
            value,
          })}
          onChangeText={change}
          onFocus={event => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={event => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[
            noField ? bareInput : styles.input,
            {
              fontFamily: fontsZolt.regular,
              fontSize: typeStyle(theme, noField ? 'h2' : 'body1').fontSize,
              color: noField ? look.text : colorsZolt.greys.grey8,
            },
            own.text,
          ]}
        />
        {sign &&
          (iconPress ? (
            <Touchable accessibilityLabel={iconAccessibilityLabel} style={signStyle} onPress={iconPress}>
              {sign}
            </Touchable>
          ) : (
            <View style={signStyle}>{sign}</View>
          ))}
      </View>
      {!noField && label ? <BorderLabel ground={look.ground}>{label}</BorderLabel> : null}
      {isWrong && <FieldMessage id={messageId} message={message} />}
    </View>
  );
}

const row = { flexDirection: 'row', alignItems: 'center', minHeight: 48 } as const;

const styles = StyleSheet.create({
  box: { ...row, borderWidth: 2, borderRadius: 4 },
  line: { ...row, borderBottomWidth: 2 },
  /** Clear of the name on the border, which may be large. */
  input: { ...bareInput, alignSelf: 'stretch', paddingTop: 10, paddingBottom: 8, paddingHorizontal: 12 },
  icon: { minWidth: 44, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
