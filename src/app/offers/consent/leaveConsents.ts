import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { ZoltProvider } from '~/app/loyalty';

/** Back from the consents: to the loyalty programme, where the customer came from there and hasn't joined yet. */
export function leaveConsents(pageKey: string): void {
  const loyalty = Container.get(ZoltProvider);
  const { fromZoltCard, zoltAppFlag } = loyalty.state;
  if (fromZoltCard && !zoltAppFlag) {
    Navigation.push('ZoltModalPage');
    return;
  }
  loyalty.setState({ fromZoltCard: false });
  Navigation.close(pageKey);
}
