import type { HostInstance } from 'react-native';
import { Navigation } from '~/app/core/navigation';
import type { HintParams } from './HintPage';

/** Explains something on the screen in a bubble below it. */
export function showHint(anchor: HostInstance | null, hint: Omit<HintParams, 'anchor'>): void {
  anchor?.measureInWindow((x, y, width, height) =>
    Navigation.showOverlay('HintPage', { ...hint, anchor: { x, y, width, height } }),
  );
}
