import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { ControlledUploadParams } from './upload/ControlledUploadPage';

declare module '~/app/core/page' {
  interface Pages {
    ControlledUploadPage: ControlledUploadParams;
  }
}

const { Stack } = AppPageNavigationType;

export const ControlledNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'ControlledUploadPage',
        navigation: Stack,
        topBar: { title: { text: pageTitles.prescription } },
        deeplinkingParams: [],
      },
      () => import('./upload/ControlledUploadPage'),
    ),
  ],
};
