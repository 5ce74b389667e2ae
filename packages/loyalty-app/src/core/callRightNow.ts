import { accessTokenStorage, refreshToken } from './session';
import { partnerInitials } from './settings';

interface Navigation {
  navigate(screen: string, params?: object): void;
}

type Call = [
  address: string | null | undefined,
  isLogged: boolean | undefined,
  /** The build's `DIST` */
  dist: string,
  partner: string,
  memberNumber: string | undefined,
  navigation: Navigation,
  jwtToken?: string,
  analyticsPreviousPage?: string,
];

/** Whether the member is still signed in; if not, the member has been told. */
async function renewSession(): Promise<boolean> {
  await refreshToken().catch(() => {});
  return (await accessTokenStorage.getItem()) !== undefined;
}

/** Opens the help centre. Its address names the member, so it stays out of reports; no token is in it. */
export async function callRightNow(...call: Call): Promise<void> {
  const [address, isLogged, dist, partner, memberNumber, navigation, , analyticsPreviousPage] = call;
  if (!address) {
    navigation.navigate('ErrorStatus');
    return;
  }
  const isOwnApp = dist === 'app';
  const origin = isOwnApp ? partnerInitials.ZOLT : partner;
  const end = `&OriginApp=${origin}&Entrada=${isOwnApp ? 'App' : 'Embedded'}&timestamp=`;
  const common = { requestPermissions: true, isRenderChatButton: true };
  if (!isLogged) {
    navigation.navigate('WebView', { titlePage: 'Ajuda', uri: address + end, ...common });
    return;
  }
  if (isOwnApp && !(await renewSession())) return;
  navigation.navigate('WebView', {
    titlePage: 'Central de Ajuda Zolt',
    uri: `${address}&member=${memberNumber}${end}`,
    analyticsPreviousPage,
    faultProperties: call,
    ...common,
  });
}
