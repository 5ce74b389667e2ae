import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import type { Notice } from './AppUnavailable';

declare module '~/app/core/page' {
  interface Pages {
    ForceUpdatePage: { storeLink?: string };
    AppUnavailablePage: Notice;
  }
}

const { Overlay } = AppPageNavigationType;

export const ForceUpdateNavigation: PageList = {
  register: () => [page({ name: 'ForceUpdatePage', navigation: Overlay }, () => import('./ForceUpdatePage'))],
};

export const AppUnavailableNavigation: PageList = {
  register: () => [
    page({ name: 'AppUnavailablePage', navigation: Overlay }, () =>
      import('./AppUnavailable').then(module => module.AppUnavailable),
    ),
  ],
};
