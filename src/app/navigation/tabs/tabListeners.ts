import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import type { TabName } from '~/app/core/navigation';
import { LinxImpulseService, SearchProvider } from '~/app/core/search';

/** The offers' code comes after the first screen. */
const reportOffers = () =>
  import('~/app/offers')
    .then(({ ZivoAnalytics }) => Container.get(ZivoAnalytics).handleTabHomeOffer())
    .catch(captureException);

async function report(isEnabled: Promise<boolean>): Promise<void> {
  try {
    if (await isEnabled) await Container.get(LinxImpulseService).postLinx('other', {});
  } catch (error) {
    console.warn('Erro ao enviar o evento Linx: ', error);
  }
}

/** What is told to whom when a tab is pressed or comes into view. The orders follow the home page's switch. */
export const tabListeners: Partial<Record<TabName, { tabPress?: () => void; focus?: () => void }>> = {
  offer: { tabPress: () => void reportOffers() },
  OrderListPage: { focus: () => void report(Container.get(SearchProvider).getEnableLinxHome()) },
  MoreMenuPage: { focus: () => void report(Container.get(SearchProvider).getEnableLinxMoreMenu()) },
};
