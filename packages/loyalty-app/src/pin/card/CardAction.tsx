import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type TextStyle } from 'react-native';
import { CardText } from './CardText';

export interface CardActionProps {
  /** The label */
  children?: ReactNode;
  style?: StyleProp<TextStyle>;
  disabled?: boolean;
}

export const CardAction = ({
  children,
  style,
  disabled,
  onPress,
}: CardActionProps & { onPress: () => void }) => (
  <Pressable role="button" disabled={disabled} hitSlop={14} onPress={onPress}>
    <CardText style={style}>{children}</CardText>
  </Pressable>
);
