import { Pressable, type PressableProps, View, type ViewProps, type ViewStyle } from 'react-native';

interface BoxProps extends ViewProps, Pick<PressableProps, 'onPress' | 'onPressIn' | 'onPressOut'> {
  flex?: number | 'none';
  row?: boolean;
  column?: boolean;
  gap?: number;
  /** Across the direction. */
  aCenter?: boolean;
  aStart?: boolean;
  aEnd?: boolean;
  /** Along the direction. */
  jCenter?: boolean;
  jStart?: boolean;
  jEnd?: boolean;
}

function placeOf(isCenter?: boolean, isStart?: boolean, isEnd?: boolean) {
  if (isCenter) return 'center';
  if (isStart) return 'flex-start';
  return isEnd ? 'flex-end' : undefined;
}

/** Lays out what it holds. */
export function Box(props: BoxProps) {
  const { flex, row, column, gap, aCenter, aStart, aEnd, jCenter, jStart, jEnd, style, ...view } = props;
  const layout: ViewStyle = {
    flex: flex === 'none' ? -1 : flex,
    flexDirection: row ? 'row' : 'column',
    alignItems: placeOf(aCenter, aStart, aEnd),
    justifyContent: placeOf(jCenter, jStart, jEnd),
    gap,
  };
  const Ground = view.onPress ? Pressable : View;
  return <Ground {...view} style={[layout, style]} />;
}
