import type { FocusEvent } from 'react';
import { Platform, type ViewProps } from 'react-native';

const isBrowser = Platform.OS === 'web';

/** In a browser a press takes the focus from the search box, which would close the overlay before the press counts. */
export const keepFocus = Platform.select({
  web: { onMouseDown: (event: MouseEvent) => event.preventDefault() } as unknown as ViewProps,
});

/**
 * What closes a search's suggestions when the customer goes elsewhere. Phones tell of the search box alone. In a
 * browser the Tab key leads from there into the suggestions, which belong to the same area.
 */
export function closeOnLeave(close: () => void) {
  const leave = ({ currentTarget, relatedTarget }: FocusEvent) => {
    if (!currentTarget.contains(relatedTarget)) close();
  };
  return {
    area: isBrowser ? ({ onBlur: leave } as unknown as ViewProps) : undefined,
    field: isBrowser ? undefined : { onBlur: close },
  };
}

/**
 * Hides what an open search covers; on phones it goes. In a browser the Tab key still leads there, which closes the search.
 */
export const coverFor = (close: () => void): ViewProps | undefined =>
  isBrowser ? { style: { height: 0, overflow: 'hidden' }, onFocus: close } : undefined;
