import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { ReminderProduct } from './form/ReminderForm';
import { handleReminderNotices } from './handleReminderNotices';
import type { Reminder } from './state/Reminder';

declare module '~/app/core/page' {
  interface Pages {
    ReminderListPage: undefined;
    ReminderCreatePage: { product: ReminderProduct };
    ReminderUpdatePage: { reminder: Reminder };
  }
}

const { Stack } = AppPageNavigationType;
const guard = LoginGuard({ popOnUnauthorized: true });
const formGuard = LoginGuard({ popOnUnauthorized: true, keepsInput: true });

handleReminderNotices();

export const ReminderNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'ReminderListPage',
        navigation: Stack,
        topBar: { title: { text: pageTitles.reminders } },
        showBottomBar: true,
        deeplinkingAuth: true,
        deeplinkingParams: [],
      },
      () => import('./list/ReminderListPage'),
      guard,
    ),
    page(
      {
        name: 'ReminderCreatePage',
        navigation: Stack,
        topBar: { title: { text: pageTitles.newReminder } },
      },
      () => import('./form/ReminderCreatePage'),
      formGuard,
    ),
    page(
      {
        name: 'ReminderUpdatePage',
        navigation: Stack,
        topBar: { title: { text: pageTitles.reminder } },
      },
      () => import('./form/ReminderUpdatePage'),
      formGuard,
    ),
  ],
};
