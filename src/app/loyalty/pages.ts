import { Container } from '~/app/core/container';
import type { PageList } from '~/app/core/page';
import { provideOneClickState } from '~/app/core/push';
import { EmbeddedZoltNavigation } from './embedded/pages';
import { HomeZoltNavigation } from './home/pages';
import { InformationZoltNavigation } from './information/pages';
import { OneClickNavigation } from './joining/pages';
import { ZoltProvider } from './ZoltProvider';

provideOneClickState({ setState: change => Container.get(ZoltProvider).setState(change) });

/** All pages of the programme in the shop. */
export const LoyaltyNavigation: PageList = {
  register: () => [
    ...EmbeddedZoltNavigation.register(),
    ...HomeZoltNavigation.register(),
    ...OneClickNavigation.register(),
    ...InformationZoltNavigation.register(),
  ],
};
