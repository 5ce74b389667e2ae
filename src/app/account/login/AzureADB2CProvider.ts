import { randomUUID } from 'expo-crypto';
import { Container } from '~/app/core/container';
import { removeMaskCpf } from '~/app/core/format';
import { type MutationData, type MutationVariables, mutate, type RequestFailure } from '~/app/core/graphql';
import { UserProvider } from '~/app/core/session';
import { buildEnvironment } from '~/platform/buildEnvironment';

type Session = MutationData<'auth'>;
type Credentials = MutationVariables<'auth'>['data'];

interface Outcome {
  onSuccess: (result: Session) => unknown;
  onError: (error: RequestFailure) => void;
  /** Whether the customer still wants to log in when the session comes. */
  isOpen: () => boolean;
}

/** The value of "#name=" or "&name=" in an address. */
function valueIn(address: string, name: string): string {
  return new RegExp(`[&#]${name}=([^&]+)`).exec(address)?.[1]?.trim() ?? '';
}

/** Logs customers in through the identity service's own sign-in page. */
export class AzureADB2CProvider {
  private readonly configs = {
    clientId: buildEnvironment.AZURE_AD_CLIENT_ID,
    redirectURI: buildEnvironment.AZURE_AD_REDIRECT_URL,
    userFlowPolicy: buildEnvironment.AZURE_AD_USER_FLOW_POLICY,
    authorityHost: buildEnvironment.AZURE_AD_HOST,
    prompt: 'login',
    scope: ['openid', 'offline_access'],
  };

  getConfigs() {
    return this.configs;
  }

  /** The address of the sign-in page, new at every call; empty when there can be none. */
  generateLoginUrl(cpf?: string): string {
    const { clientId, redirectURI, userFlowPolicy, authorityHost, prompt, scope } = this.configs;
    const address = [
      `${authorityHost}?p=${userFlowPolicy}`,
      `client_id=${clientId}`,
      `nonce=${randomUUID()}`,
      redirectURI && `redirect_uri=${redirectURI}`,
      `scope=${[...scope, clientId].join(' ')}`,
      'response_type=code token',
      `prompt=${prompt}`,
      'channel=app',
      'version=1.0',
      cpf && `userLogin=${removeMaskCpf(cpf)}`,
    ];
    try {
      return encodeURI(address.filter(Boolean).join('&'));
    } catch (error) {
      console.warn('Error from AzureAdAuthProvider.generateLoginUrl', error);
      return '';
    }
  }

  isRedirect(address: string): boolean {
    const { redirectURI } = this.configs;
    return redirectURI !== '' && address.startsWith(redirectURI);
  }

  /** Exchanges what a redirect carries for a session. False when it carries nothing of use. */
  async handleADAccessToken({
    url,
    onSuccess,
    onError,
    isOpen,
  }: Outcome & { url: string }): Promise<boolean> {
    const accessToken = valueIn(url, 'access_token');
    const code = valueIn(url, 'code');
    if (!accessToken || !code) return false;
    await this.auth({ oauth: { accessToken, code } }, onSuccess, onError, isOpen);
    return true;
  }

  async auth(
    data: Credentials,
    onSuccess: Outcome['onSuccess'],
    onError: Outcome['onError'],
    isOpen: () => boolean,
  ): Promise<void> {
    const answer = await mutate('auth', { data }, { onError });
    if (answer && isOpen()) await this.handleAuthSuccess(answer, onSuccess, isOpen);
  }

  async handleAuthSuccess(
    result: Session,
    onSuccess: Outcome['onSuccess'],
    isOpen: () => boolean,
  ): Promise<void> {
    const { user, token, retoken, zoltToken, expirationTime } = result.auth;
    const tokenData = { token, retoken, zoltToken, expirationTime: expirationTime ?? 0 };
    if (await Container.get(UserProvider).login(user, tokenData, isOpen)) await onSuccess(result);
  }
}
