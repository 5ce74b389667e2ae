import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { ControlledUploadParams } from './upload/ControlledUploadPage';

declare module '~/app/core/page' {
  interface Pages {
    ControlledUploadPage: ControlledUploadParams;
  }
}

export const ControlledNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'ControlledUploadPage',
        navigation: AppPageNavigationType.Stack,
        topBar: { title: { text: pageTitles.prescription } },
        deeplinkingParams: [],
      },
      () => import('./upload/ControlledUploadPage'),
    ),
  ],
};
