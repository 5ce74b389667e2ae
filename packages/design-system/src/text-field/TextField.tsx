import { type Ref, useId, useImperativeHandle, useState } from 'react';
import {
  Animated,
  Keyboard,
  Platform,
  Pressable,
  type TextInputInstance,
  type TextInputProps,
  View,
} from 'react-native';
import { fieldDescribedBy } from '../field/describedBy';
import { FieldBox, FieldInput } from '../field/FieldBox';
import { FieldLabel } from '../field/FieldLabel';
import { HelperText } from '../field/HelperText';
import { useFieldLook } from '../field/useFieldLook';
import { useTextEntry } from '../field/useTextEntry';
import { Icon } from '../icon/Icon';
import type { MaskRules } from '../mask/maskRules';
import { useMaskedText } from '../mask/useMaskedText';
import { styled } from '../theme/styled';
import { useTokens } from '../theme/ThemeProvider';
import { PasswordTag } from './PasswordTag';

export interface TextFieldProps extends Omit<TextInputProps, 'style' | 'multiline' | 'defaultValue'> {
  label?: string;
  initialValue?: string;
  error?: boolean;
  /** Shown only while `error` is set. */
  errorMessage?: string;
  helperText?: string;
  disabled?: boolean;
  fullWidth?: boolean;
  leadingIcon?: string;
  /** The field shows and tells the text as this mask writes it. */
  mask?: MaskRules;
  /** The input itself, for its owner to give it the focus. */
  inputRef?: Ref<TextInputInstance>;
}

const unmasked: MaskRules = {};

export function TextField({
  label,
  value,
  initialValue = '',
  error = false,
  errorMessage,
  helperText,
  disabled = false,
  fullWidth = false,
  leadingIcon,
  mask = unmasked,
  inputRef,
  secureTextEntry = false,
  accessibilityLabel = label,
  onChangeText,
  onFocus,
  onBlur,
  ...input
}: TextFieldProps) {
  const theme = useTokens();
  const { text, focused, entry } = useTextEntry({ value, initialValue, onChangeText, onFocus, onBlur });
  const masked = useMaskedText(mask, text);
  useImperativeHandle(inputRef, () => masked.input.current as TextInputInstance, [masked.input]);
  const [hidden, setHidden] = useState(true);
  const { opacity, frame } = useFieldLook({ disabled, focused, error });
  const noteId = useId();
  const note = error && errorMessage ? errorMessage : helperText;
  const isSecret = secureTextEntry && hidden;

  const focus = () => {
    const { current } = masked.input;
    // The back key leaves the focus in a field whose keyboard it closes, and only a new focus brings that back.
    if (Platform.OS === 'android' && current?.isFocused() && !Keyboard.isVisible()) current.blur();
    current?.focus();
  };

  return (
    <Container style={{ opacity, width: fullWidth ? '100%' : undefined }}>
      {/* A tap beside the text reaches it too. */}
      <Pressable accessible={false} tabIndex={-1} disabled={disabled} onPress={focus}>
        <FieldBox style={frame}>
          {leadingIcon && <Icon symbol={leadingIcon} size="medium" colorName="colorContent500" />}
          <Column>
            {label && (
              <FieldLabel raised={focused || text !== '' || input.placeholder !== undefined} error={error}>
                {label}
              </FieldLabel>
            )}
            <FieldInput
              placeholderTextColor={theme.colorContent500}
              {...input}
              {...entry}
              ref={masked.input}
              onChangeText={typed => entry.onChangeText(masked.mask(typed))}
              editable={!disabled}
              secureTextEntry={isSecret}
              // A keyboard would learn a password that is shown.
              autoCorrect={secureTextEntry ? false : input.autoCorrect}
              accessibilityLabel={accessibilityLabel}
              aria-invalid={error}
              {...fieldDescribedBy(noteId, note, {
                ...input,
                accessibilityLabel,
                value: text,
                secureTextEntry: isSecret,
              })}
            />
          </Column>
          {secureTextEntry && (
            <PasswordTag
              of={accessibilityLabel}
              hidden={hidden}
              disabled={disabled}
              onPress={() => setHidden(!hidden)}
            />
          )}
        </FieldBox>
      </Pressable>
      <HelperText id={noteId} message={note} error={error} disabled={disabled} />
    </Container>
  );
}

const Container = styled(Animated.View)({ flexShrink: 1 });

const Column = styled(View)(theme => ({
  flex: 1,
  minWidth: 0,
  paddingVertical: theme.spacingStackMicro,
}));
