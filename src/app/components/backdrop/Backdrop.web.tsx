import { View, type ViewProps } from 'react-native';
import type { BackdropProps } from './Backdrop';

/** Takes clicks but never the focus: keyboards close with Escape, and land on something that can be seen. */
export const Backdrop = ({ onPress, style, testID }: BackdropProps) => (
  <View {...({ onClick: onPress } as ViewProps)} style={style} testID={testID} />
);
