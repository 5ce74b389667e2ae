import { useMessageFloor } from '@zq-bc/ports';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { hues, styled } from '~/app/core/theme';

/** The bar at the foot of a step, with its buttons. Messages show above it. */
export function ButtonContainer({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(0);
  useMessageFloor(height);
  return <Bar onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</Bar>;
}

const Bar = styled(View)(({ color, spacing }) => ({
  width: '100%',
  padding: spacing.gutter,
  backgroundColor: color.white,
  boxShadow: `0 -2px 8px ${hues.shadow.foot}`,
}));
