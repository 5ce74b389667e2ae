import { use } from 'react';
import { Pressable, type PressableProps, StyleSheet } from 'react-native';
import { AdClick } from './AdClick';

/** An invisible layer over a part of an ad: a press is reported to the ad server, then does what it is for. */
export function Triggerable({
  onPress,
  style,
  ...props
}: Omit<PressableProps, 'style'> & { style?: object }) {
  const reportClick = use(AdClick);
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      style={[StyleSheet.absoluteFill, { zIndex: 1 }, style]}
      onPress={event => {
        reportClick();
        onPress?.(event);
      }}
    />
  );
}
