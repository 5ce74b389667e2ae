/*
 * Registers the help pages, with their titles and navigation, and adds their names to the app's
 * page types.
 */
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';

/**
 * Merges into the shared Pages interface; undefined means that a page takes no parameters.
 */
declare module '~/app/core/page' {
  interface Pages {
    HelpPage: undefined;
    PrivacyPage: undefined;
  }
}

const { Stack } = AppPageNavigationType;

/**
 * The import() calls sit inside functions, so registering doesn't load the pages.
 */
export const HelpNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'HelpPage',
        navigation: Stack,
        showBottomBar: true,
        topBar: { title: { text: pageTitles.help } },
      },
      () => import('./HelpPage'),
    ),
    page(
      { name: 'PrivacyPage', navigation: Stack, topBar: { title: { text: pageTitles.privacyPolicy } } },
      () => import('./PrivacyPage'),
    ),
  ],
};
