import { Animated, type TextInputProps } from 'react-native';
import { InternalUseButton } from '../button/InternalUseButton';
import { fieldNamed } from '../field/describedBy';
import { FieldBox, FieldInput } from '../field/FieldBox';
import { useFieldLook } from '../field/useFieldLook';
import { useTextEntry } from '../field/useTextEntry';
import { Icon } from '../icon/Icon';
import { useTokens } from '../theme/ThemeProvider';

export interface InternalUseSearchBarProps extends Omit<TextInputProps, 'style' | 'multiline'> {
  disabled: boolean;
  fullWidth: boolean;
  initialValue: string;
  /** Stands in the field as long as it is empty. */
  label: string;
  withVoiceCommand: boolean;
  onVoiceCommand?: () => void;
}

export function InternalUseSearchBar({
  disabled,
  fullWidth,
  initialValue,
  label,
  withVoiceCommand,
  onVoiceCommand,
  value,
  onChangeText,
  onFocus,
  onBlur,
  ...input
}: InternalUseSearchBarProps) {
  const theme = useTokens();
  const { text, focused, entry } = useTextEntry({ value, initialValue, onChangeText, onFocus, onBlur });
  const { opacity, frame } = useFieldLook({ disabled, focused });

  return (
    <Animated.View style={{ opacity, width: fullWidth ? '100%' : undefined }}>
      <FieldBox style={{ ...frame, minHeight: 48, paddingRight: theme.spacingInlineNano }}>
        <Icon symbol="zqicon-search" size="medium" colorName="colorContent500" />
        <FieldInput
          placeholder={label}
          placeholderTextColor={theme.colorContent500}
          returnKeyType="search"
          {...input}
          {...entry}
          {...fieldNamed(input.accessibilityLabel ?? label, { placeholder: label, ...input, value: text })}
          role="searchbox"
          editable={!disabled}
        />
        {text ? (
          <InternalUseButton
            styleType="secondary-icon-only"
            size="small"
            iconName="zqicon-dismiss"
            accessibilityLabel="Limpar"
            disabled={disabled}
            onPress={() => entry.onChangeText('')}
          />
        ) : (
          withVoiceCommand && (
            <InternalUseButton
              styleType="secondary-icon-only"
              size="small"
              iconName="zqicon-microphone"
              accessibilityLabel="Buscar por voz"
              disabled={disabled}
              onPress={onVoiceCommand}
            />
          )
        )}
      </FieldBox>
    </Animated.View>
  );
}
