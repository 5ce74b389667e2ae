import { platform } from '../platform';
import { isInFront, navigate } from './navigation';
import { type ClientRules, type Refusal, RestClient } from './RestClient';
import { accessTokenStorage, memberNumberStorage, refreshToken } from './session';
import { isStandAlone, version } from './settings';
import { storage } from './storage';

/** "false" until the member has been told that the host's token no longer holds; then "true". */
export const expiredNoticeStorage = storage('@embTokenExpired');

export const isMaintenance = (status = 0): boolean =>
  status === 502 || status === 503 || (status >= 505 && status <= 600);

const channel = () => (isStandAlone() ? 'zolt-app' : 'zolt-embedded');

export async function memberHeaders(): Promise<Record<string, string>> {
  const [member, token] = await Promise.all([
    memberNumberStorage.getItem(),
    isStandAlone() ? accessTokenStorage.getItem() : undefined,
  ]);
  return {
    ...(member && { MemberNumber: member }),
    ...(token && { Authorization: `Bearer ${token}` }),
    channel: channel(),
    appVersion: version,
    version,
  };
}

/** Tells the developers of an answer that the programme never gives on purpose, without what was sent. */
function report({ message, request, response }: Refusal): void {
  const fields = Object.entries(response).map(([name, value]) => [
    name,
    JSON.stringify(value, null, 2) ?? '',
  ]);
  const info = JSON.stringify({ message, request });
  platform().reportCrash(`Erro no aplicativo.\nInfo: ${info} `, Object.fromEntries(fields));
}

/** The member reads once that the token no longer holds; the host gets a new one for the next visit. */
async function tellExpiredToken(): Promise<void> {
  platform().onTokenRefused();
  if ((await expiredNoticeStorage.getItem()) !== 'false') return;
  await expiredNoticeStorage.setItem('true');
  navigate('ErrorStatus');
}

/** Leads to the page that an answer calls for, and tells whether there is one. */
export function leadOn(status: number, params?: { isInDoubt: boolean }): boolean {
  if (status === 406 && isStandAlone()) navigate('NewAppVersion');
  else if (!isMaintenance(status)) return false;
  // What the page says already stays when it has looked again.
  else if (params || !isInFront('Maintenance')) navigate('Maintenance', params);
  return true;
}

/** For the services that know the member: a token that no longer holds is renewed, or said to be at its end. */
export const onMemberRefused: ClientRules['onRefused'] = async (error, repeat) => {
  const { status } = error.response;
  if (status === 401) {
    if (!isStandAlone()) {
      await tellExpiredToken();
      throw error;
    }
    if (error.request.isRepeated) throw error;
    await refreshToken();
    return repeat();
  }
  if (isMaintenance(status)) report(error);
  throw leadOn(status) ? error : error.response;
};

const onRefused: ClientRules['onRefused'] = async ({ response }) => {
  leadOn(response.status);
  throw response;
};

const forMembers = (timeout: number) =>
  new RestClient({ timeout, headers: memberHeaders, onRefused: onMemberRefused });
const withoutMember = (headers: ClientRules['headers']) =>
  new RestClient({ timeout: 30_000, headers, onRefused });

/** The programme itself: members, catalogue, orders, vouchers, content. */
export const apiClient = forMembers(60_000);
export const cryptoClient = forMembers(30_000);
export const cryptoCatalogClient = forMembers(30_000);
export const cartClient = withoutMember(async () => ({ channel: channel(), version }));
/** Takes no header but its own. */
export const cardGatewayClient = withoutMember(async () => ({}));
