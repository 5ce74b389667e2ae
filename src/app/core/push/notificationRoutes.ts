interface NotificationRoute {
  url: string;
  /** The page's route name. */
  page: string;
  params?: { initialRoute?: string; oneclickStatusCode?: 61 | 62 | null };
}

/** What the loyalty programme's container is told when a notification opens its one-tap sign-up. */
export interface OneClickState {
  setState(change: { statusOneClick: 61 | 62 | null; pushOneClick: boolean }): void;
}

/** The screens that notifications open by URL. */
export const SCREENS_ARRAY: NotificationRoute[] = [
  { url: 'home/zolt', page: 'loyalty/home' },
  { url: 'home', page: 'NewHomePage' },
  { url: 'home/zolt/embedded/extract', page: 'EmbeddedZolt', params: { initialRoute: 'Extract' } },
  { url: 'home/zolt/embedded/myexchanges', page: 'EmbeddedZolt', params: { initialRoute: 'MyExchanges' } },
  { url: 'home/zolt/embedded', page: 'EmbeddedZolt' },
  { url: 'home/product', page: 'ProductDetailPage' },
  { url: 'home/zolt/one-click/sucess', page: 'OneClickPage', params: { oneclickStatusCode: 61 } },
  { url: 'home/zolt/one-click/error', page: 'OneClickPage', params: { oneclickStatusCode: 62 } },
  { url: 'home/zolt/one-click/register', page: 'OneClickPage', params: { oneclickStatusCode: null } },
  { url: 'home-adherence', page: 'HomeAdherence' },
];

/** The screen that a notification's URL opens, if any. A one-tap sign-up also gets its status. */
export function getRoute(url: string, oneClick?: OneClickState): NotificationRoute | undefined {
  const route = SCREENS_ARRAY.find(row => row.url === url);
  const statusOneClick = route?.params?.oneclickStatusCode;
  if (statusOneClick !== undefined) oneClick?.setState({ statusOneClick, pushOneClick: true });
  return route;
}
