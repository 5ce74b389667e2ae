/**
 * A notification's shape, with four fixed samples; the list shows label and date, the details page
 * shows text.
 */
export interface Notification {
  id: string;
  title: string;
  label: string;
  date: string;
  text: string;
}

/** Samples, the same for everybody. */
export const notifications: readonly Notification[] = ['1', '2', '3', '4'].map(id => ({
  id,
  title: `Notificação ${id}`,
  label: `Essa é a notificação ${id}`,
  date: `0${id}/0${id}`,
  text: `Esse é o texto da notificação ${id}`,
}));
