import { Platform, type ViewProps } from 'react-native';

/** In a browser a press takes the focus from the search box, which would close the overlay before the press counts. */
export const keepFocus = Platform.select({
  web: { onMouseDown: (event: MouseEvent) => event.preventDefault() } as unknown as ViewProps,
});
