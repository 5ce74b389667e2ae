import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/**
 * A row's size is told a moment after it was drawn, and the list fails when it hears of a row that it no longer has. So
 * a size goes to whom the row belongs by then, if to anybody.
 */
function Cell({ onLayout, ...props }: ComponentProps<typeof View>) {
  const listener = useRef<ViewProps['onLayout']>(undefined);
  useLayoutEffect(() => {
    listener.current = onLayout;
    return () => {
      listener.current = undefined;
    };
  }, [onLayout]);
  return <View {...props} onLayout={event => listener.current?.(event)} />;
}

/** A list that reuses its rows, for what may be long. */
export const LongList = <Item,>(props: FlashListProps<Item>) => (
  <FlashList CellRendererComponent={Cell} {...props} />
);
