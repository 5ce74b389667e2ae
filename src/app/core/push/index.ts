export { askToRing } from './askToRing';
export { LocalNotifications } from './LocalNotifications';
export {
  isToCome,
  isUnplanned,
  type Notice,
  type NoticeKind,
  type ScheduledNotice,
  skippedTimeOf,
} from './Notice';
export { getRoute, type OneClickState, SCREENS_ARRAY } from './notificationRoutes';
export {
  handleOpened,
  type OpenedNotification,
  type OpenHandler,
  openDose,
  provideOneClickState,
} from './openHandlers';
export {
  type LocalNotificationRequest,
  PushNotificationService,
  REMINDERS,
  toNotices,
} from './PushNotificationService';
export { PushNotificationUseCase } from './PushNotificationUseCase';
