import { AppPageNavigationType, type PageEntry } from '~/app/core/page';
import { NewHomePage } from './NewHomePage';

/** The first screen: its code comes with the app's own. */
export const homeTab: PageEntry = {
  component: NewHomePage,
  options: { name: 'NewHomePage', navigation: AppPageNavigationType.TabBar },
};
