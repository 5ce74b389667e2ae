import type { RefObject } from 'react';
import { Dimensions, type HostInstance } from 'react-native';

export type Place = RefObject<HostInstance | null>;

/** Tells whether a place is less than so many screens away; nothing while it is hidden and has none. */
export function findNearness(place: Place, screens: number, tell: (isNear: boolean) => void): void {
  place.current?.measureInWindow((_x, top, width, height) => {
    const screen = Dimensions.get('window').height;
    if (width !== 0) tell(top < (1 + screens) * screen && top + height > -screens * screen);
  });
}
