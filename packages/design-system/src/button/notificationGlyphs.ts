const symbols = {
  notification: 'zqicon-notification',
  chat: 'zqicon-chat',
  basket: 'zqicon-basket',
  mail: 'zqicon-mail',
};

export type NotificationKind = keyof typeof symbols;

export const getNotificationIconName = (kind: NotificationKind) => symbols[kind];

/** The symbol with a badge at its corner; `plus` widens the badge for a number that ends in "+". */
export function getNotificationBGIconName(plus: boolean): Partial<Record<NotificationKind, string>> {
  const ending = plus ? '-multicolor-plus' : '-multicolor';
  return {
    notification: `zqicon-notification${ending}`,
    chat: `zqicon-chat${ending}`,
    basket: `zqicon-basket${ending}`,
  };
}
