import { useId, useRef, useState } from 'react';
import { Platform, type TextInputInstance, type TextInputProps, View } from 'react-native';
import { Button, type ButtonProps } from '../button/Button';
import { fieldDescribedBy } from '../field/describedBy';
import { HelperText } from '../field/HelperText';
import { selectOnFocus } from '../field/selectOnFocus';
import { styled } from '../theme/styled';
import { DigitField } from './DigitField';
import { spreadDigits } from './spreadDigits';

const USUAL_LENGTH = 6;

export interface InputTokenProps {
  autoFocus?: boolean;
  disabled?: boolean;
  /** Keeps the fields from being edited, but not their look. */
  disableInputs?: boolean;
  error?: boolean;
  helperText?: string;
  /** Told the whole code typed so far. */
  onChangeText?: (code: string) => void;
  /** One entry for each digit of the code. */
  inputsProps?: { testID?: string; accessibilityLabel?: string }[];
  primaryButtonProps?: ButtonProps;
  secondaryButtonProps?: ButtonProps;
  onBlur?: TextInputProps['onBlur'];
}

export function InputToken({
  autoFocus = false,
  disabled = false,
  disableInputs = false,
  error = false,
  helperText,
  onChangeText,
  inputsProps = [],
  primaryButtonProps,
  secondaryButtonProps,
  onBlur,
}: InputTokenProps) {
  const [digits, setDigits] = useState<string[]>(() => Array(inputsProps.length || USUAL_LENGTH).fill(''));
  const [focused, setFocused] = useState<number>();
  const fields = useRef<(TextInputInstance | null)[]>([]);
  const isBrowser = Platform.OS === 'web';
  const noteId = useId();

  const hold = (next: string[]) => {
    setDigits(next);
    onChangeText?.(next.join(''));
  };

  const change = (place: number, text: string) => {
    const next = spreadDigits(digits, place, text);
    hold(next);
    const firstEmpty = next.indexOf('', place);
    if (text) fields.current[firstEmpty < 0 ? next.length - 1 : firstEmpty]?.focus();
  };

  /** A refused code is typed anew from here on: over the old digits, each new one would make another wrong code. */
  const enter = (place: number) => {
    setFocused(place);
    if (error && digits[place]) hold(digits.map((digit, other) => (other < place ? digit : '')));
  };

  const goBack = (place: number) => {
    if (digits[place] || place === 0) return;
    change(place - 1, '');
    fields.current[place - 1]?.focus();
  };

  return (
    <Container>
      <View>
        <Digits>
          {digits.map((digit, place) => {
            const named = {
              accessibilityLabel: `Dígito ${place + 1} de ${digits.length}`,
              ...inputsProps[place],
            };
            return (
              <DigitField
                // biome-ignore lint/suspicious/noArrayIndexKey: a digit is its place in the code
                key={place}
                {...named}
                ref={field => {
                  fields.current[place] = field;
                }}
                value={digit}
                autoFocus={autoFocus && place === 0}
                disabled={disabled}
                editable={!disabled && !disableInputs}
                error={error}
                aria-invalid={error}
                {...fieldDescribedBy(noteId, helperText, { ...named, value: digit })}
                focused={focused === place}
                onChangeText={text => change(place, text)}
                onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && goBack(place)}
                {...selectOnFocus(() => enter(place))}
                onBlur={event => {
                  setFocused(current => (current === place ? undefined : current));
                  if (isBrowser) onBlur?.(event);
                }}
              />
            );
          })}
        </Digits>
        <HelperText id={noteId} message={helperText} error={error} disabled={disabled} />
      </View>
      {primaryButtonProps && <Button fullWidth {...primaryButtonProps} />}
      {secondaryButtonProps && <Button fullWidth styleType="secondary" {...secondaryButtonProps} />}
    </Container>
  );
}

const Container = styled(View)(theme => ({ width: '100%', gap: theme.spacingStackTiny }));

const Digits = styled(View)(theme => ({
  flexDirection: 'row',
  justifyContent: 'center',
  gap: theme.spacingInlineMicro,
}));
