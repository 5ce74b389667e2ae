import dayjs from 'dayjs';
import { Container } from '~/app/core/container';
import { type LocalNotificationRequest, type Notice, toNotices } from '~/app/core/push';
import { Localized } from '~/app/core/texts';
import { NotificationBuilderService } from './NotificationBuilderService';
import type { Reminder } from './Reminder';

const SNOOZE = 10 * 60_000;
const SNOOZED = '/snoozed';

export function getAndroidActions(categoryId: string): string[] {
  const { notification: texts } = Localized.strings.reminder;
  if (categoryId === texts.reminderCategoryId) return [texts.stopText, texts.snoozeText];
  if (categoryId === texts.reminderRebuyCategoryId)
    return [texts.rebuyText, texts.closestStoreText, texts.updateRebuyText];
  return [];
}

export const buildReminderNotification = (
  title: string,
  body: string,
  categoryId: string,
  reminder: Reminder,
): LocalNotificationRequest =>
  Container.get(NotificationBuilderService)
    .setId(reminder.reminderId)
    .setTitle(title)
    .setBody(body)
    .setCategoryId(categoryId)
    .setAndroidActions(getAndroidActions(categoryId))
    .setData(reminder)
    .build();

function buildUsage(reminder: Reminder): LocalNotificationRequest {
  const { titleUsage, descriptionUsage, reminderCategoryId } = Localized.strings.reminder.notification;
  return buildReminderNotification(titleUsage, descriptionUsage(reminder), reminderCategoryId, reminder);
}

function buildRebuy(reminder: Reminder): LocalNotificationRequest {
  const { titleRebuy, descriptionRebuy, reminderRebuyCategoryId } = Localized.strings.reminder.notification;
  return buildReminderNotification(titleRebuy, descriptionRebuy(reminder), reminderRebuyCategoryId, reminder);
}

/** Each date keeps its place; one that has passed leaves it empty. */
const toTimes = (dates: readonly string[]) =>
  dates.map(text => {
    const time = dayjs(text);
    return time.valueOf() < Date.now() ? undefined : time.startOf('second').toDate();
  });

/** All notices that a reminder still has to show; one that has to be completed first shows none. */
export function noticesOf(reminder: Reminder): Notice[] {
  const { isConfirmed, isRebuyReminder, isUsageReminder, rebuyDates, usageDates } = reminder;
  return [
    ...(isConfirmed && isRebuyReminder ? toNotices(buildRebuy(reminder), toTimes(rebuyDates)) : []),
    ...(isConfirmed && isUsageReminder ? toNotices(buildUsage(reminder), toTimes(usageDates)) : []),
  ];
}

const isOver = (dates: readonly string[]) => toTimes(dates).every(time => !time);

/** What the customer wants to be told of, though the package has none left: doses, or days to buy another. */
export function findUsedUp(reminder: Reminder): 'doses' | 'rebuyDays' | undefined {
  if (reminder.isUsageReminder) return isOver(reminder.usageDates) ? 'doses' : undefined;
  return reminder.isRebuyReminder && isOver(reminder.rebuyDates) ? 'rebuyDays' : undefined;
}

/** The dose once more, in ten minutes. */
export const snoozedNotice = (reminder: Reminder): Notice[] =>
  toNotices(buildUsage(reminder), [new Date(Date.now() + SNOOZE)]).map(notice => ({
    ...notice,
    id: reminder.reminderId + SNOOZED,
    kind: { ...notice.kind, isWait: true },
  }));

export const isSnoozed = ({ id }: Notice): boolean => id.endsWith(SNOOZED);
