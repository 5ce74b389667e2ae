import { Container } from '~/app/core/container';
import type { PageList } from '~/app/core/page';
import { provideOneClickState } from '~/app/core/push';
import { EmbeddedZoltNavigation } from './embedded/pages';
import { HomeZoltNavigation } from './home/pages';
import {
  Mechanic1Navigation,
  Mechanic2BNavigation,
  Mechanic2Navigation,
  Mechanic3Navigation,
  RegulationZoltViewerNavigation,
} from './information/pages';
import { OneClickNavigation, ZoltModalNavigation, ZoltTermsNavigation } from './joining/pages';
import { ZoltProvider } from './ZoltProvider';

provideOneClickState({ setState: change => Container.get(ZoltProvider).setState(change) });

/** All pages of the programme in the shop. */
export const LoyaltyNavigation: PageList = {
  register: () =>
    [
      EmbeddedZoltNavigation,
      HomeZoltNavigation,
      OneClickNavigation,
      ZoltTermsNavigation,
      ZoltModalNavigation,
      Mechanic1Navigation,
      Mechanic2Navigation,
      Mechanic2BNavigation,
      Mechanic3Navigation,
      RegulationZoltViewerNavigation,
    ].flatMap(list => list.register()),
};
