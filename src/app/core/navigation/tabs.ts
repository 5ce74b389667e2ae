export const TAB_BAR = 'BottomBar';

/** The tabs' route names, in the order of the tab bar. */
export const tabNames = ['NewHomePage', 'CategoryPage', 'offer', 'OrderListPage', 'MoreMenuPage'] as const;
export type TabName = (typeof tabNames)[number];

export function isTab(name: string): name is TabName {
  return (tabNames as readonly string[]).includes(name);
}
