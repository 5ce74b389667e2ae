import { Container } from '~/app/core/container';
import type { PageList } from '~/app/core/page';
import { provideOneClickState } from '~/app/core/push';
import { EmbeddedZoltNavigation } from './embedded/pages';
import { InformationZoltNavigation } from './information/pages';
import { OneClickNavigation } from './joining/pages';
import { ZoltProvider } from './ZoltProvider';

declare module '~/app/core/page' {
  interface Pages {
    HomePageZolt: undefined;
  }
}

provideOneClickState({ setState: change => Container.get(ZoltProvider).setState(change) });

/** All pages of the programme in the shop. */
export const LoyaltyNavigation: PageList = {
  register: () => [
    ...EmbeddedZoltNavigation.register(),
    ...OneClickNavigation.register(),
    ...InformationZoltNavigation.register(),
  ],
};
