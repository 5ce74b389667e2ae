import { Platform } from 'react-native';
import { updateEmptyInObject } from '~/app/core/format';
import type { LocalNotificationRequest } from '~/app/core/push';
import type { Reminder } from './Reminder';

const blank = (): LocalNotificationRequest => ({ id: 0, title: '', message: '', userInfo: {} });

/** Puts a reminder's notification together, piece by piece; each one begins anew. */
export class NotificationBuilderService {
  private notification = blank();

  setId(id: number): this {
    return this.set({ id });
  }

  setTitle(title: string): this {
    return this.set({ title });
  }

  setBody(message: string): this {
    return this.set({ message });
  }

  setCategoryId(id: string): this {
    return this.set(Platform.OS === 'ios' ? { category: id } : { channelId: id });
  }

  setAndroidActions(labels: string[]): this {
    return this.set({ actions: [...labels] });
  }

  /** Without the dates: each of a hundred notices would carry all hundred of them. */
  setData({ usageDates, rebuyDates, ...reminder }: Reminder): this {
    const userInfo = updateEmptyInObject(JSON.parse(JSON.stringify(reminder)), '');
    return this.set({ userInfo, allowWhileIdle: true });
  }

  build(): LocalNotificationRequest {
    const { notification } = this;
    this.notification = blank();
    return notification;
  }

  private set(piece: Partial<LocalNotificationRequest>): this {
    Object.assign(this.notification, piece);
    return this;
  }
}
