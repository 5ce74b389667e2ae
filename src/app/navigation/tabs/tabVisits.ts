import { Container } from '~/app/core/container';
import { LinxImpulseService, SearchProvider } from '~/app/core/search';

async function report(isEnabled: Promise<boolean>): Promise<void> {
  if (await isEnabled) await Container.get(LinxImpulseService).postLinx('other', {});
}

/** Tells the search service that a tab came into view. The orders follow the home page's switch. */
export const tabVisits: Partial<Record<string, () => Promise<void>>> = {
  OrderListPage: () => report(Container.get(SearchProvider).getEnableLinxHome()),
  MoreMenuPage: () => report(Container.get(SearchProvider).getEnableLinxMoreMenu()),
};
