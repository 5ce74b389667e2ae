import { Navigation } from '~/app/core/navigation';
import type { Step } from './findStep';

/** The pages for joining give way to the next one. Whoever has left the one that asks stays where they are. */
export function leadOn(asker: string | undefined, step: Exclude<Step, 'status'>): void {
  Navigation.endFlow(asker, ['OneClickPage', 'ZoltModalPage'], step);
}
