import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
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
        topBar: { title: { text: 'Enviar receita' } },
        deeplinkingParams: [],
      },
      () => import('./upload/ControlledUploadPage'),
    ),
  ],
};
