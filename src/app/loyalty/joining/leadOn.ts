import { Navigation } from '~/app/core/navigation';
import type { Step } from './findStep';

/** The programme's own app, or the shop's page of it where that isn't there. */
const embeddedPage = () => (Navigation.knows('EmbeddedZolt') ? 'EmbeddedZolt' : 'HomePageZolt');

/** The pages for joining give way to the next one. Whoever has left them stays where they are. */
export function leadOn(step: Exclude<Step, 'status'>): void {
  const page = step === 'EmbeddedZolt' ? embeddedPage() : step;
  Navigation.endFlow(['OneClickPage', 'ZoltModalPage'], page);
}
