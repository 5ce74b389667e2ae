import { AppPageNavigationType, type PageList, page } from '~/app/core/page';

export const ForceUpdateNavigation: PageList = {
  register: () => [
    page({ name: 'ForceUpdatePage', navigation: AppPageNavigationType.Overlay }, () =>
      import('./ForceUpdatePage').then(module => module.ForceUpdatePage),
    ),
  ],
};

export const AppUnavailableNavigation: PageList = {
  register: () => [
    page({ name: 'AppUnavailablePage', navigation: AppPageNavigationType.Overlay }, () =>
      import('./AppUnavailable').then(module => module.AppUnavailable),
    ),
  ],
};
