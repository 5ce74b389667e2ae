import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { DetailsSheetParams } from './components/DetailsSheetParams';
import type {
  AnsweredBooking,
  ChosenDay,
  ChosenHours,
  ChosenNumber,
  ChosenService,
  EnteredPeople,
} from './multi/MultiBookingParams';
import type { ScheduleUserFormParams } from './multi/people/ScheduleUserFormParams';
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
import { showNewBooking } from './state/dashboardWays';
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
/** A session that ends takes nothing away that was chosen or typed. */
const guard = LoginGuard({ popOnUnauthorized: true, keepsInput: true });
const linkParams = ['cardType', 'serviceId', 'deeplink'];

/** The title to begin with; whoever opens the page may give it another one. */
const titled = (text: string) => ({
  navigation: Stack,
  screenProps: { initialParams: { topBar: { title: { text } } } },
});

/** The bookings, and the steps of a booking for one person */
const singlePages = [
  page(
    { ...titled(pageTitles.schedules), name: 'ScheduleDashboardPage', deeplinkingAuth: true },
    () => import('./dashboard/ScheduleDashboardPage'),
  ),
  page({ name: 'ScheduleBottomSheet', navigation: Overlay }, () => import('./dashboard/ScheduleBottomSheet')),
  page({ name: 'ScheduleDetails', navigation: Overlay }, () => import('./details/ScheduleDetails')),
  page(
    {
      ...titled(pageTitles.scheduling),
      name: 'ScheduleRegisterStep1',
      deeplinkingParams: ['deeplink'],
      deeplinkingRequiredParams: ['deeplink'],
    },
    () =>
      import('./single/service/ScheduleRegisterStep1Page').then(module => module.ScheduleRegisterStep1Page),
  ),
  page(
    { name: 'ScheduleRegisterStep2Page', navigation: Stack },
    () => import('./single/store/ScheduleRegisterStep2Page'),
  ),
  page(
    { name: 'ScheduleRegisterMapPage', navigation: Stack },
    () => import('./single/map/ScheduleRegisterMapPage'),
  ),
  page(
    { name: 'ScheduleRegisterStep3Page', navigation: Stack },
    () => import('./single/day/ScheduleRegisterStep3Page'),
  ),
  page(
    { name: 'ScheduleRegisterStep4Page', navigation: Stack },
    () => import('./single/person/ScheduleRegisterStep4Page'),
  ),
  page(
    { name: 'ScheduleRegisterStep4Modal', navigation: Stack },
    () => import('./single/person/ScheduleRegisterStep4Modal'),
  ),
  page({ name: 'ScheduleRegisterStep5Modal', navigation: Stack }, () =>
    import('./single/terms/ScheduleRegisterStep5ModalPage').then(
      module => module.ScheduleRegisterStep5ModalPage,
    ),
  ),
  page(
    {
      name: 'ScheduleRegisterSuccessPage',
      navigation: Stack,
      topBar: { leftButtons: [{ id: '0', icon: 'icon.atomic.close', onTap: showNewBooking }] },
      screenOptions: { gestureEnabled: false },
    },
    () => import('./single/success/ScheduleRegisterSuccessPage'),
  ),
];

export const ScheduleNavigation: PageList = {
  register: () => [
    page(
      { name: 'ScheduleHomePage', navigation: Stack, topBar: { title: { text: pageTitles.health } } },
      () => import('./home/ScheduleHomePage'),
    ),
    ...singlePages,
    page(
      { name: 'ScheduleBottomSheetWithWarning', navigation: Overlay },
      () => import('./components/ScheduleBottomSheetWithWarning'),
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
      () => import('./multi/service/ScheduleStepOnePage'),
    ),
    page(
      { name: 'ScheduleStepTwoPage', navigation: Stack },
      () => import('./multi/day/ScheduleStepTwoPage'),
      guard,
    ),
    page(
      { name: 'ScheduleStepThreePage', navigation: Stack },
      () => import('./multi/day/ScheduleStepThreePage'),
      guard,
    ),
    page(
      { name: 'ScheduleStepFourPage', navigation: Stack },
      () => import('./multi/store/ScheduleStepFourPage'),
      guard,
    ),
    page(
      { name: 'ScheduleStepFivePage', navigation: Stack },
      () => import('./multi/people/ScheduleStepFivePage'),
      guard,
    ),
    page(
      { name: 'ScheduleUserFormModalPage', navigation: Overlay },
      () => import('./multi/people/ScheduleUserFormModalPage'),
    ),
    page(
      { name: 'SchedulePrivacyNoticePage', navigation: Stack },
      () => import('./multi/ending/SchedulePrivacyNoticePage'),
      guard,
    ),
    page(
      { name: 'SchedulePrivacyNoticeModalPage', navigation: Overlay },
      () => import('./multi/ending/SchedulePrivacyNoticeModalPage'),
    ),
    page(
      {
        name: 'ScheduleRegisterMultiSuccessPage',
        navigation: Stack,
        screenOptions: { gestureEnabled: false },
      },
      () => import('./multi/ending/ScheduleRegisterMultiSuccessPage'),
    ),
    page(
      { name: 'ScheduleCancelStepModalPage', navigation: Overlay },
      () => import('./multi/ScheduleCancelStepModalPage'),
    ),
  ],
};
