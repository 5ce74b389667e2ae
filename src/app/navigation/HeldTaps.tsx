import type { ReactNode } from 'react';
import { View } from 'react-native';

export interface HeldTapsProps {
  /** Whether the page in front is held, for it has sent something. */
  isHeld: () => boolean;
  children: ReactNode;
}

/** A held page takes no taps; what lies over it in a window of its own does. */
export const HeldTaps = ({ isHeld, children }: HeldTapsProps) => (
  <View style={{ flex: 1 }} onStartShouldSetResponderCapture={isHeld}>
    {children}
  </View>
);
