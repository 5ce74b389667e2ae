import { createContext, type Ref, use, useRef, useState } from 'react';
import { type HostInstance, View, type ViewProps } from 'react-native';
import type { Place } from './findNearness';
import { useSpared } from './useSpared';

interface RoomProps extends ViewProps {
  isEmpty: boolean;
  ref?: Ref<HostInstance>;
}

/** Keeps its size while it is empty. */
function Room({ isEmpty, ref, style, onLayout, onFocusCapture, children }: RoomProps) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  return (
    <View
      ref={ref}
      style={[style, isEmpty && size]}
      onFocusCapture={onFocusCapture}
      onLayout={event => {
        const { width, height } = event.nativeEvent.layout;
        if (width > 0) setSize({ width, height });
        onLayout?.(event);
      }}
    >
      {(!isEmpty || !size) && children}
    </View>
  );
}

/** What keeps nothing of its own, and so can be drawn anew. On a covered page it goes where nobody sees it. */
export function Spared({ children }: ViewProps) {
  const place = useRef<HostInstance>(null);
  return (
    <Room ref={place} isEmpty={useSpared(place)}>
      {children}
    </Room>
  );
}

const AreCellsSpared = createContext(false);

/** Around a list whose cells are `SparedCell`s: they go as `Spared` does, while the list stays where it was scrolled to. */
export function SparedCells({ place, ...props }: ViewProps & { place?: Place }) {
  const own = useRef<HostInstance>(null);
  const areSpared = useSpared(place ?? own);
  return (
    <AreCellsSpared value={areSpared}>
      <View ref={place ?? own} collapsable={false} {...props} />
    </AreCellsSpared>
  );
}

/** For a list's `CellRendererComponent`. */
export const SparedCell = (cell: ViewProps) => <Room isEmpty={use(AreCellsSpared)} {...cell} />;
