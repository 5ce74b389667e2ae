export { backendNow, compareClocks, toPhoneTime } from './clock/backendClock';
export { clock } from './clock/clock';
export { useCountdown, useSecondsUntil } from './clock/useCountdown';
export { useIsPast } from './clock/useIsPast';
export { useMinute, useNow } from './clock/useNow';
export { BrandText } from './components/BrandText';
export { AbstractDIProvider, type PackageMain } from './container/AbstractDIProvider';
export { DIContainerImpl, type Registration } from './container/DIContainerImpl';
export { DIProvider, useRefInject } from './container/DIProvider';
export { findPackageService, packageLayer, packageService, usePackages } from './container/packageLayer';
// With a star, so that packages can add to the interface `Registrations`.
export * from './container/Registrations';
export { ObservedController } from './controllers/ObservedController';
export { type Observed, type Observer, type Outcome, Results } from './controllers/Results';
export { type Followed, type Listener, StateController } from './controllers/StateController';
export { useControllerState } from './controllers/useControllerState';
export { useResults } from './controllers/useResults';
export { captureException, reportFailuresTo } from './failures/captureException';
export { changeFailed } from './failures/changeFailed';
export * from './failures/errors';
export { isSessionOver } from './failures/isSessionOver';
export { messageFor } from './failures/messageFor';
export { appendNew } from './formats/appendNew';
export { formatCpf, isCpf } from './formats/cpf';
export {
  calendarDayOf,
  dayOf,
  formatDateTimeToCard,
  formatDay,
  isPastDay,
  toCalendarDay,
} from './formats/days';
export { changesOf, holds, knownAfter } from './formats/holds';
export { formatDecimal, formatDiscountLabel, formatMoney, splitPrice } from './formats/money';
export { LONGEST_PASSWORD, SHORTEST_PASSWORD } from './formats/passwords';
export { findNameProblem, hasSurname, isName, isPhone } from './formats/people';
export { isOwnSeller } from './formats/sellers';
export {
  digitsOf,
  hasSpecialCharacters,
  isEmail,
  joined,
  replaceSpecial,
  tidy,
  zipCodeInText,
} from './formats/texts';
export { toMapPosition } from './formats/toMapPosition';
export { Field, type FieldProps } from './forms/Field';
export { SeenRecord } from './forms/SeenRecord';
export { type Form, type Problems, useForm } from './forms/useForm';
export { LatestOnly } from './loading/LatestOnly';
export { untilLoaded } from './loading/untilLoaded';
export { type Load, useLoaded } from './loading/useLoaded';
export { type HoldOptions, HoldScreen, useSubmission } from './loading/useSubmission';
export { useTask } from './loading/useTask';
export { Waiting } from './loading/Waiting';
export { MessageFloorContext, useMessageFloor } from './messages/messageFloor';
export { readingTime } from './messages/readingTime';
export { isMessageShown, takeMessagePlace } from './messages/shortMessages';
export { useShortMessage } from './messages/useShortMessage';
export { lazyScreen } from './navigation/lazyScreen';
export * from './navigation/Navigator';
// With a star, so that packages can add to the interface `Routes`.
export * from './navigation/Routes';
export * from './navigation/ScreenInfo';
export * from './networking/EndpointConfig';
export * from './networking/FetchConfig';
export * from './networking/interceptors';
export * from './networking/Networking';
export * from './networking/Operations';
export { forgetChanges, isLost, sendChange, type WhenLost } from './networking/sendChange';
export { TIME_LIMIT } from './networking/timeLimit';
export { addScreens, type ScreenEntry, type ScreenOptions } from './screens/addScreens';
export { Frame, type FrameProps } from './screens/Frame';
export { Illustration, type IllustrationProps } from './screens/Illustration';
export { Loaded } from './screens/Loaded';
export { Message, type MessageProps } from './screens/Message';
export { NoticeBar } from './screens/NoticeBar';
export { PageGroundContext, usePageGround } from './screens/pageGround';
export { Rows } from './screens/Rows';
export { ScreenTitle } from './screens/ScreenTitle';
export { Tabs } from './screens/Tabs';
export { TitleBar } from './screens/TitleBar';
export { TwoActions } from './screens/TwoActions';
export { useInFront } from './screens/useInFront';
export { type Notice, useNotice } from './screens/useNotice';
export { brandContacts, supportPhone } from './services/brandContacts';
export { type Brand, brandOf } from './services/brandOf';
export * from './services/host';
export * from './services/hostFeatures';
export { openAddress, openOutside } from './services/openAddress';
export * from './services/phone';
export * from './services/theme';
