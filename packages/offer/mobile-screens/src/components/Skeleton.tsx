import { useRefInject } from '@zq-bc/ports';
import { type DimensionValue, View, type ViewProps } from 'react-native';

interface SkeletonProps {
  height: number;
  width?: DimensionValue;
  style?: ViewProps['style'];
}

/** Stands for what is still loading. */
export function Skeleton({ height, width, style }: SkeletonProps) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBackground200');
  return <View aria-hidden style={[{ height, width, borderRadius: 8, backgroundColor }, style]} />;
}
