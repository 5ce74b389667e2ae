export { askToRing } from './askToRing';
export { LocalNotifications, type Notice, type ScheduledNotice } from './LocalNotifications';
export { getRoute, type OneClickState, SCREENS_ARRAY } from './notificationRoutes';
export {
  handleOpened,
  type OpenedNotification,
  type OpenHandler,
  provideOneClickState,
} from './openHandlers';
export {
  type LocalNotificationRequest,
  PushNotificationService,
  REMINDERS,
  toNotices,
} from './PushNotificationService';
export { PushNotificationUseCase } from './PushNotificationUseCase';
