import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** An area that dims while it is pressed. */
export const Touchable = ({ style, ...props }: TouchableProps) => (
  <Pressable role="button" {...props} style={({ pressed }) => [style, pressed && { opacity: 0.4 }]} />
);

/** What a control lacks to a finger's width, on each side. */
export const hitSlopFor = (height: number) => Math.max(0, (44 - height) / 2);
