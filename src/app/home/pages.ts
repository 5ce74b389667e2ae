import { AppPageNavigationType, type PageEntry } from '~/app/core/page';
import { NewHomePage } from './NewHomePage';

declare module '~/app/core/page' {
  interface Pages {
    NewHomePage: undefined;
  }
}

/** The first screen: its code comes with the app's own. */
export const homeTab: PageEntry = {
  component: NewHomePage,
  options: { name: 'NewHomePage', navigation: AppPageNavigationType.TabBar },
};
