import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type {
  AnsweredBooking,
  ChosenDay,
  ChosenHours,
  ChosenNumber,
  ChosenService,
  EnteredPeople,
} from './multi/MultiBookingParams';
import type { ScheduleUserFormParams } from './multi/people/ScheduleUserFormParams';
import type { DetailsSheetParams } from './parts/DetailsSheetParams';
import type {
  ScheduleBottomSheetParams,
  ScheduleDetailsParams,
  ScheduleMapParams,
  SingleFor,
  SingleHour,
  SinglePerson,
  SingleResult,
  SingleService,
  SingleStore,
} from './single/SingleBookingParams';
import type { ScheduleEntryParams } from './state/records';

declare module '~/app/core/page' {
  interface Pages {
    ScheduleHomePage: undefined;
    /** `hasUpdateSchedules`: there is a new booking. */
    ScheduleDashboardPage: ScheduleEntryParams & { hasUpdateSchedules?: { isOK: boolean } };
    ScheduleDetails: ScheduleDetailsParams;
    ScheduleBottomSheet: ScheduleBottomSheetParams;
    ScheduleBottomSheetWithWarning: DetailsSheetParams;

    ScheduleStepOnePage: ScheduleEntryParams;
    ScheduleStepTwoPage: ChosenService;
    ScheduleStepThreePage: ChosenNumber;
    ScheduleStepFourPage: ChosenDay;
    ScheduleStepFivePage: ChosenHours;
    ScheduleUserFormModalPage: ScheduleUserFormParams;
    SchedulePrivacyNoticePage: EnteredPeople;
    SchedulePrivacyNoticeModalPage: undefined;
    ScheduleCancelStepModalPage: { onExitSchedule?: () => void };
    ScheduleRegisterMultiSuccessPage: AnsweredBooking;

    ScheduleRegisterStep1: ScheduleEntryParams;
    ScheduleRegisterStep2Page: SingleService;
    ScheduleRegisterStep3Page: SingleStore;
    ScheduleRegisterStep4Page: SingleHour;
    ScheduleRegisterStep4Modal: SingleFor;
    ScheduleRegisterStep5Modal: SinglePerson;
    ScheduleRegisterSuccessPage: SingleResult;
    ScheduleRegisterMapPage: ScheduleMapParams;
  }
}

const { Overlay, Stack } = AppPageNavigationType;
const linkParams = ['cardType', 'serviceId', 'deeplink'];

export const ScheduleNavigation: PageList = {
  register: () => [
    page(
      { name: 'ScheduleHomePage', navigation: Stack, topBar: { title: { text: pageTitles.health } } },
      () => import('./home/ScheduleHomePage').then(module => module.ScheduleHomePage),
    ),
    page({ name: 'ScheduleBottomSheetWithWarning', navigation: Overlay }, () =>
      import('./parts/ScheduleBottomSheetWithWarning').then(module => module.ScheduleBottomSheetWithWarning),
    ),
    page(
      {
        name: 'ScheduleStepOnePage',
        navigation: Stack,
        topBar: { title: { text: pageTitles.scheduling } },
        deeplinkingParams: linkParams,
        deeplinkingRequiredParams: linkParams,
        deeplinkingParse: Object.fromEntries(linkParams.map(name => [name, String])),
        deeplinkingAuth: true,
      },
      () => import('./multi/service/ScheduleStepOnePage').then(module => module.ScheduleStepOnePage),
    ),
    page({ name: 'ScheduleStepTwoPage', navigation: Stack }, () =>
      import('./multi/day/ScheduleStepTwoPage').then(module => module.ScheduleStepTwoPage),
    ),
    page({ name: 'ScheduleStepThreePage', navigation: Stack }, () =>
      import('./multi/day/ScheduleStepThreePage').then(module => module.ScheduleStepThreePage),
    ),
    page({ name: 'ScheduleCancelStepModalPage', navigation: Overlay }, () =>
      import('./multi/ScheduleCancelStepModalPage').then(module => module.ScheduleCancelStepModalPage),
    ),
  ],
};
