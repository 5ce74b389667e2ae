import {
  digitsOf,
  type EnvironmentConfig,
  type Listener,
  messageFor,
  type Observer,
  type Outcome,
  Results,
} from '@zq-bc/ports';
import { randomUUID } from 'expo-crypto';
import type {
  AuthenticationB2CStrategy,
  B2CConfig,
  LoginB2CComponentController,
  WebViewRequest,
} from '../../contracts';

const NOT_COMPLETED = 'Você ainda não entrou. Tente novamente.';

/** The value of "name=" behind "?", "&" or "#" in an address. */
function valueIn(address: string, name: string): string {
  return new RegExp(`[?&#]${name}=([^&]*)`).exec(address)?.[1]?.trim() ?? '';
}

/** Leads the identity service's page to a login. An error means that the page has to be loaded anew. */
export class LoginB2CComponentControllerImpl extends Results implements LoginB2CComponentController {
  private configB2C: B2CConfig;
  private nonce = randomUUID();
  private exchangedCode?: string;

  constructor(
    private readonly strategy: AuthenticationB2CStrategy,
    environment: EnvironmentConfig,
  ) {
    super();
    this.configB2C = {
      clientId: environment.getByKey('AZURE_AD_CLIENT_ID'),
      redirectURI: environment.getByKey('AZURE_AD_REDIRECT_URL'),
      userFlowPolicy: environment.getByKey('AZURE_AD_USER_FLOW_POLICY'),
      authorityHost: environment.getByKey('AZURE_AD_HOST'),
      prompt: 'login',
      scope: ['openid', 'offline_access'],
    };
  }

  /** Each login screen has an address of its own, which stays the same while it is shown. */
  override subscribe(observer: Observer | Listener<Outcome>): () => void {
    this.nonce = randomUUID();
    return super.subscribe(observer);
  }

  setConfigB2C(config: B2CConfig): void {
    this.configB2C = config;
  }

  generateLoginUrl(login?: string): { uri: string } {
    return { uri: encodeURI(this.url(login)) };
  }

  url(login = ''): string {
    const { clientId, redirectURI, userFlowPolicy, authorityHost, prompt, scope } = this.configB2C;
    const parameters = {
      nonce: this.nonce,
      p: userFlowPolicy,
      client_id: clientId,
      redirect_uri: redirectURI,
      scope: [...scope, clientId].join(' '),
      response_type: 'code token',
      prompt,
      channel: 'app',
      version: '1.0',
      userLogin: digitsOf(login),
    };
    const query = Object.entries(parameters).flatMap(([name, value]) => (value ? `${name}=${value}` : []));
    return `${authorityHost}?${query.join('&')}`;
  }

  isRedirectUrl({ url, mainDocumentURL = '' }: WebViewRequest): boolean {
    const { redirectURI } = this.configB2C;
    return redirectURI !== '' && [mainDocumentURL, url].some(address => address.startsWith(redirectURI));
  }

  /** Asked before the web view loads an address, more than once for some. It may always load. */
  onShouldStartLoadWithRequest(request: WebViewRequest, isAwaited = () => true): boolean {
    const asker = this.ask();
    if (!this.isRedirectUrl(request)) return true;
    const address = request.mainDocumentURL || request.url;
    const accessToken = valueIn(address, 'access_token');
    const code = valueIn(address, 'code');
    if (!accessToken || !code) asker.onError(NOT_COMPLETED);
    else if (code !== this.exchangedCode) {
      this.exchangedCode = code;
      void this.login(accessToken, code, isAwaited);
    }
    return true;
  }

  async login(accessToken: string, code: string, isAwaited = () => true): Promise<void> {
    const asker = this.ask();
    asker.onLoading();
    try {
      await this.strategy.login(accessToken, code, isAwaited);
    } catch (error) {
      asker.onError(messageFor(error));
    }
  }
}
