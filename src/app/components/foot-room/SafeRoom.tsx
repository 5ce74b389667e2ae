import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface SafeRoomProps extends ViewProps {
  edges?: readonly ('top' | 'bottom')[];
}

/** Keeps clear of the phone's own bars, but for those that what is around it has kept clear already. */
export function SafeRoom({ edges = ['top', 'bottom'], style, ...props }: SafeRoomProps) {
  const { top, bottom } = useSafeAreaInsets();
  const room = {
    paddingTop: edges.includes('top') ? top : 0,
    paddingBottom: edges.includes('bottom') ? bottom : 0,
  };
  return <View {...props} style={[room, style]} />;
}
