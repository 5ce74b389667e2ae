import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { ZoltProvider } from '~/app/loyalty';

/** Whoever gives up the login doesn't go on to the loyalty programme at the next one. */
const forgetLoyaltyCard = () => Container.get(ZoltProvider).setState({ fromZoltCard: false });

export function closeLogin(): void {
  forgetLoyaltyCard();
  Navigation.dismissAllModals();
}

/** For a press that waits: by the time that it acts, the login may have closed. */
export function closeLoginIfOpen(key: string): void {
  if (Navigation.close(key)) forgetLoyaltyCard();
}

export function closeLoginToTabBar(): void {
  forgetLoyaltyCard();
  Navigation.popToRoot();
}
