import { Animate } from '@zq-bc/design-system';
import { type ReactNode, use, useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { useTheme } from '~/app/core/theme';
import { FieldLabelContext, FormFieldContext } from '../form';

interface FloatingLabelProps {
  label: string;
  children?: ReactNode;
}

/** A label inside an empty input, which moves above it when the input has the focus or a value. */
export function FloatingLabel({ label, children }: FloatingLabelProps) {
  const field = use(FormFieldContext);
  if (!field) throw new Error('<FloatingLabel /> must be wrapped in a <Form.Field> tag');
  const { color, fontFamily, fontSize, spacing } = useTheme();
  const isAbove = Boolean(field.focus || field.value);
  const [position] = useState(() => new Animated.Value(isAbove ? 1 : 0));

  useEffect(() => {
    const easing = Easing.inOut(Easing.cubic);
    Animate.timing(position, {
      toValue: isAbove ? 1 : 0,
      duration: 200,
      easing,
      useNativeDriver: false,
    }).start();
  }, [position, isAbove]);

  const between = (start: number, end: number) =>
    position.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  const ownColor = field.focus ? color.black : color.grayDark;
  return (
    <View style={{ paddingTop: spacing.xLarge }}>
      <FieldLabelContext value={label}>{children}</FieldLabelContext>
      <Animated.Text
        aria-hidden
        style={{
          position: 'absolute',
          pointerEvents: 'none',
          top: between(2 * spacing.large, 0),
          left: between(spacing.gutter, 0),
          fontSize: between(fontSize.medium, fontSize.xSmall),
          fontFamily: fontFamily.primary.regular,
          color: field.errors.length > 0 ? color.global.feedback.negative500 : ownColor,
        }}
      >
        {label}
      </Animated.Text>
    </View>
  );
}
