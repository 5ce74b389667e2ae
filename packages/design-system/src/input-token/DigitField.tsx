import type { Ref } from 'react';
import { Animated, type TextInputInstance, type TextInputProps } from 'react-native';
import { FieldInput } from '../field/FieldBox';
import { type FieldState, useFieldLook } from '../field/useFieldLook';
import { styled } from '../theme/styled';

interface DigitFieldProps extends FieldState, TextInputProps {
  ref?: Ref<TextInputInstance>;
}

/** One digit of a code. It takes more than one, so that a pasted code can be spread over its neighbours. */
export function DigitField({ disabled, focused, error, ...input }: DigitFieldProps) {
  const { opacity, frame } = useFieldLook({ disabled, focused, error });
  return (
    <Box style={{ opacity, ...frame }}>
      <Digit
        {...input}
        error={error}
        keyboardType="number-pad"
        inputMode="numeric"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        submitBehavior="blurAndSubmit"
      />
    </Box>
  );
}

const Box = styled(Animated.View)(theme => ({
  flexGrow: 1,
  flexBasis: 0,
  maxWidth: 56,
  borderWidth: theme.borderWidthHairline,
  borderRadius: theme.borderRadiusRounded,
  backgroundColor: theme.colorBackgroundWhite,
}));

const Digit = styled(FieldInput)<Pick<FieldState, 'error'>>((theme, { error }) => ({
  minHeight: 54,
  width: '100%',
  textAlign: 'center',
  fontSize: theme.fontSizeSmall,
  fontWeight: theme.fontWeightBold,
  color: error ? theme.colorFeedbackNegative500 : theme.colorContent900,
}));
