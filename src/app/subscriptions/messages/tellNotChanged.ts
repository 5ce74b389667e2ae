import { Container } from '~/app/core/container';
import { FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { MySubscriptionProvider } from '../data/MySubscriptionProvider';
import { type Notice, showNotice } from './showNotice';

const gone = (): Notice => ({
  Message: Localized.strings.subscriptions.cancellation.already,
  Icon: 'icon.custom.warning',
});

const pages = ['SubscriptionDetailsPage', 'EditProductsPage'];

/**
 * Says why a subscription stayed as it was. No other try changes one that was cancelled elsewhere: its pages, up to the
 * asker, give way to the list of the others. False, and nothing is said, when the session has ended: then the change
 * waits on its page for the login.
 */
export async function tellNotChanged(
  subscriptionId: number,
  notice: Notice,
  asker?: string,
): Promise<boolean> {
  if (!Container.get(UserProvider).isLogged()) return false;
  const subscriptions = await Container.get(MySubscriptionProvider).getSubscriptionList();
  const isGone = subscriptions?.every(other => other.subscriptionId !== subscriptionId) ?? false;
  const isOpening = isGone && Navigation.endFlow(asker, pages, 'MySubcriptionPage');
  showNotice(FlashMessageType.Error, isGone ? gone() : notice, isOpening);
  return true;
}
