import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

interface ButtonProps {
  label: string;
  onPress: () => void;
  bgColor: string;
  /** Outlined in place of filled. */
  variant?: 'secondary';
  borderRadius?: number;
  width?: number;
  disabled?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** A campaign's button, in the colour that the host gives it. */
export function Button({ label, onPress, bgColor, variant, borderRadius = 4, width, ...props }: ButtonProps) {
  const isOutlined = variant === 'secondary';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={props.disabled}
      onPress={onPress}
      testID={props.testID}
      style={[
        styles.area,
        { borderRadius, minWidth: width, borderColor: bgColor },
        { backgroundColor: isOutlined ? '#fff' : bgColor },
      ]}
    >
      {props.children}
      <Text style={[styles.label, { color: isOutlined ? bgColor : '#fff' }]}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
  },
  label: { flexShrink: 1, textAlign: 'center', fontFamily: 'Open Sans', fontSize: 14, fontWeight: 'bold' },
});
