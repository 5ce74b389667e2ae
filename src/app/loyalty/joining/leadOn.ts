import { Navigation } from '~/app/core/navigation';
import type { Step } from './findStep';

/** The pages for joining give way to the next one. Whoever has left them stays where they are. */
export function leadOn(step: Exclude<Step, 'status'>): void {
  Navigation.endFlow(['OneClickPage', 'ZoltModalPage'], step);
}
